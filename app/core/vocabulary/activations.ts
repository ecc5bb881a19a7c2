/*
 * Fixes the strings that describe an activation: its type, its subtype and the editor features
 * open to its answer. `as const` keeps the literal values, from which the type beside each table
 * is derived; without it they would widen to `string`.
 */
import type { ValueOf } from './tables';

/**
 * `ACTION` has the same text as `feedEventTypes.ACTION_ACTIVATION`, so the two must change
 * together.
 */
export const activationTypes = {
  QUESTION: 'activation_question',
  ACTION: 'activation_action',
  LIST: 'activation_list',
} as const;
export type ActivationType = ValueOf<typeof activationTypes>;

/**
 * `LIST_ITEM` is 'listItem' here but 'listitem' in `entityTypes`; a strict comparison between the
 * two fails.
 */
export const activationSubTypes = {
  REAL_ESTATE_LOOKING_SUBLET: 'realEstateLookingSublet',
  REAL_ESTATE_OFFERING_SUBLET: 'realEstateOfferingSublet',
  REAL_ESTATE_LOOKING_RENT: 'realEstateLookingRent',
  REAL_ESTATE_OFFERING_RENT: 'realEstateOfferingRent',
  REAL_ESTATE_LOOKING_ROOMMATES: 'realEstateLookingRoommates',
  REAL_ESTATE_OFFERING_ROOMMATES: 'realEstateOfferingRoommates',
  SELL: 'sell',
  BUY: 'buy',
  JOB_LOOKING: 'jobLooking',
  JOB_OFFERING: 'jobOffering',
  LIST_ITEM: 'listItem',
  LIST: 'list',
  INVITE_FRIENDS: 'inviteFriends',
  PROMOTION: 'promotion',
  GROUP: 'group',
  GUIDE: 'guide',
  RECOMMENDATION: 'recommendation',
  EVENT: 'event',
  DEAL: 'deal',
} as const;
export type ActivationSubType = ValueOf<typeof activationSubTypes>;

/** What an activation allows its answer to use. */
export const editorFeaturesTypes = {
  IMAGES: 'images',
  VIDEOS: 'videos',
  TEXT: 'text',
} as const;
export type EditorFeature = ValueOf<typeof editorFeaturesTypes>;
