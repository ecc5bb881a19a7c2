import { useUser } from '@/components/kit/hooks/useUser';
import { interactionTypes } from '@/core/vocabulary/chat';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { navigationService } from '@/shell/navigation/navigationService';
import { analytics } from '@/telemetry/analytics';

import type { EntityActionProps } from './types';
import { startConversation } from '../conversations/startConversation';

/** Posts about which a first message is written on a screen of its own. */
const boardTypes = new Map<string | undefined, string>([
  [postTypes.GIVE_TAKE, interactionTypes.giveAndTake],
  [postTypes.REAL_ESTATE, interactionTypes.realEstate],
  [postTypes.JOB, interactionTypes.job],
  [postTypes.DEAL, postTypes.DEAL],
]);

type Message = Pick<EntityActionProps, 'data' | 'contentType' | 'originType' | 'componentName'>;

/** Writes to the author of a post, and about a deal to its page. */
export function useMessage({ data, contentType, originType, componentName }: Message) {
  const user = useUser();
  return () => {
    const { id: entityId, actor, payload } = data;
    const postType = payload?.postType ?? contentType;
    const isDeal = postType === postTypes.DEAL;
    const recipient = isDeal && payload?.page ? { ...payload.page, type: entityTypes.PAGE } : actor;
    if (!user || !recipient || !postType) return;

    const tell = () =>
      analytics.actionEvents
        .clickToMessageAction({
          actorId: user.id,
          actorName: user.name,
          screenCollection: originType,
          screenName: navigationService.getCurrentRouteName(),
          componentName,
          entityType: entityTypes.POST,
          entitySubType: contentType,
          entitySubSubType: payload?.postSubType,
          interactionType: boardTypes.get(postType) ?? interactionTypes.GENERAL,
          entityId,
          recipientId: actor?.id,
          recipientName: actor?.name,
          recipientType: actor?.type,
        })
        .dispatch();
    void startConversation({
      user,
      recipient,
      entity: data,
      interaction: { type: postType, entityId },
      isPlainMessage: !boardTypes.has(postType),
      onFound: isDeal ? undefined : tell,
    });
  };
}
