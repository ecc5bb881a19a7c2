import { entityTypes, postTypes } from './content';
import { lookupTable, type ValueOf } from './tables';

/** The types whose share button opens the share sheet; for the others it opens the post editor. */
export const shareableTypes: readonly string[] = [
  postTypes.STATUS_UPDATE,
  postTypes.NEWS,
  postTypes.TIP_REQUEST,
  postTypes.RECOMMENDATION,
  postTypes.PROMOTION,
  postTypes.GROUP_ANNOUNCEMENT,
  postTypes.GUIDE,
  postTypes.REAL_ESTATE,
  postTypes.JOB,
  postTypes.GIVE_TAKE,
  entityTypes.LIST,
  entityTypes.LIST_ITEM,
  entityTypes.EVENT,
  entityTypes.PAGE,
  entityTypes.POST,
  entityTypes.GROUP,
];

export const shareTypes = {
  VARDUM: 'vardum',
  WHATSAPP: 'whatsApp',
  EMAIL: 'email',
  LINK: 'copy link',
  SMS: 'sms',
  FACEBOOK: 'facebook',
  MORE: 'more',
} as const;
export type ShareType = ValueOf<typeof shareTypes>;

/** The number by which analytics knows a share channel. */
export const numericShareTypes = lookupTable({
  [shareTypes.VARDUM]: 1,
  [shareTypes.WHATSAPP]: 2,
  [shareTypes.EMAIL]: 3,
  [shareTypes.LINK]: 4,
  [shareTypes.SMS]: 5,
  [shareTypes.FACEBOOK]: 6,
  [shareTypes.MORE]: 7,
});
