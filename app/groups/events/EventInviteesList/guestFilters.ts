import { eventPrivacyTypes, inviteesListTypes, rsvpStatuses, type RsvpStatus } from '@/core/vocabulary/events';

import type { EventInviteesListParams } from '../eventParams';

const { YES, MAYBE, INVITED, NO } = rsvpStatuses;
const { GOING, INTERESTED, INVITED: SILENT, CANT_GO } = inviteesListTypes;

const going = { name: 'going', value: YES, listType: GOING } as const;
const interested = { name: 'maybe', value: MAYBE, listType: INTERESTED } as const;
const invited = { name: 'invited', value: INVITED, listType: SILENT } as const;
const notGoing = { name: 'no', value: NO, listType: CANT_GO } as const;

export type GuestFilter = typeof going | typeof interested | typeof invited | typeof notGoing;

/** Who is invited to a private event is for all its guests to know; who won't come, for those who run the event. */
export function getGuestFilters({ hasEditPermissions, privacyType }: EventInviteesListParams): readonly GuestFilter[] {
  if (hasEditPermissions) return [going, interested, invited, notGoing];
  return privacyType === eventPrivacyTypes.PRIVATE ? [going, interested, invited] : [going, interested];
}

export const getOpeningFilter = (filters: readonly GuestFilter[], type?: RsvpStatus): GuestFilter =>
  filters.find(({ value }) => value === type && value !== NO) ?? going;
