import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons/AwesomeIcon';
import { Text } from '@/components/kit/Text';
import { uiConstants, vardumColors, type ColorName } from '@/core/tokens';
import { navigationService } from '@/shell/navigation/navigationService';

type Props = {
  hasBackButton?: boolean;
  withShadow?: boolean;
  withBorderBottom?: boolean;
  isHideSearch?: boolean;
  searchMode?: boolean;
  searchAddressMode?: boolean;
  peopleSearchOnly?: boolean;
  boardType?: string;
  testId?: string;
  title?: string;
  titleComponent?: ReactNode;
  titleColor?: string;
  backgroundColor?: string;
  buttonColor?: ColorName;
  rightComponent?: ReactNode;
};

/** Stands for the shared header of the same name, which is still to be built: a way back and a title, no search. */
export function Header({
  hasBackButton,
  title,
  titleComponent,
  titleColor,
  backgroundColor,
  buttonColor = 'b30',
  rightComponent,
}: Props) {
  return (
    <View style={[styles.bar, backgroundColor ? { backgroundColor } : undefined]}>
      <View style={styles.side}>
        {hasBackButton && (
          <TouchableOpacity
            hitSlop={uiConstants.BTN_HITSLOP_15}
            onPress={() => navigationService.goBack()}
            testID="BackBtn">
            <AwesomeIcon name="chevron-left" weight="solid" size={20} color={vardumColors[buttonColor]} />
          </TouchableOpacity>
        )}
      </View>
      {titleComponent ?? (
        <Text medium size={16} center numberOfLines={1} style={styles.title} color={titleColor ?? vardumColors.b30}>
          {title}
        </Text>
      )}
      <View style={[styles.side, styles.right]}>{rightComponent}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: uiConstants.NAVBAR_HEIGHT,
    paddingTop: uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT,
    paddingHorizontal: 10,
    backgroundColor: vardumColors.white,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b90,
  },
  side: { minWidth: 30 },
  right: { alignItems: 'flex-end' },
  title: { flex: 1 },
});
