import { StyleSheet } from 'react-native';

import { asPlainWords } from '@/components/kit/texts/textSegments';
import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import type { ShownMessage } from '../messageRun';

type Props = {
  message: ShownMessage;
  /** To each other a page's owners have names. */
  withAuthor: boolean;
};

/** When a message was written. */
export function MessageDetails({ message: { created_at, user }, withAuthor }: Props) {
  const { t, dates } = useTexts();
  const author = withAuthor && t('chat.message.sent_by', { name: asPlainWords(user?.name) });
  return (
    <TranslatedText size={12} color={vardumColors.b60} style={styles.line}>
      {[dates.getTimeOrDateIfNotToday(created_at), author].filter(Boolean).join(' • ')}
    </TranslatedText>
  );
}

const styles = StyleSheet.create({ line: { marginVertical: 3, textAlign: 'center' } });
