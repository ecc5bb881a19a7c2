import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { Icon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { HtmlText } from '@/components/shared/richText/HtmlText';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';

import type { RichTextEditorParams } from './editorParams';

export type RichTextShowAndEditProps = Omit<RichTextEditorParams, 'title'> & {
  /** Of the empty field, and of the arrow. */
  placeholderColor?: string;
  placeholderStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** The arrow stays when there is text. */
  forceArrowIcon?: boolean;
  /** In place of opening the editor. */
  onPress?: () => void;
  editorTitle?: string;
  /** Inside the editor, where it isn't the field's own. */
  editorPlaceholderText?: string;
};

/** A field of rich text: shows it in full, and opens the editor to change it. Its owner keeps the text. */
export function RichTextShowAndEdit({
  text,
  placeholderText,
  placeholderColor = vardumColors.b60,
  placeholderStyle,
  style,
  forceArrowIcon = false,
  onPress,
  editorTitle,
  editorPlaceholderText = placeholderText,
  themeColor = vardumColors.green,
  ...editorParams
}: RichTextShowAndEditProps) {
  const isRightToLeft = isRTL(placeholderText);
  const openEditor = () => {
    keyboard.dismiss();
    navigationService.navigate(screenNames.RichTextEditor, {
      ...editorParams,
      text,
      themeColor,
      placeholderText: editorPlaceholderText,
      title: editorTitle,
    });
  };

  return (
    <Touchable
      onPress={onPress ?? openEditor}
      style={[turnedRow(isRightToLeft), styles.field, style]}
      testID="richTextShowAndEditWrapper">
      <View style={styles.text}>
        {text ? (
          // The field takes the presses, and offers no translation of what the member writes.
          <View pointerEvents="none">
            <HtmlText showFullText showTranslateButton={false} value={text} textStyle={styles.written} />
          </View>
        ) : (
          <Text alignLocale size={16} lineHeight={20} color={placeholderColor} style={placeholderStyle}>
            {placeholderText}
          </Text>
        )}
      </View>
      {(!text || forceArrowIcon) && (
        <Icon
          isAwesomeIcon
          name={isRightToLeft ? 'chevron-left' : 'chevron-right'}
          weight="light"
          size={16}
          color={placeholderColor}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  field: { justifyContent: 'space-between', gap: 10 },
  text: { flex: 1, minWidth: 0 },
  written: { fontSize: 16 },
});
