import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { keepFocus } from '@/components/kit/inputs/keepFocus';
import type { EditorFormatting } from '@/components/richTextEditor/messages';
import type { RichTextEditorHandle } from '@/components/richTextEditor/RichTextEditor';
import { uiConstants, vardumColors } from '@/core/tokens';

type Button = {
  glyph: string;
  press: (editor: RichTextEditorHandle) => void;
  isActive: (formatting: EditorFormatting) => boolean;
};

const buttons: Button[] = [
  { glyph: 'h2', press: editor => editor.toggleHeader(2), isActive: ({ header }) => header === 2 },
  { glyph: 'h3', press: editor => editor.toggleHeader(3), isActive: ({ header }) => header === 3 },
  { glyph: 'bold', press: editor => editor.toggleBold(), isActive: ({ bold }) => bold === true },
  { glyph: 'underline', press: editor => editor.toggleUnderline(), isActive: ({ underline }) => underline === true },
  { glyph: 'list-ul', press: editor => editor.toggleBulletsList(), isActive: ({ list }) => list === 'bullet' },
  { glyph: 'list-ol', press: editor => editor.toggleOrderedList(), isActive: ({ list }) => list === 'ordered' },
];

type Props = {
  richTextInput: RefObject<RichTextEditorHandle | null>;
  /** At the cursor, as the editor last told. */
  formatting: EditorFormatting;
};

export const RichTextToolbar = ({ richTextInput, formatting }: Props) => (
  <View style={styles.bar}>
    {buttons.map(({ glyph, press, isActive }) => (
      <IconButton
        {...keepFocus}
        key={glyph}
        name={glyph}
        isAwesomeIcon
        weight="solid"
        iconSize={16}
        iconColor={isActive(formatting) ? 'black' : 'buttonGrey'}
        aria-pressed={isActive(formatting)}
        onPress={() => richTextInput.current && press(richTextInput.current)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    paddingTop: 8,
    paddingBottom: 8 + uiConstants.FOOTER_MARGIN_BOTTOM,
    borderTopWidth: 1,
    borderTopColor: vardumColors.b90,
    backgroundColor: vardumColors.white,
  },
});
