import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { FloatingHeader } from '@/components/kit/layout/FloatingHeader';
import { uiConstants, vardumColors } from '@/core/tokens';

import { Header } from './Header';

type Props = ComponentProps<typeof Header> & { isShown: boolean };

/** The header of a screen whose picture reaches up to the edge: it comes in once the picture has scrolled away. */
export const ScrolledHeader = ({ isShown, ...header }: Props) => (
  <FloatingHeader showFloatingHeader={isShown} height={uiConstants.NAVBAR_HEIGHT} style={styles.floating}>
    <Header hasBackButton {...header} />
  </FloatingHeader>
);

const styles = StyleSheet.create({
  floating: { paddingHorizontal: 0, borderBottomWidth: 0, backgroundColor: vardumColors.white },
});
