import { StyleSheet, View } from 'react-native';

import { ContentAction } from './ContentAction';
import { ContentMedia } from './ContentMedia';
import { LinkPreviewMeta } from './LinkPreviewMeta';
import { PostContentMeta } from './PostContentMeta';
import { PostText } from './PostText';
import type { ContentPlace, ShownContent } from './shownContent';

type Props = ContentPlace & { content: ShownContent };

/** What the app itself tells of: something new in a list, for one. */
export function PassiveContent({ content, ...place }: Props) {
  const { type, title, text, media, link, location, url, mapUrl } = content;
  const { isPostPage, origin } = place;
  return (
    <>
      <ContentMedia {...place} content={content} />
      <PostContentMeta contentType={type} tags={content.tags} origin={origin} style={styles.padded} />
      <LinkPreviewMeta {...{ title, location, url, mapUrl, isPostPage }} />
      {text ? (
        <View style={styles.text}>
          <PostText
            id={content.record.id}
            text={text}
            contentType={type}
            isPostPage={isPostPage}
            hasMedia={Boolean(media?.[0]?.url ?? link)}
          />
        </View>
      ) : null}
      <ContentAction content={content} {...place} />
    </>
  );
}

const styles = StyleSheet.create({
  padded: { paddingHorizontal: 15 },
  text: { paddingTop: 10, paddingHorizontal: 15 },
});
