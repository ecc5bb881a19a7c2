import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import { POST_EDITOR_FIELD_HEIGHT, vardumColors } from '@/core/tokens';
import { keyboard } from '@/platform/keyboard/keyboard';

import { getLabelColor, MissingMark } from './MissingMark';

type Props = {
  text?: string | null;
  placeholder: string;
  /** Opens what the value is chosen with. */
  onPress: () => void;
  isMissing?: boolean;
  /** A date or a number stands where the field's own language begins. */
  isOneLine?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A field that is filled elsewhere: on another screen, or in a dialog. */
export function ChosenField({
  text,
  placeholder,
  onPress,
  isMissing = false,
  isOneLine = false,
  style,
  testID,
}: Props) {
  const shown = text || placeholder;
  const isRightToLeft = isRTL(isOneLine ? placeholder : shown);
  const open = () => {
    keyboard.dismiss();
    onPress();
  };
  return (
    <MissingMark isMissing={isMissing} style={style}>
      <Touchable
        activeOpacity={0.5}
        hitSlop={0}
        onPress={open}
        style={[turnedRow(isRightToLeft), styles.field]}
        testID={testID}>
        <Text
          alignLocale
          size={16}
          lineHeight={20}
          numberOfLines={isOneLine ? 1 : undefined}
          color={text ? vardumColors.black : getLabelColor(isMissing)}
          style={[styles.text, isRightToLeft && styles.right]}>
          {shown}
        </Text>
      </Touchable>
    </MissingMark>
  );
}

const styles = StyleSheet.create({
  field: {
    minHeight: POST_EDITOR_FIELD_HEIGHT,
    paddingVertical: 15,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b90,
  },
  text: { flex: 1, minWidth: 0 },
  right: { textAlign: 'right' },
});
