import { compact } from '@/core/collections';
import { chatTabTypes, type ChatTabType } from '@/core/vocabulary/chat';
import { reportTypes } from '@/core/vocabulary/content';
import { i18n } from '@/i18n/i18n';
import { createReportSheet } from '@/posts/report/reportSheet';
import type { ActionSheet } from '@/store/actionSheet';

type Definition = {
  participantFullName: string;
  /** A business, which nobody can block. */
  isPage?: boolean;
  navigateToParticipant: () => void;
  handleAbusiveReport: () => void;
  /** Where the member keeps the conversation. */
  channelTab?: ChatTabType | null;
  toggleChatUserBlocking: () => void;
};

/** What a member can do about whom they talk with. */
export function mainActionSheetDefinition({
  participantFullName,
  isPage = false,
  navigateToParticipant,
  handleAbusiveReport,
  channelTab,
  toggleChatUserBlocking,
}: Definition): ActionSheet {
  const isBlocked = channelTab === chatTabTypes.BLOCKED;
  const canBlock = !isPage && channelTab && channelTab !== chatTabTypes.PAGES;
  return {
    options: compact([
      {
        id: 'profile',
        text: i18n.t('chat.action_sheet.view_profile', { participantFullName }),
        iconName: 'discover',
        shouldClose: true,
        action: navigateToParticipant,
      },
      // Closes the sheet itself.
      { id: 'report', text: i18n.t('chat.action_sheet.report'), awesomeIconName: 'flag', action: handleAbusiveReport },
      canBlock && {
        id: 'block',
        text: i18n.t(`chat.action_sheet.${isBlocked ? 'unblock_user' : 'block_user'}`),
        awesomeIconName: isBlocked ? 'unlock' : 'lock',
        iconSize: 15,
        shouldClose: true,
        action: toggleChatUserBlocking,
      },
    ]),
    hasCancelButton: true,
  };
}

const { SPAM, SCAM, OFFENSIVE } = reportTypes;

/** Why a member reports whom they talk with. */
export const reportActionSheetDefinition = (reported: { entityType: string; entityId: string }) =>
  createReportSheet({
    ...reported,
    header: { text: i18n.t('profile.action_sheets.report.title') },
    reasons: [
      { id: 'spam', text: i18n.t('posts.action_sheets.report.spam'), type: SPAM, iconName: 'delete' },
      { id: 'report/scam', text: i18n.t('profile.action_sheets.report.scam'), type: SCAM },
      { id: 'report/inappropriate', text: i18n.t('profile.action_sheets.report.inappropriate'), type: OFFENSIVE },
    ],
  });
