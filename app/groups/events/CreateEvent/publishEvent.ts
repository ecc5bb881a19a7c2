import { pick } from '@/core/collections';
import type { IdentityRecord } from '@/core/records/common';
import type { EventRecord } from '@/core/records/community';
import type { UserRecord } from '@/core/records/member';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { eventHostTypes, eventPrivacyTypes } from '@/core/vocabulary/events';
import { createEvent } from '@/store/actions/eventActions';
import { createPost } from '@/store/actions/postPageActions';
import { createScheduledPost } from '@/store/actions/scheduledPostActions';
import type { AppThunk } from '@/store/thunk';

import type { NewEventForm } from './newEvent';

type Written = NewEventForm & { host: IdentityRecord; startTime: string; name: string; website: string };

type By = { user: UserRecord; publishAs?: IdentityRecord; isActivation?: boolean };

type Context = { id?: string | number; entityType?: string };

/** Where the event belongs: a group that asked for it, all who come from one country if it is online, or its host. */
function getContext({ postIn, hostType }: Written, publisher: Context, user: UserRecord): Context {
  if (postIn?.entityType === entityTypes.GROUP) return postIn;
  if (hostType !== eventHostTypes.ONLINE) return publisher;
  return { id: user.nationalityGroup?.id, entityType: entityTypes.NATIONALITY_GROUP };
}

/** Creates the event, and tells of it by a post unless it is private. */
export const publishEvent =
  (form: Written, { user, publishAs, isActivation }: By): AppThunk<Promise<EventRecord>> =>
  async dispatch => {
    const { host, tags, contextCountryCode, scheduledDate } = form;
    const publisher = host.entityType === entityTypes.USER ? (publishAs ?? host) : host;
    const context = getContext(form, publisher, user);
    const place = {
      contextId: context.id === undefined ? undefined : String(context.id),
      contextType: context.entityType,
      contextCountryCode,
    };

    const answer = await dispatch(
      createEvent({
        ...pick(form, ['mediaUrl', 'extraMediaInfo', 'name', 'website', 'startTime', 'endTime']),
        ...pick(form, ['privacyType', 'description', 'hostType']),
        ...place,
        tags,
        // The form keeps the place of an event that was to be somewhere, for the way back.
        googleId: form.hostType === eventHostTypes.ONLINE ? undefined : form.location.googlePlaceId,
        hostEntityId: host.id,
        hostEntityType: host.entityType,
        creator: user,
        isActivation,
      }),
    );
    const event = answer.data.data;
    if (form.privacyType === eventPrivacyTypes.PRIVATE) return event;

    const data = {
      ...place,
      tags,
      postType: postTypes.SHARE,
      templateData: { entityCreation: true },
      sharedEntityType: entityTypes.EVENT,
      sharedEntityId: event.id,
      publisherId: publisher.id,
      publisherType: publisher.entityType,
      scheduledDate,
    };
    // The event is there, with its post or without; the failure is reported where it happens.
    void dispatch(scheduledDate ? createScheduledPost({ data }) : createPost({ data })).catch(() => undefined);
    return event;
  };
