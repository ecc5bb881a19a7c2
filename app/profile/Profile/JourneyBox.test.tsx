import { fireEvent, render, screen } from '@testing-library/react-native';

import type { MemberRecord } from '@/core/records/member';
import { navigationService } from '@/shell/navigation/navigationService';

import { JourneyBox } from './JourneyBox';
import { makeAnsweringStore } from '../../../test/answeringStore';
import { withStore } from '../../../test/withStore';

const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
const edit = jest.fn();
beforeEach(() => jest.clearAllMocks());

const berlin = {
  id: 'b',
  name: 'Berlin',
  cityName: 'Berlin',
  destinationTagName: 'berlin',
  originCountryName: 'Israel',
};
const israel = { countryCode: 376, name: 'State of Israel' };
const kreuzberg = { id: 'k', name: 'Kreuzberg' };
const viewer = { id: 'me', community: berlin, journey: { originCountry: israel } };
const neighbour: MemberRecord = {
  id: 'ann',
  communityId: 'b',
  community: berlin,
  journey: {
    originCountry: israel,
    origin: 'Haifa',
    originCoordinates: [35, 32.8],
    currentlyLiveIn: 'Kreuzberg',
    neighborhood: kreuzberg,
    destinationCity: { name: 'Berlin' },
  },
};
const munich = { ...berlin, id: 'm', cityName: 'Munich' };
const france = { countryCode: 250, name: 'France' };

type Opened = [screen: string, params: object] | undefined;

it.each<[string, MemberRecord, boolean, string, Opened, string, Opened]>([
  [
    'a neighbour',
    neighbour,
    false,
    'Haifa',
    ['EntitiesInLocation', { name: 'Haifa', type: 'origin', coordinates: [35, 32.8] }],
    'Kreuzberg',
    ['MyNeighborhoodView', { neighborhood: kreuzberg }],
  ],
  [
    'somebody of the same country, elsewhere',
    { ...neighbour, communityId: 'm', community: munich, journey: { originCountry: israel } },
    false,
    'Israel',
    ['Discover', { initialFilters: { contextCountryCode: [376] } }],
    'Munich',
    ['Discover', { initialFilters: { community: munich } }],
  ],
  [
    'somebody from another country',
    { ...neighbour, journey: { ...neighbour.journey, originCountry: france } },
    false,
    'France',
    undefined,
    'Kreuzberg',
    ['MyNeighborhoodView', { neighborhood: kreuzberg }],
  ],
  [
    'the owner who has said little',
    { ...viewer, journey: {} },
    true,
    'Add your hometown',
    undefined,
    'Berlin',
    ['MyNeighborhoodView', { neighborhood: undefined }],
  ],
])('leads on from %s', (_who, user, isViewingOwnProfile, origin, fromOrigin, home, fromHome) => {
  const { store } = makeAnsweringStore({ auth: { user: isViewingOwnProfile ? user : viewer } });
  render(<JourneyBox {...{ user, isViewingOwnProfile }} navigateToEditProfile={edit} />, withStore(store));
  for (const [text, opened] of [
    [origin, fromOrigin],
    [home, fromHome],
  ] as const) {
    navigate.mockClear();
    fireEvent.press(screen.getByText(text));
    expect(navigate.mock.calls).toEqual(opened ? [opened] : []);
  }
  expect(edit.mock.calls).toEqual(isViewingOwnProfile ? [['origin']] : []);
});
