import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { vardumColors } from '@/core/tokens';

type Props = { children?: ReactNode; style?: StyleProp<ViewStyle> };

export const FormSection = ({ children, style }: Props) => <View style={[styles.section, style]}>{children}</View>;

const styles = StyleSheet.create({
  section: { paddingHorizontal: 20, paddingVertical: 30, backgroundColor: vardumColors.white },
});
