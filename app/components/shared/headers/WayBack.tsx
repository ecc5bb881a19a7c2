import { HeaderShownContext } from '@react-navigation/elements';
import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import { uiConstants } from '@/core/tokens';

import { SimpleHeader } from './SimpleHeader';

/** The arrow back of a screen that draws its own header, for while it loads and when it has failed. */
export function WayBack() {
  const navigation = use(NavigationContext);
  const isHeaderShown = use(HeaderShownContext);
  if (isHeaderShown || !navigation?.canGoBack()) return null;
  return <View style={styles.bar}>{SimpleHeader.renderBackButton()}</View>;
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, height: uiConstants.NAVBAR_HEIGHT },
});
