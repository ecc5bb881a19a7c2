import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

import { Touchable } from '../buttons/Touchable';
import { AwesomeIcon } from '../icons';
import { turnedRow } from '../layout/TurningRow';
import { Text } from '../texts/Text';

type Props = {
  text?: string | null;
  placeholder?: string;
  onPress?: () => void;
  minHeight?: number;
  /** Of the placeholder and the arrow. */
  themeColor?: string;
  withArrowCTA?: boolean;
  renderIcon?: () => ReactNode;
  forceLTR?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
};

/** Looks like a field; the value is chosen on the screen that it opens. */
export function DummyTextInput({
  text,
  placeholder,
  onPress,
  minHeight = 160,
  themeColor = vardumColors.b60,
  withArrowCTA = false,
  renderIcon,
  forceLTR = false,
  style,
  textStyle,
  testID,
}: Props) {
  const shown = text || placeholder;
  const isRightToLeft = !forceLTR && isRTL(shown);
  return (
    <Touchable
      activeOpacity={0.5}
      onPress={onPress}
      style={[turnedRow(isRightToLeft), styles.row, { minHeight }, style]}>
      <Text
        alignLocale
        testID={testID}
        color={text ? vardumColors.realBlack : themeColor}
        style={[styles.text, { minHeight }, isRightToLeft && styles.right, textStyle]}>
        {shown}
      </Text>
      {withArrowCTA && (
        <AwesomeIcon name={isRightToLeft ? 'chevron-left' : 'chevron-right'} size={16} color={themeColor} />
      )}
      {renderIcon?.()}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexWrap: 'wrap', justifyContent: 'space-between', gap: 5 },
  text: { flex: 1, minWidth: 0 },
  right: { textAlign: 'right' },
});
