import { unescape } from '@/core/collections';
import { vardumColors } from '@/core/tokens';
import { chatMessageStatuses } from '@/core/vocabulary/chat';
import { i18n } from '@/i18n/i18n';
import type { ChatChannel } from '@/platform/hostedChat/types';
import { sharing } from '@/platform/sharing/sharing';
import { chatService } from '@/shell/session/chat/chatService';
import { openActionSheet } from '@/store/actions/generalActions';
import type { ActionSheet } from '@/store/actionSheet';
import { tellFailure } from '@/store/ErrorModal';
import type { AppThunk } from '@/store/thunk';
import { analytics } from '@/telemetry/analytics';

import { getMessageRun, type ShownMessage } from '../messageRun';

type Definition = {
  hasText?: boolean;
  onCopy?: () => void;
  /** Asks before the message is removed. */
  onHide?: () => void;
  /** Gives the sheet that asks. */
  isDeleteMode?: boolean;
  onHideConfirm?: () => void;
};

/** What a member can do with a message. */
export function messageActionSheetDefinition({
  hasText = false,
  onCopy,
  onHide,
  isDeleteMode = false,
  onHideConfirm,
}: Definition): ActionSheet {
  if (isDeleteMode) {
    return {
      header: { text: i18n.t('chat.delete_message_action_sheet.title') },
      options: [
        {
          id: 'confirm',
          text: i18n.t('chat.delete_message_action_sheet.confirm'),
          color: vardumColors.red,
          shouldClose: true,
          action: onHideConfirm,
          testID: 'deleteMessageConfirm',
        },
      ],
      hasCancelButton: true,
    };
  }
  const copy = {
    id: 'copy',
    text: i18n.t('chat.message_action_sheet.copy'),
    awesomeIconName: 'copy',
    shouldClose: true,
    action: onCopy,
  };
  const hide = {
    id: 'hide',
    text: i18n.t('chat.message_action_sheet.delete'),
    awesomeIconName: 'trash-alt',
    color: vardumColors.red,
    action: onHide,
    testID: 'deleteMessage',
  };
  return { options: hasText ? [copy, hide] : [hide], hasCancelButton: true };
}

const mentions = /<b><a href=[^>]*>(.*?)<\/a><\/b>/g;

/** What the message reads, for another place: mentions are names there. */
const toWords = (text: string) => text.replace(mentions, (_link, name: string) => unescape(name));

type Opening = { message: ShownMessage; channel: ChatChannel; setIsHidden: (isHidden: boolean) => void };

export const openMessageSheet =
  ({ message, channel, setIsHidden }: Opening): AppThunk =>
  dispatch => {
    const { id, text = '', status } = message;
    const remove = () => {
      setIsHidden(true);
      // The service doesn't know what hasn't arrived.
      if (status === chatMessageStatuses.FAILED) getMessageRun(channel).drop(message);
      else {
        chatService.hideMessage({ messageId: id }).catch((error: unknown) => {
          setIsHidden(false);
          tellFailure(error);
        });
      }
      analytics.actionEvents.hideMessage().dispatch();
    };
    const ask = () =>
      dispatch(openActionSheet(messageActionSheetDefinition({ isDeleteMode: true, onHideConfirm: remove })));
    const copy = () => void sharing.copy(toWords(text));
    dispatch(openActionSheet(messageActionSheetDefinition({ hasText: text !== '', onCopy: copy, onHide: ask })));
  };
