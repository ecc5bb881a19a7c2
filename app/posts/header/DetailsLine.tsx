import { AwesomeIcon, VardumIcon } from '@/components/kit/icons';
import { Text } from '@/components/kit/texts/Text';
import { usePostTime } from '@/components/shared/entity/texts/usePostTime';
import type { PostRecord } from '@/core/records/post';
import { vardumColors } from '@/core/tokens';
import { passivePostSubTypes, postTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';

/** How old a post is, and whether it is pinned or was edited. */
export function DetailsLine({ post }: { post: PostRecord }) {
  const { t } = useTexts();
  const time = usePostTime(post);
  const { payload, injectedPinnedPost, edited } = post;
  const color = vardumColors.b60;
  const isGallery =
    payload?.postType === postTypes.PASSIVE_POST && payload.postSubType === passivePostSubTypes.INSTAGRAM_CONNECT;

  return (
    <Text forceLTR size={12} lineHeight={17} color={color}>
      {isGallery ? (
        t('posts.header.connect_instagram')
      ) : (
        <>
          {time}
          {(injectedPinnedPost || edited) && ' · '}
          {injectedPinnedPost ? (
            <>
              <AwesomeIcon name="thumbtack" weight="solid" size={12} color={color} />
              {t('posts.header.pinned_post')}
            </>
          ) : (
            edited && (
              <>
                <VardumIcon name="edit" size={12} color={color} />
                {t('posts.header.edited_post')}
              </>
            )
          )}
        </>
      )}
    </Text>
  );
}
