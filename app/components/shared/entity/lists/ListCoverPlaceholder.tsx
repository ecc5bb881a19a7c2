import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons';
import { vardumColors } from '@/core/tokens';

/** Stands for the cover of a list that has none. */
export const ListCoverPlaceholder = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.cover, style]}>
    <AwesomeIcon name="list-ul" weight="solid" size={70} color={vardumColors.b90} />
  </View>
);

const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center', backgroundColor: vardumColors.paleGreyThree },
});
