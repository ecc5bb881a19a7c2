import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DashedBorder } from '@/components/kit/layout/DashedBorder';
import { Text } from '@/components/kit/texts/Text';
import type { PostRecord } from '@/core/records/post';
import { vardumColors } from '@/core/tokens';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { mediaTypes } from '@/core/vocabulary/media';
import { useTexts, type Texts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

import { openContext, openNeighborhood, openShared, type Placement } from './placement';

type Props = { post: PostRecord; placement: Placement };

const { SHARE, GUIDE, TIP_REQUEST, PROMOTION, DEAL, GIVE_TAKE, REAL_ESTATE } = postTypes;
const { POST, LIST, EVENT, PAGE } = entityTypes;

const announced: (string | undefined)[] = [LIST, EVENT, PAGE];

/** What the strip says, its end to be pressed: where the post belongs, or what it tells of. */
function describe({ post, placement: { context, neighborhood } }: Props, { t }: Texts) {
  const { payload, sharedEntity } = post;
  const isShare = payload?.postType === SHARE;
  const isCreation = Boolean(payload?.templateData?.entityCreation);
  // The title of a share says it all.
  if (isShare && !(isCreation && sharedEntity?.entityType !== POST)) return undefined;

  if (context?.name) {
    const action = t(`posts.header.posted.in_${context.type}`);
    return { action, entity: context.name, open: () => openContext(context) };
  }
  if (neighborhood?.name) {
    const action = t('feed.post_header.posted_in');
    return { action, entity: neighborhood.name, open: () => openNeighborhood(neighborhood) };
  }
  if (isShare && announced.includes(sharedEntity?.entityType)) {
    const entity = t(`posts.header.shared.${sharedEntity?.entityType}`);
    return { action: t('posts.header.shared.created'), entity, open: () => openShared(post) };
  }
  if (payload?.postType === GUIDE) {
    const open = () => navigationService.navigateToEntity({ entityType: POST, params: { entityId: post.id } });
    return { action: t('posts.header.published'), entity: t('posts.header.guide'), open };
  }
  return undefined;
}

const openingWithMedia: (string | undefined)[] = [TIP_REQUEST, PROMOTION, DEAL];
const openingWithPicture: (string | undefined)[] = [GIVE_TAKE, REAL_ESTATE];

/** Parts the header from the content, and tells what the title doesn't. */
export function ContextStrip(props: Props) {
  const texts = useTexts();
  const { postType, text, mediaGallery } = props.post.payload ?? {};
  const [first] = mediaGallery ?? [];
  // An edit leaves the card as it stands.
  const [isWithMedia] = useState(Boolean(first?.url));

  const told = describe(props, texts);
  if (told) {
    return (
      <View style={styles.strip}>
        <Text size={13} lineHeight={18} color={vardumColors.b60} numberOfLines={1}>
          {told.action}
          <Text size={13} lineHeight={18} color={vardumColors.azure} onPress={told.open}>
            {told.entity}
          </Text>
        </Text>
      </View>
    );
  }
  const beginsWithPicture = first?.type === mediaTypes.IMAGE && (!text || openingWithPicture.includes(postType));
  const beginsWithMedia = isWithMedia && openingWithMedia.includes(postType);
  return beginsWithPicture || beginsWithMedia ? null : <DashedBorder />;
}

const styles = StyleSheet.create({
  strip: { justifyContent: 'center', height: 30, paddingHorizontal: 15, backgroundColor: vardumColors.paleGreyTwo },
});
