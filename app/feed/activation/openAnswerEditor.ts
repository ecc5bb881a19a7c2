import type { ActivationRecord } from '@/core/records/post';
import { activationSubTypes, activationTypes } from '@/core/vocabulary/activations';
import { postTypes } from '@/core/vocabulary/content';
import { editModes } from '@/core/vocabulary/interface';
import { screenNames } from '@/core/vocabulary/routes';
import { wantedPosts } from '@/posts/activation/wantedPosts';
import type { ScreenContext } from '@/posts/cardProps';
import { navigationService } from '@/shell/navigation/navigationService';

type Place = ScreenContext & { userId?: string; originType?: string; onCreated?: () => void };

const { ACTION, LIST } = activationTypes;
const { INVITE_FRIENDS, LIST_ITEM } = activationSubTypes;

/** Opens the screen on which the member does what an activation asks for. */
export function openAnswerEditor(
  activation: ActivationRecord,
  { userId, originType, onCreated, screenContextId: contextId, screenContextType: contextType }: Place,
) {
  const { id: activationId, activationType, activationSubType = '', editorFeatures, fields = {} } = activation;
  if (activationSubType === INVITE_FRIENDS) {
    const invitation = { entityId: userId, inviteOrigin: 'Activation CTA', isActivation: true };
    return navigationService.navigate(screenNames.InviteFriends, invitation);
  }

  const mode = editModes.CREATE;
  if (activationType === LIST || (activationType === ACTION && activationSubType === LIST_ITEM)) {
    return navigationService.navigate(screenNames.AddListItem, {
      mode,
      showModalOnSubmit: true,
      listId: fields.listId,
      postToHideOnSubmit: activationId,
      activationType,
      activationSubType,
    });
  }

  const answer = { postType: postTypes.ACTIVATION, postSubType: activationType };
  return navigationService.navigate(screenNames.PostEditor, {
    onCreated,
    mode,
    editorFeatures,
    origin: originType,
    postData: {
      ...(wantedPosts[activationSubType] ?? answer),
      title: fields.resultHeader,
      headerText: fields.header,
      bodyText: fields.cta,
      activationId,
      activation,
    },
    ...(contextId && contextType && { contextId, contextType }),
  });
}
