import { StyleSheet, View } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { MapImage } from '@/components/kit/pictures/MapImage';
import { ActorBar } from '@/components/shared/entity/ActorBar';
import type { PostRecord } from '@/core/records/post';
import { sanitizeRichText } from '@/core/text/richText';
import { originTypes } from '@/core/vocabulary/analytics';
import { entityTypes, postTypes } from '@/core/vocabulary/content';

import { ContentAction } from './ContentAction';
import { ContentMedia } from './ContentMedia';
import { PostContentMeta } from './PostContentMeta';
import { PostDetails } from './PostDetails';
import { PostPageMenu } from './PostPageMenu';
import { PostText } from './PostText';
import { PostTitle } from './PostTitle';
import { ShareRow } from './ShareRow';
import type { ContentBodyProps } from './shownContent';

type Type = string | undefined;

const { STATUS_UPDATE, NEWS, TIP_REQUEST, JOB, REAL_ESTATE, GIVE_TAKE, GUIDE } = postTypes;

/** Their text says what they are; it stands before their pictures. */
const textFirst: Type[] = [STATUS_UPDATE, NEWS];
const untitled: Type[] = [...textFirst, TIP_REQUEST];
/** One compares them in a feed by their facts, and reads more on their page. */
const readOnPage: Type[] = [REAL_ESTATE, GIVE_TAKE];
/** On their page one writes to the author before reading on. */
const actionFirst: Type[] = [JOB, REAL_ESTATE, GIVE_TAKE];
const shownWithoutPictures: Type[] = [REAL_ESTATE, GUIDE];

const LONG_TEXT = 1050;

/** Pictures, title, facts and text, in the order that suits their kind. */
export function StandardContent({ content, post, ...place }: ContentBodyProps) {
  const { type, title, text, media = [], link } = content;
  const { isPostPage = false, isAlternatePostView = false, isShared = false, isInFrame = false } = place;
  const { originType, origin } = place;
  const isBoard = originType === originTypes.POST_RESULT;
  const hasMedia = Boolean(media[0]?.url ?? link);
  const isTextFirst = textFirst.includes(type);
  const isTextShown = type !== entityTypes.EVENT && (isPostPage || isShared || !readOnPage.includes(type));
  const mapUrl = isPostPage && type === REAL_ESTATE ? content.mapUrl : undefined;
  const isShareable = isPostPage && (type === GUIDE || type === entityTypes.EVENT);

  const textBlock = text && isTextShown && (
    <View style={styles.padded}>
      <PostText
        id={content.record.id}
        text={text}
        mentions={content.mentions}
        contentType={type}
        isPostPage={isPostPage}
        hasMedia={hasMedia}
        isWithMarginBottom={!content.isActive || isInFrame || (isTextFirst && hasMedia) || Boolean(mapUrl)}
      />
    </View>
  );
  const isTitled = !untitled.includes(type) && Boolean(title || isAlternatePostView);
  const action = <ContentAction content={content} {...place} />;
  const isActionFirst = isPostPage && actionFirst.includes(type);

  return (
    <>
      {isTextFirst && textBlock}
      <ContentMedia
        {...place}
        content={content}
        withPlaceholder={
          shownWithoutPictures.includes(content.postType) ||
          ((isPostPage || isBoard) && actionFirst.includes(content.postType))
        }
      />
      {type === entityTypes.EVENT && <View style={styles.belowEvent} />}
      <PostContentMeta
        contentType={type}
        postSubType={content.postSubType}
        tags={content.tags}
        price={content.template?.price}
        privacyType={content.privacyType}
        context={content.context}
        origin={origin}
        originType={originType}
        style={styles.padded}
      />
      {!untitled.includes(type) && (
        <View style={styles.padded}>
          {title && <PostTitle isPostPage={isPostPage}>{title}</PostTitle>}
          {isAlternatePostView && <Author post={content.post ?? post} hasMenu={isPostPage && type === GUIDE} />}
        </View>
      )}
      {isShareable && <ShareRow post={post} originType={originType} />}
      {isActionFirst && action}
      <PostDetails
        content={content}
        shouldShowInYourHood={place.shouldShowInYourHood}
        isTop={!hasMedia && !isTitled && !isTextFirst}
      />
      {!isTextFirst && textBlock}
      {isShareable && isLong(text) && <ShareRow post={post} originType={originType} />}
      {!isActionFirst && action}
      {mapUrl && <MapImage mapUrl={mapUrl} location={content.location ?? undefined} title={title ?? undefined} />}
    </>
  );
}

const isLong = (text?: string | null) => sanitizeRichText({ text }).length > LONG_TEXT;

/** Where the card has no header above it. */
const Author = ({ post, hasMenu }: { post: PostRecord; hasMenu: boolean }) => (
  <View style={[turnedRow(useIsRightToLeft()), styles.author]}>
    <ActorBar isFlex alignLocale post={post} />
    {hasMenu && <PostPageMenu post={post} />}
  </View>
);

const styles = StyleSheet.create({
  padded: { paddingHorizontal: 15 },
  belowEvent: { height: 10 },
  author: { gap: 10, marginTop: 3 },
});
