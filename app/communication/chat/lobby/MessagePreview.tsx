import { StyleSheet } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { translateBtnPositions } from '@/components/shared/richText/HtmlText';
import { HtmlTextWithLinks } from '@/components/shared/richText/HtmlTextWithLinks';
import { isRTL } from '@/core/text/direction';
import { vardumColors, vardumFonts, vardumFontWeights } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import type { ChatMessage } from '@/platform/hostedChat/types';

type Props = {
  message: Pick<ChatMessage, 'html' | 'text' | 'attachments'>;
  isOwn: boolean;
  isUnread: boolean;
};

const listTags = /<\/?(ul|li)\b[^>]*>/gi;

/** The beginning of a message, on one line. */
export function MessagePreview({ message: { html, text, attachments }, isOwn, isUnread }: Props) {
  const { t } = useTexts();
  const shown = (html || text || '').trim().replace(listTags, '');
  const lineHeight = isRTL(shown) ? 22 : 19;
  const color = isUnread ? vardumColors.realBlack : vardumColors.b60;
  const look = { bold: isUnread, size: 16, lineHeight, color };
  const sender = isOwn && t('communication_center.conversations.my_message');
  const picture = t('communication_center.conversations.image_message');
  return (
    <TurningRow text={sender} style={isRTL(sender) && styles.besidePicture}>
      {sender && (
        <Text {...look} style={styles.sender}>
          {sender}
        </Text>
      )}
      {attachments?.[0]?.image_url ? (
        <TurningRow text={picture} style={styles.picture}>
          <AwesomeIcon name="camera" weight="solid" size={14} color={color} />
          <Text {...look}>{picture}</Text>
        </TurningRow>
      ) : (
        <HtmlTextWithLinks
          text={shown}
          numberOfLines={1}
          showExpand={false}
          translateBtnPosition={translateBtnPositions.NONE}
          onLinkPress={false}
          lineHeight={lineHeight}
          textStyle={[styles.text, { color }, isUnread && styles.unread]}
          wrapperStyle={styles.preview}
        />
      )}
    </TurningRow>
  );
}

const styles = StyleSheet.create({
  // Of the other member, on the left in whatever language.
  besidePicture: { justifyContent: 'flex-end' },
  // Browsers would squeeze out the blank at its end.
  sender: { flexShrink: 0 },
  picture: { gap: 5 },
  preview: { flexShrink: 1 },
  text: { fontSize: 16 },
  unread: { fontFamily: vardumFonts.bold, fontWeight: vardumFontWeights.bold },
});
