import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { isRTL } from '@/core/text/direction';
import { uiConstants, vardumColors } from '@/core/tokens';

import { Icon, type AwesomeIconWeight } from '../icons';
import { getPreset, resolveLook, type TextButtonLook } from './textButtonLooks';
import { Touchable, type TouchableProps } from './Touchable';
import { turnedRow } from '../layout/TurningRow';
import { Spinner } from '../states/Spinner';
import { Text } from '../texts/Text';

export type TextButtonProps = Omit<TouchableProps, 'children' | 'style'> &
  Partial<TextButtonLook> & {
    /** The label. */
    children?: ReactNode;
    /** A spinner takes the label's place, and presses do nothing. */
    busy?: boolean;
    iconName?: string;
    isAwesomeIcon?: boolean;
    iconWeight?: AwesomeIconWeight;
    iconSize?: number;
    iconStyle?: StyleProp<TextStyle>;
    /** At the bottom of a screen: the three large sizes reach below a phone's rounded edge. */
    footerButton?: boolean;
    style?: StyleProp<ViewStyle>;
    containerStyle?: StyleProp<ViewStyle>;
    textStyle?: StyleProp<TextStyle>;
    customStyle?: StyleProp<ViewStyle>;
  };

/** The green button, in seven sizes. */
export function TextButton({
  children,
  size = 'small',
  secondary = false,
  secondaryNewDesign = false,
  active = false,
  activeColor = vardumColors.green,
  disabled = false,
  disabledBGColor,
  busy = false,
  roundedDesign = false,
  iconName,
  isAwesomeIcon = false,
  iconWeight,
  iconSize = 20,
  iconStyle,
  footerButton = false,
  fitToSize = false,
  paddingHorizontal,
  style,
  containerStyle,
  textStyle,
  customStyle,
  ...touchableProps
}: TextButtonProps) {
  const look = resolveLook({
    size,
    secondary,
    secondaryNewDesign,
    active,
    activeColor,
    disabled,
    disabledBGColor,
    roundedDesign,
    fitToSize,
    paddingHorizontal,
  });
  const label = StyleSheet.flatten([look.label, textStyle]);
  const { outer } = getPreset(size);
  const isOnWhite = secondary || secondaryNewDesign || active;

  const body = (
    <View style={[turnedRow(isRTL(children)), look.body, customStyle, outer && style, containerStyle]}>
      {iconName !== undefined && (
        <Icon
          name={iconName}
          isAwesomeIcon={isAwesomeIcon}
          weight={iconWeight}
          size={iconSize}
          color={String(label.color)}
          style={[styles.icon, iconStyle, busy && styles.unseen]}
        />
      )}
      <Text numberOfLines={1} style={[label, busy && styles.unseen]}>
        {children}
      </Text>
      {busy && (
        <Spinner
          center
          size="small"
          color={isOnWhite ? vardumColors.green : vardumColors.white}
          style={styles.spinner}
        />
      )}
    </View>
  );
  const touch = { ...touchableProps, disabled: disabled || busy };

  if (outer) {
    return (
      <Touchable {...touch} style={[outer, footerButton && styles.footer]}>
        {body}
      </Touchable>
    );
  }
  return (
    <View style={[styles.row, fitToSize && styles.grow, style]}>
      <Touchable {...touch} style={[styles.touch, fitToSize && styles.grow, containerStyle]}>
        {body}
      </Touchable>
    </View>
  );
}

const FOOTER_HEIGHT = 60 + uiConstants.FOOTER_MARGIN_BOTTOM;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', maxWidth: '100%' },
  touch: { flexShrink: 1 },
  grow: { flexGrow: 1 },
  icon: { lineHeight: 20 },
  // Keeps the button as wide as it is.
  unseen: { opacity: 0 },
  spinner: { top: 0, left: 0 },
  footer: { height: FOOTER_HEIGHT, minHeight: FOOTER_HEIGHT, maxHeight: FOOTER_HEIGHT },
});
