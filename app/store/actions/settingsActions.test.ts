import type { UserSettings } from '@/core/records/member';
import { overlaySettings } from '@/core/userSettings';

import { changeSettings } from './settingsActions';
import { makeAnsweringStore } from '../../../test/answeringStore';
import { getSettings } from '../selectors/settings';

const settings = { language: 'en', notifications: { likes: true, comments: true }, showAge: true };
const likesOff = { notifications: { likes: false } };
const commentsOff = { notifications: { comments: false } };

/** A server that keeps settings by their top-level names, and refuses the requests of the given numbers. */
function meet(refused: number[] = []) {
  let saved: UserSettings = settings;
  const sent = () => requests.map(([, params]): UserSettings => Object(params).settings);
  const { store, requests } = makeAnsweringStore(
    { auth: { user: { id: 'me', settings }, featureFlags: { canViewDeals: true } } },
    {
      get 'profile.editProfile'() {
        if (refused.includes(requests.length)) return new Error('500');
        saved = { ...saved, ...sent().at(-1) };
        return { data: { user: { settings: saved } } };
      },
    },
  );
  const change = (...args: Parameters<typeof changeSettings>) => store.dispatch(changeSettings(...args));
  return { change, sent, getSaved: () => saved, getShown: () => getSettings(store.getState()) };
}

test('quick changes show at once, and the last request carries all of them', async () => {
  const { change, sent, getSaved, getShown } = meet();
  const changes = [likesOff, commentsOff, { language: 'fr' }].map(each => change(each));
  const all = { ...settings, language: 'fr', notifications: { likes: false, comments: false } };
  expect(getShown()).toEqual(all);
  await Promise.all(changes);
  expect(sent()).toEqual([{ ...settings, notifications: { likes: false, comments: true } }, all]);
  expect([getSaved(), getShown()]).toEqual([all, all]);
});

test('a newer change saves what an older one has failed to', async () => {
  const { change, getSaved } = meet([1]);
  await Promise.all([change(likesOff), change(commentsOff)]);
  expect(getSaved()).toEqual(overlaySettings(overlaySettings(settings, likesOff), commentsOff));
});

test('what the server refuses is taken back, and doesn’t travel with the next change', async () => {
  const { change, getSaved, getShown } = meet([1]);
  await expect(change(likesOff)).rejects.toThrow('500');
  expect(getShown()).toEqual(settings);
  await change(commentsOff);
  expect(getSaved()).toEqual(overlaySettings(settings, commentsOff));
});

test('only what has changed travels on request, or the flags of the device beside all', async () => {
  const { change, sent } = meet();
  await change({ privacy: { friendRequests: ['none'] } }, { onlyChanged: true });
  await change({ showAge: false }, { withFeatureFlags: true });
  expect(sent()).toEqual([
    { privacy: { friendRequests: ['none'] } },
    { ...settings, privacy: { friendRequests: ['none'] }, showAge: false, featureFlags: { canViewDeals: true } },
  ]);
});
