import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { TextArea } from '@/components/shared/TextArea/TextArea';
import { unescape } from '@/core/collections';
import { isRTL } from '@/core/text/direction';
import { sanitizeText } from '@/core/text/richText';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';

import type { TypeEditorProps } from '../../contract';
import { EditorInput } from '../fields/EditorInput';

type Props = Pick<TypeEditorProps, 'form' | 'updateForm'>;

const limits = { title: 15, text: 45 };

/** A stored text may hold markup, and more than the card has room for. */
function readText(text: string | null | undefined, limit: number) {
  const plain = unescape(sanitizeText({ text }));
  const isRightToLeft = isRTL(plain);
  const maxLength = isRightToLeft ? limit + 1 : limit;
  return { value: plain.slice(0, maxLength), maxLength, isRightToLeft };
}

/** The small line of the story's card, and below it the large one. */
export function StoryTexts({ form, updateForm }: Props) {
  const { t } = useTexts();
  const preText = readText(form.title, limits.title);
  const text = readText(form.text, limits.text);
  return (
    <>
      <View>
        <EditorInput
          value={preText.value}
          // The mark that the field may put before a right-to-left text counts.
          maxLength={keyboard.letsWriteBefore ? preText.maxLength : limits.title}
          onChange={title => updateForm({ title })}
          placeholder={t('post_editor.story.pre_text_placeholder')}
          containerStyle={preText.isRightToLeft ? styles.roomAtLeft : styles.roomAtRight}
          testID="storyPreTitle"
        />
        <Counter length={preText.value.length} limit={limits.title} isAtLeft={preText.isRightToLeft} />
      </View>
      <View style={styles.title}>
        <TextArea
          value={text.value}
          maxLength={text.maxLength}
          onChange={written => updateForm({ text: written })}
          placeholder={t('post_editor.story.text_placeholder')}
          scrollEnabled={false}
          defaultHeight={50}
          testID="storyTitle"
        />
        <Counter length={text.value.length} limit={limits.text} isAtLeft={text.isRightToLeft} />
      </View>
    </>
  );
}

const Counter = ({ length, limit, isAtLeft }: { length: number; limit: number; isAtLeft: boolean }) => (
  <Text size={12} color={vardumColors.b60} style={[styles.counter, isAtLeft ? styles.atLeft : styles.atRight]}>
    {`${length}/${limit}`}
  </Text>
);

const styles = StyleSheet.create({
  roomAtLeft: { paddingLeft: 45 },
  roomAtRight: { paddingRight: 45 },
  title: { paddingTop: 15, paddingBottom: 25, borderBottomWidth: 1, borderBottomColor: vardumColors.b90 },
  counter: { position: 'absolute', bottom: 8 },
  atLeft: { left: 0 },
  atRight: { right: 0 },
});
