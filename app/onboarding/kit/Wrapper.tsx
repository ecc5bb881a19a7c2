import { StyleSheet, View, type ViewProps } from 'react-native';

import { uiConstants, vardumColors } from '@/core/tokens';

type Props = ViewProps & { backgroundColor?: string };

/** The frame of every onboarding screen. */
export const Wrapper = ({ backgroundColor = vardumColors.white, style, ...viewProps }: Props) => (
  <View {...viewProps} style={[styles.screen, { backgroundColor }, style]} />
);

const styles = StyleSheet.create({
  screen: { width: '100%', height: '100%', paddingBottom: uiConstants.FOOTER_MARGIN_BOTTOM_ONBOARDING },
});
