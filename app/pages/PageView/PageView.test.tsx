import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';

import type { PageRecord } from '@/core/records/community';
import { i18n } from '@/i18n/i18n';
import { navigationService } from '@/shell/navigation/navigationService';

import { ActionButtons } from './ActionButtons';
import { mainActionSheetDefinition, reportActionSheetDefinition } from './pageSheets';
import { useOwnRating } from './useOwnRating';
import { usePageActions } from './usePageActions';
import { makeAnsweringStore } from '../../../test/answeringStore';
import { withStore } from '../../../test/withStore';

const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);

beforeAll(() => i18n.init());
beforeEach(() => jest.clearAllMocks());

const page: PageRecord = { id: 'p', name: 'Bakery', owners: [], phones: [], creator: { id: 'other', name: 'Other' } };
const reachable: PageRecord = {
  ...page,
  owners: [{ userId: 'gal' }],
  website: 'bakery.example',
  phones: [{ number: '030' }],
  address: { fullAddress: 'Torstr. 1', coordinates: [13, 52] },
};

function Bar({ shown, hasAffiliationButton = false }: { shown: PageRecord; hasAffiliationButton?: boolean }) {
  const actions = usePageActions(shown);
  return (
    <ActionButtons
      {...{ actions, hasAffiliationButton }}
      page={shown}
      isSaved={false}
      onToggleSave={jest.fn()}
      onRate={jest.fn()}
    />
  );
}

function draw(shown: PageRecord, hasAffiliationButton?: boolean) {
  const { store } = makeAnsweringStore({ auth: { user: { id: 'me', name: 'Me' } } });
  render(<Bar {...{ shown, hasAffiliationButton }} />, withStore(store));
}

const getLabels = () => screen.getAllByRole('button').map(button => button.props.testID.replace('pageAction_', ''));

it.each<[string, PageRecord, string]>([
  ['a visitor of a page that can’t be reached', page, 'save follow rate share'],
  ['a visitor of one that can', reachable, 'message website save follow rate call share navigate'],
  [
    'whoever finds no first phone, and half a place',
    { ...page, phones: [{ number: '' }, { number: '1' }], address: { fullAddress: 'Torstr. 1' } },
    'save follow rate share',
  ],
  ['who has made a page that nobody owns', { ...page, creator: { id: 'me', name: 'Me' } }, 'edit share invite rate'],
  ['its owner', { ...reachable, ownedByYou: true }, 'messages edit share invite rate'],
])('offers %s what they can do', (_, shown, buttons) => {
  draw(shown);
  expect(getLabels().join(' ')).toBe(buttons);
});

it('leaves the website to the button of its own, and writes to all owners', () => {
  draw({ ...reachable, owners: [{ userId: 'gal' }, { userId: 'noa' }] }, true);
  expect(getLabels()).not.toContain('website');
  fireEvent.press(screen.getByTestId('pageAction_message'));
  expect(navigate).toHaveBeenCalledWith('Chat', { pageId: 'p', ownersIds: ['gal', 'noa'] });
});

it.each([
  ['an owner', { isOwner: true, canEdit: true, canDelete: true }, 'edit invite share delete'],
  [
    'an owner who looks after the community',
    { isOwner: true, canEdit: true, canDelete: true, canReportBadContent: true },
    'edit invite share report delete',
  ],
  ['a visitor', { canReportBadContent: true }, 'save-unsave share invite claim report'],
  [
    'a super administrator',
    { canEdit: true, canDelete: true, canAddToStory: true },
    'story edit save-unsave share invite claim report delete',
  ],
])('lists in the menu of %s what they may do', (_, rights, rows) => {
  const { options } = mainActionSheetDefinition({ data: page, ...rights });
  expect(options.map(({ id }) => id).join(' ')).toBe(rows);
  const staying = options.filter(({ shouldClose }) => !shouldClose).map(({ id }) => id);
  expect(staying).toEqual(options.map(({ id }) => id).filter(id => id === 'share' || id === 'report'));
});

it('keeps the reasons for a report in their order, and none that it has no words for', () => {
  const { options } = reportActionSheetDefinition({ entityType: 'page', entityId: 'p', reports: [6, 0, 5, 2, 1] })({});
  expect(options.map(({ type }) => type)).toEqual([1, 2, 6]);
});

it.each([
  ['stars', {}, 'r'],
  ['words', { text: 'Pita!' }, undefined],
  ['a picture', { mediaGallery: [{ url: 'a' }] }, undefined],
])('puts a review of %s among the others unless it is nothing but stars', async (_, content, ownRating) => {
  const { store } = makeAnsweringStore({}, { 'reviews.getReviews': { data: [{ id: 'r', rating: 4, ...content }] } });
  const { result } = renderHook(() => useOwnRating({ ...page, didRate: true }), withStore(store));
  await act(async () => {});
  expect(result.current?.id).toBe(ownRating);
});
