import { StyleSheet, View } from 'react-native';

import { vardumColors } from '@/core/tokens';

export const FormSectionSeparator = () => <View style={styles.bar} />;

const styles = StyleSheet.create({
  bar: {
    width: '100%',
    height: 10,
    borderWidth: 1,
    borderColor: vardumColors.disabledGrey,
    backgroundColor: vardumColors.fillGrey,
  },
});
