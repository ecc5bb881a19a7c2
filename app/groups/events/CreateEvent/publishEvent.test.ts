import type { IdentityRecord } from '@/core/records/common';
import type { UserRecord } from '@/core/records/member';

import { beginEvent } from './newEvent';
import { publishEvent } from './publishEvent';
import { makeAnsweringStore } from '../../../../test/answeringStore';

const user: UserRecord = { id: 'me', name: 'Maya', nationalityGroup: { id: 'all', name: 'All' } };
const me: IdentityRecord = { id: 'me', name: 'Maya', entityType: 'user' };
const page: IdentityRecord = { id: 'bakery', name: 'Bakery', entityType: 'page' };
const group = { id: 'cooks', entityType: 'group' };

type Changes = Partial<Parameters<typeof publishEvent>[0]>;

async function publish(changes: Changes, publishAs?: IdentityRecord) {
  const answers = { 'events.create': { data: { id: 'e', name: 'Tea' } }, 'posts.create': { data: { id: 'p' } } };
  const { store, requests } = makeAnsweringStore({}, answers);
  const written = { name: 'Tea', website: '', startTime: '2027-03-05T18:00:00.000Z', tags: ['food'] };
  const form = { ...beginEvent(user, { publishAs }), host: me, ...written, ...changes };
  const event = await store.dispatch(publishEvent(form, { user, publishAs }));
  expect(event.id).toBe('e');
  return Object.fromEntries(requests) as Record<string, Record<string, unknown> | undefined>;
}

test.each([
  ['of a member', {}, undefined, ['me', 'user'], 'me'],
  ['of a page', { host: page }, me, ['bakery', 'page'], 'bakery'],
  ['online', { hostType: 'online' }, undefined, ['all', 'nationalityGroup'], 'me'],
  ['online, of a page', { hostType: 'online', host: page }, me, ['all', 'nationalityGroup'], 'bakery'],
  ['for a group', { postIn: group }, me, ['cooks', 'group'], 'me'],
  ['online, for a group', { postIn: group, hostType: 'online' }, me, ['cooks', 'group'], 'me'],
] as const)('an event %s belongs where it should, and a post tells of it', async (...given) => {
  const [, changes, publishAs, [contextId, contextType], publisherId] = given;
  const sent = await publish(changes, publishAs);
  expect(sent['events.create']).toMatchObject({ contextId, contextType, hostEntityId: publisherId });
  expect(sent['posts.create']).toMatchObject({
    ...{ contextId, contextType, publisherId, postType: 'entityShare', tags: ['food'] },
    ...{ sharedEntityType: 'event', sharedEntityId: 'e', templateData: { entityCreation: true } },
  });
});

it('gives an event online no place, whatever was chosen before', async () => {
  const sent = await publish({ location: { googlePlaceId: 'park' }, hostType: 'online' });
  expect(sent['events.create']?.googleId).toBeUndefined();
});

it('keeps a private event to itself', async () => {
  expect(Object.keys(await publish({ privacyType: '1', scheduledDate: '2027-03-01T09:00:00.000Z' }))).toEqual([
    'events.create',
  ]);
});

it('tells of an event when an administrator wants it', async () => {
  const scheduledDate = '2027-03-01T09:00:00.000Z';
  expect((await publish({ scheduledDate }))['posts.create']).toMatchObject({ scheduledDate });
});
