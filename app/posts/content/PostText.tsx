import { StyleSheet, View } from 'react-native';

import { HtmlTextWithLinks } from '@/components/shared/richText/HtmlTextWithLinks';
import type { MentionRecord } from '@/core/records/comment';
import { vardumColors } from '@/core/tokens';
import { postTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { navigateableEntities, navigationService } from '@/shell/navigation/navigationService';

type Props = {
  /** Of what the text belongs to. */
  id?: string;
  text: string;
  mentions?: MentionRecord[];
  /** A type of post or of entity. */
  contentType?: string;
  /** There the whole text shows. */
  isPostPage?: boolean;
  /** Beside pictures fewer lines show. */
  hasMedia?: boolean;
  numberOfLines?: number;
  isWithMarginBottom?: boolean;
  /** In place of opening what the text belongs to. */
  onPress?: () => void;
};

/** Guides and entities have more to show than their text; that of other posts unfolds where it stands. */
function findOpening({ id: entityId, contentType = '', isPostPage }: Props) {
  if (contentType === postTypes.GUIDE) {
    return isPostPage ? undefined : () => navigationService.navigateToPost({ entityId, postType: postTypes.GUIDE });
  }
  if (!navigateableEntities.includes(contentType)) return undefined;
  return () => navigationService.navigateToEntity({ entityType: contentType, params: { entityId } });
}

/** What a member wrote in a post: its first lines, and all of it on the post's page. */
export function PostText(props: Props) {
  const { t } = useTexts();
  const { text, mentions, isPostPage = false, hasMedia = false, numberOfLines = hasMedia ? 4 : 7 } = props;
  const { isWithMarginBottom = false, onPress = findOpening(props) } = props;
  return (
    <View style={[styles.block, isWithMarginBottom && styles.withMargin]}>
      <HtmlTextWithLinks
        selectable
        text={text}
        mentions={mentions}
        ctaText={t('posts.cta_button')}
        showFullText={isPostPage}
        numberOfLines={numberOfLines}
        lineHeight={LINE_HEIGHT}
        textStyle={styles.text}
        onPress={onPress}
      />
    </View>
  );
}

const LINE_HEIGHT = 22;

const styles = StyleSheet.create({
  block: { paddingTop: 5, backgroundColor: vardumColors.white },
  withMargin: { paddingBottom: 8 },
  text: { fontSize: 16, lineHeight: LINE_HEIGHT },
});
