import { useUser } from '@/components/kit/hooks/useUser';
import { entityTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { likePost } from '@/store/actions/postActions';
import { useAppDispatch } from '@/store/hooks';

import { ActionButton } from './ActionButton';
import { ActionRow } from './ActionRow';
import type { EntityActionProps } from './types';

/** Thanks for a post in a row of cards; elsewhere the post's footer has the button. */
export function ThanksAction(props: EntityActionProps) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const user = useUser();
  const { data, contentType, originType, componentName, size, isCarousel } = props;
  if (!isCarousel) return null;

  const thank = () => {
    if (!user) return;
    const { id: postId, liked, actor: creator } = data;
    const placement = { originType, componentName, entityType: entityTypes.POST, entitySubType: contentType };
    void dispatch(likePost({ postId, liked, actor: user, creator, ...placement }));
  };
  return (
    <ActionRow {...props}>
      <ActionButton
        iconName="heart"
        iconWeight="solid"
        active={data.liked}
        size={size === 'tiny' ? size : 'medium'}
        text={t(data.liked ? 'posts.actions.thanked' : 'posts.actions.thanks')}
        onPress={thank}
      />
    </ActionRow>
  );
}
