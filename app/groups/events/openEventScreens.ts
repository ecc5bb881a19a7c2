import type { EventRecord } from '@/core/records/community';
import { rsvpStatuses, type RsvpStatus } from '@/core/vocabulary/events';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';

export const openInvitation = ({ id, hosts }: EventRecord) =>
  navigationService.navigate(screenNames.EventInviteGuests, { entityId: id, hosts });

/** `focusKeyboard`: begins with the description. */
export const openEditor = (event: EventRecord, { focusKeyboard = false } = {}) =>
  navigationService.navigate(screenNames.EventEdit, { data: event, focusKeyboard });

/** Begins with those who have given one answer. */
export const openGuests = (event: EventRecord, userId?: string, type: RsvpStatus = rsvpStatuses.YES) => {
  const { id: eventId, hasEditPermissions = false, hosts, privacyType, rsvpCounts } = event;
  navigationService.navigate(screenNames.EventInviteesList, {
    eventId,
    hasEditPermissions,
    hostId: hosts?.[0]?.id,
    userId,
    privacyType,
    rsvpCounts,
    type,
  });
};
