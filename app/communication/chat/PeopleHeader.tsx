import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { HeaderStatusBar } from '@/components/shared/headers/HeaderStatusBar';
import { commonStyles, uiConstants, vardumColors } from '@/core/tokens';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';

type Props = {
  /** Stands at the end of the bar. */
  button?: ReactNode;
  /** The field in the middle. */
  children: ReactNode;
};

const goBack = () => {
  keyboard.dismiss();
  navigationService.goBack();
};

/** The bar of the screens on which a member looks for somebody to write to. */
export const PeopleHeader = ({ button, children }: Props) => (
  <View style={styles.bar}>
    <HeaderStatusBar barStyle="dark-content" />
    <IconButton name="back-arrow" iconSize={26} iconColor="b30" onPress={goBack} testID="BackBtn" />
    <View style={styles.field}>{children}</View>
    {button}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    zIndex: 1, // casts its shadow over the list
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: uiConstants.NAVBAR_HEIGHT,
    paddingTop: uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT,
    paddingHorizontal: 10,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b90,
    backgroundColor: vardumColors.white,
    ...commonStyles.tinyShadow,
  },
  field: { flex: 1 },
});
