import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import images from '@/core/images';
import { isRTL } from '@/core/text/direction';
import { commonStyles, vardumColors } from '@/core/tokens';

import { Icon } from '../icons';
import { Touchable, type TouchableProps } from './Touchable';
import { turnedRow } from '../layout/TurningRow';
import { Picture } from '../pictures/Picture';
import { Text } from '../texts/Text';

const frames = {
  small35: { height: 35, borderRadius: 10 },
  small: { height: 36, borderRadius: 70 },
  medium: { height: 40, borderRadius: 70 },
  big: { height: 45, borderRadius: 45 },
  big45: { height: 45, borderRadius: 45 },
  big50: { height: 50, borderRadius: 70 },
  big55: { height: 55, borderRadius: 15 },
  big60: { height: 60, borderRadius: 70 },
  big60Wrapper: { height: 60, borderRadius: 70 },
  big90: { height: 90, borderRadius: 10 },
};

const emojis = { thanks: { width: 20, height: 18 }, clap: { width: 20, height: 22 } };

type Props = Omit<TouchableProps, 'children'> & {
  /** The label. */
  children?: ReactNode;
  size?: keyof typeof frames;
  /** Without one the button fills its row. */
  width?: ViewStyle['width'];
  /** As wide as its content. */
  autoWidth?: boolean;
  active?: boolean;
  secondary?: boolean;
  busy?: boolean;
  /** Of body and border. */
  customColor?: string;
  withShadow?: boolean;
  iconName?: string;
  iconSize?: number;
  iconLineHeight?: number;
  /** Given for a general icon; the app's own have one weight. */
  iconWeight?: 'light' | 'solid';
  iconStyle?: StyleProp<TextStyle>;
  iconWrapperStyle?: StyleProp<ViewStyle>;
  emoji?: keyof typeof emojis;
  numberOfLines?: number;
  textStyle?: StyleProp<TextStyle>;
};

/** The white, outlined button, in sizes from 35 to 90 points. */
export function NewTextButton({
  children,
  size = 'medium',
  width = '100%',
  autoWidth = false,
  active = false,
  secondary = false,
  disabled = false,
  busy = false,
  customColor,
  withShadow = false,
  iconName,
  iconSize = 16,
  iconLineHeight = iconSize,
  iconWeight,
  iconStyle,
  iconWrapperStyle,
  emoji,
  numberOfLines = 1,
  activeOpacity = 1,
  style,
  textStyle,
  ...touchableProps
}: Props) {
  const isPale = secondary || disabled;
  const color = active ? vardumColors.azure : isPale ? vardumColors.b60 : vardumColors.b30;

  return (
    <Touchable
      activeOpacity={activeOpacity}
      {...touchableProps}
      disabled={disabled || busy}
      style={[
        withShadow && commonStyles.shadow,
        turnedRow(isRTL(children)),
        styles.body,
        !autoWidth && { width },
        frames[size],
        isPale && styles.pale,
        customColor !== undefined && { backgroundColor: customColor, borderColor: customColor },
        style,
      ]}>
      {busy ? (
        <ActivityIndicator size="small" color={vardumColors.white} />
      ) : (
        <>
          {iconName !== undefined && (
            <View style={iconWrapperStyle}>
              <Icon
                name={iconName}
                isAwesomeIcon={iconWeight !== undefined}
                weight={iconWeight}
                size={iconSize}
                color={color}
                style={[{ lineHeight: iconLineHeight }, iconStyle]}
              />
            </View>
          )}
          {emoji && (
            <View style={iconWrapperStyle}>
              <Picture source={images.emoji[emoji]} style={emojis[emoji]} />
            </View>
          )}
          {Boolean(children) && (
            <Text
              center
              size={15}
              lineHeight={18}
              color={color}
              numberOfLines={numberOfLines}
              style={[styles.label, textStyle]}>
              {children}
            </Text>
          )}
        </>
      )}
    </Touchable>
  );
}

NewTextButton.sizes = {
  SMALL35: 'small35',
  SMALL: 'small',
  MEDIUM: 'medium',
  BIG: 'big',
  BIG45: 'big45',
  BIG50: 'big50',
  BIG55: 'big55',
  BIG60: 'big60',
  big60Wrapper: 'big60Wrapper',
  BIG90: 'big90',
} as const;

const styles = StyleSheet.create({
  body: {
    justifyContent: 'center',
    gap: 5,
    backgroundColor: vardumColors.white,
    borderWidth: 1,
    borderColor: vardumColors.b90,
  },
  pale: { backgroundColor: vardumColors.paleGreyTwo },
  label: { flexShrink: 1 },
});
