import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { selectIsAppAdmin } from '@/store/selectors/member';
import type { StoreState } from '@/store/state';

const { GUIDE, DEAL, JOB, STATUS_UPDATE, NEWS, TIP_REQUEST, GIVE_TAKE, REAL_ESTATE, PROMOTION, SHARE } = postTypes;

type Type = string | undefined;
const isOneOf =
  (...types: string[]) =>
  (type: Type) =>
    type !== undefined && types.includes(type);

const isSchedulable = isOneOf(
  entityTypes.LIST,
  STATUS_UPDATE,
  NEWS,
  TIP_REQUEST,
  GUIDE,
  JOB,
  GIVE_TAKE,
  REAL_ESTATE,
  PROMOTION,
  SHARE,
);

/** Administrators choose when a post is published. */
export const selectIsScheduleSupported = (state: StoreState, type: Type) =>
  selectIsAppAdmin(state) && isSchedulable(type);

/** Whether the text of this type is written, and so kept, with markup. */
export function selectWithRichText(state: StoreState, type: Type) {
  if (type === JOB) return true;
  if (state.auth.featureFlags?.disableRichTextEditor) return false;
  return isOneOf(GUIDE, DEAL)(type) || (isOneOf(STATUS_UPDATE, NEWS)(type) && selectIsAppAdmin(state));
}

export const isAdvert = isOneOf(REAL_ESTATE, JOB, GIVE_TAKE);

/** These are meant for members from every country, until one is chosen. */
export const isForEveryCountry = isOneOf(REAL_ESTATE, GIVE_TAKE, DEAL, JOB);

/** The cursor waits in the first field of these. */
export const isFocusedAtOpening = isOneOf(PROMOTION, STATUS_UPDATE, NEWS, TIP_REQUEST, postTypes.RECOMMENDATION);
