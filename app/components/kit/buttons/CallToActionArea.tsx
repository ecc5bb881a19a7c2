import { Pressable, StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

import { AwesomeIcon } from '../icons';
import { turnedRow } from '../layout/TurningRow';
import { Text } from '../texts/Text';

type Props = {
  text: string;
  /** Of an area without a text. */
  'aria-label'?: string;
  iconName?: string;
  iconSize?: number;
  iconColor?: string;
  backgroundColor?: string;
  borderColor?: string;
  textColor?: string;
  mediumWeight?: boolean;
  /** The icon stands above the text. */
  isSecondary?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
  testID?: string;
};

/** A dashed area that invites to fill it. */
export function CallToActionArea({
  text,
  'aria-label': label,
  iconName,
  iconSize = 30,
  iconColor = vardumColors.placeholderGrey,
  backgroundColor = vardumColors.fillGrey,
  borderColor = vardumColors.placeholderGrey,
  textColor = vardumColors.placeholderGrey,
  mediumWeight,
  isSecondary = false,
  style,
  textStyle,
  onPress,
  testID,
}: Props) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      style={[
        styles.area,
        !isSecondary && [turnedRow(isRTL(text)), styles.row],
        { backgroundColor, borderColor },
        style,
      ]}
      onPress={onPress}
      testID={testID}>
      {iconName && <AwesomeIcon name={iconName} weight="solid" size={iconSize} color={iconColor} />}
      <Text alignLocale medium={mediumWeight} color={textColor} style={[styles.text, textStyle]}>
        {text}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderStyle: 'dashed', borderRadius: 8 },
  row: { gap: 10 },
  // A long address has no width of its own in the browser either.
  text: { flexShrink: 1, minWidth: 0 },
});
