import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { ChangeCover } from '@/components/kit/layout/ChangeCover';
import { useTexts } from '@/i18n/useTexts';
import { followPage } from '@/store/actions/pageActions';
import { useAppDispatch } from '@/store/hooks';

import { ActionButton } from './ActionButton';
import { ActionRow } from './ActionRow';
import { openEntity } from './openEntity';
import { SaveAction } from './SaveAction';
import type { EntityActionProps } from './types';

/** A page is saved among others of a collection, and followed elsewhere. */
export const PageAction = (props: EntityActionProps) =>
  props.isThemePage ? <SaveAction {...props} /> : <FollowAction {...props} />;

function FollowAction(props: EntityActionProps) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const { data, originType, size } = props;
  const { id: pageId, name: pageName, followed } = data;
  const { submit, isBusy } = useSubmit(() => dispatch(followPage({ pageId, pageName, originType })));
  const isFollowed = Boolean(followed) || isBusy;
  return (
    <ActionRow {...props}>
      <ActionButton
        iconName="follow"
        iconSize={20}
        active={isFollowed}
        size={size}
        text={t(isFollowed ? 'posts.actions.following' : 'posts.actions.follow')}
        onPress={() => (followed ? openEntity(props) : void submit())}
      />
      <ChangeCover content={String(followed)} />
    </ActionRow>
  );
}
