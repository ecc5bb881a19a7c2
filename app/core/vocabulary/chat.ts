import { vardumColors } from '@/core/tokens/colors';

import { postTypes } from './content';
import { lookupTable, type ValueOf } from './tables';

/** The tabs of the chat lobby; each member's copy of a conversation lies in one of them. */
export const chatTabTypes = {
  INBOX: 'inbox',
  REQUESTS: 'requests',
  BLOCKED: 'blocked',
  PAGES: 'pages',
} as const;
export type ChatTabType = ValueOf<typeof chatTabTypes>;

/** Who blocks whom between the viewer and another member. */
export const chatStatuses = {
  UNKNOWN: -1,
  NOT_BLOCKED: 0,
  BLOCKED: 1,
  BLOCKER: 2,
  BLOCKED_AND_BLOCKER: 3,
} as const;
export type ChatStatus = ValueOf<typeof chatStatuses>;

/** A message of the viewer's that the chat service has not confirmed. */
export const chatMessageStatuses = {
  SENDING: 'sending',
  FAILED: 'failed',
} as const;
export type ChatMessageStatus = ValueOf<typeof chatMessageStatuses>;

/** The `vardumChannelType` of a conversation with a page. */
export const internalConversationTypes = {
  PAGE: 'page',
} as const;

/** What a conversation was opened for. */
export const interactionTypes = {
  DRINK: 'drink',
  COFFEE: 'coffee',
  BUSINESS: 'business',
  GENERAL: 'general',
  [postTypes.REAL_ESTATE]: postTypes.REAL_ESTATE,
  [postTypes.GIVE_TAKE]: postTypes.GIVE_TAKE,
  [postTypes.JOB]: postTypes.JOB,
} as const;
export type InteractionType = ValueOf<typeof interactionTypes>;

export type ChatInteractionDefinition = {
  name: string;
  iconName: string;
  iconColor?: string;
  titleColor?: string;
  iconSize: number;
  /** Starts from a board post; the interaction picker never offers it. */
  isBoardsInteraction?: boolean;
  /** A glyph of the general icon font, not of the app's own. */
  isAwesomeIcon?: boolean;
};

/** How an interaction is drawn; the picker offers them in this order. */
export const chatInteractionDefinitions = lookupTable({
  [interactionTypes.DRINK]: {
    name: interactionTypes.DRINK,
    iconName: 'glass-cheers',
    iconColor: 'rgba(240,217,255,1)',
    titleColor: 'rgba(176,133,204,1)',
    iconSize: 15,
  },
  [interactionTypes.COFFEE]: {
    name: interactionTypes.COFFEE,
    iconName: 'coffee',
    iconColor: 'rgba(255,233,217,1)',
    titleColor: 'rgba(217,160,119,1)',
    iconSize: 15,
  },
  [interactionTypes.BUSINESS]: {
    name: interactionTypes.BUSINESS,
    iconName: 'briefcase',
    iconColor: 'rgba(255,217,217,1)',
    titleColor: 'rgba(204,133,133,1)',
    iconSize: 15,
  },
  [interactionTypes.GENERAL]: {
    name: interactionTypes.GENERAL,
    iconName: 'comment',
    iconColor: vardumColors.veryLightBlueTwo,
    titleColor: vardumColors.veryLightBlueTwo,
    iconSize: 15,
  },
  [postTypes.GIVE_TAKE]: {
    name: postTypes.GIVE_TAKE,
    iconName: 'giveAndTake',
    iconSize: 32,
    isBoardsInteraction: true,
  },
  [postTypes.REAL_ESTATE]: {
    name: postTypes.REAL_ESTATE,
    iconName: 'realEstate',
    iconSize: 32,
    isBoardsInteraction: true,
  },
  [postTypes.JOB]: { name: postTypes.JOB, iconName: 'job', iconSize: 32, isBoardsInteraction: true },
  [postTypes.DEAL]: {
    name: postTypes.DEAL,
    iconName: 'tags',
    iconColor: vardumColors.lightIndigo,
    iconSize: 16,
    isBoardsInteraction: true,
    isAwesomeIcon: true,
  },
} satisfies Record<string, ChatInteractionDefinition>);
