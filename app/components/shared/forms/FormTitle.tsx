import { StyleSheet } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';

export const FormTitle = ({ children }: { children: string }) => (
  <Text alignLocale medium size={20} lineHeight={26} color={vardumColors.black} style={styles.title}>
    {children}
  </Text>
);

const styles = StyleSheet.create({ title: { paddingTop: 10, paddingBottom: 17 } });
