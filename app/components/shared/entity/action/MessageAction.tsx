import { useUser } from '@/components/kit/hooks/useUser';
import { useTexts } from '@/i18n/useTexts';

import { ActionButton } from './ActionButton';
import { ActionRow } from './ActionRow';
import type { EntityActionProps } from './types';
import { useMessage } from './useMessage';

/** Writes to whoever offers or seeks something; not to oneself. */
export function MessageAction(props: EntityActionProps) {
  const { t } = useTexts();
  const user = useUser();
  const message = useMessage(props);
  const { actor, size } = props;
  const authorId = actor?.ownerId ?? actor?.id;
  return (
    <ActionRow {...props}>
      <ActionButton
        iconName="comment"
        iconWeight="solid"
        iconSize={17}
        size={size}
        disabled={authorId !== undefined && authorId === user?.id}
        text={t('posts.actions.message_short')}
        onPress={message}
      />
    </ActionRow>
  );
}
