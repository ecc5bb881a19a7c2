import { act, render, screen, userEvent } from '@testing-library/react-native';

import type { UserRecord } from '@/core/records/member';
import { i18n } from '@/i18n/i18n';
import { dialogs } from '@/platform/dialogs/dialogs';
import { navigationService } from '@/shell/navigation/navigationService';

import { IntroductionPostEditor } from './IntroductionPostEditor';
import { makeAnsweringStore } from '../../../test/answeringStore';
import { withStore } from '../../../test/withStore';

const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
const goBack = jest.spyOn(navigationService, 'goBack').mockReturnValue(undefined);
jest.spyOn(dialogs, 'alert').mockReturnValue(undefined);
beforeAll(() => i18n.init());
beforeEach(() => jest.clearAllMocks());

const complete: Partial<UserRecord> = {
  media: { profile: 'https://images.example/me' },
  community: { id: 'c', name: 'Berlin', destinationTagName: 'berlin' },
  journey: { origin: 'Haifa', currentlyLiveIn: 'Kreuzberg', arrivedDate: new Date().toISOString() },
};

function draw(
  user: Partial<UserRecord>,
  answers: Record<string, object> = {},
  props: Parameters<typeof IntroductionPostEditor>[0] = {},
) {
  const answering = makeAnsweringStore({ auth: { user: { id: 'me', name: 'Me', ...user } } }, answers);
  render(<IntroductionPostEditor {...props} />, withStore(answering.store));
  return { ...answering, getNames: () => answering.requests.map(([name]) => name) };
}

const press = (testID: string) => userEvent.press(screen.getByTestId(testID));

test.each<[string, Partial<UserRecord>]>([
  ['a picture', { ...complete, media: undefined }],
  ['a place of origin', { ...complete, journey: { ...complete.journey, origin: null } }],
  ['a neighborhood, where the city has some', { ...complete, journey: { ...complete.journey, currentlyLiveIn: '' } }],
  ['a date', { ...complete, journey: { ...complete.journey, arrivedDate: null } }],
])('sends nothing without %s', async (_what, user) => {
  const { requests } = draw(user);
  await press('introductionSubmit');
  expect(requests).toEqual([]);
});

it('keeps the city of a chosen place', async () => {
  const answers = { 'posts.create': { data: { id: 'p' } }, 'profile.editProfile': { data: { user: {} } } };
  const { requests } = draw({ ...complete, community: { id: 'c', name: 'Berlin' } }, answers);
  await press('introductionOrigin');
  const params: object = navigate.mock.lastCall?.[1] ?? {};
  if ('onAddressChosen' in params && typeof params.onAddressChosen === 'function') {
    act(params.onAddressChosen.bind(null, { value: 'Lyon, France', googlePlaceId: 'lyon' }));
  }
  await press('introductionSubmit');
  const introText = expect.stringContaining("I'm originally from Lyon. Now I live in Kreuzberg.");
  expect(requests).toMatchObject([
    ['posts.create', { contextType: 'user', contextId: 'me', templateData: { introText } }],
    ['profile.editProfile', { settings: { showIntroPost: false }, user: { journey: { originGoogleId: 'lyon' } } }],
  ]);
});

it('writes one post, however often the profile fails after it', async () => {
  const answers: Record<string, object> = { 'posts.create': { data: { id: 'p' } } };
  const { getNames } = draw(complete, answers);
  await press('introductionSubmit');
  await press('introductionSubmit');
  expect(getNames()).toEqual(['posts.create', 'profile.editProfile', 'profile.editProfile']);
});

it('saves an edited introduction and leaves, or stays when it can not', async () => {
  const answers: Record<string, object> = { 'profile.getProfile': { data: { user: {}, bio: 'I cook' } } };
  const { requests } = draw(complete, answers, { mode: 1, postId: 'p', text: 'Hello' });
  await press('introductionSubmit');
  expect(goBack).not.toHaveBeenCalled();

  answers['posts.edit'] = { data: { id: 'p', payload: {} } };
  await press('introductionSubmit');
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(requests.at(1)).toMatchObject(['posts.edit', { postId: 'p', postType: 'introduction', text: 'Hello' }]);
  // What the profile says of the member stays.
  expect(requests.at(-1)).toEqual(['profile.editProfile', expect.not.objectContaining({ bio: expect.anything() })]);
});
