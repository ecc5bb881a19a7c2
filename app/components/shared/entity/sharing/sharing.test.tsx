import { act, render } from '@testing-library/react-native';

import type { NeighborhoodRecord } from '@/core/records/member';
import { navigationService } from '@/shell/navigation/navigationService';
import * as links from '@/shell/session/linkUtils';
import { makeStore } from '@/store/makeStore';
import { analytics } from '@/telemetry/analytics';

import { ShareableProvider, type EntitySharing } from './ShareableProvider';
import type { ShareableEntity } from './shareData';
import { withStore } from '../../../../../test/withStore';

const events = jest.fn();
for (const name of ['clickedShareAction', 'shareAction', 'share'] as const) {
  jest
    .spyOn(analytics.actionEvents, name)
    .mockImplementation((params: object) => ({ name, params, dispatch: () => events(name, params) }));
}
const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
jest.spyOn(links, 'setClipboardVardumWebLink').mockResolvedValue(undefined);

function share(entity: ShareableEntity, neighborhood?: NeighborhoodRecord) {
  jest.clearAllMocks();
  const store = makeStore();
  store.dispatch({ type: 'AUTH/SET_USER', payload: { id: 'me', name: 'Me', journey: { neighborhood } } });
  let sharing: EntitySharing | undefined;
  render(
    <ShareableProvider entity={entity} originType="Home Feed" componentName="footer">
      {given => {
        sharing = given;
        return null;
      }}
    </ShareableProvider>,
    withStore(store),
  );
  if (!sharing) throw new Error('nothing was drawn');
  return { sharing, store };
}

const page = { id: 'p', name: 'Café', urlSlug: 'cafe', creator: { id: 'ann', name: 'Ann' } };
const wrappedPage = ShareableProvider.wrapWithSharedPostData({ entity: page, entityType: 'page' });

test('each way of sharing is told, those that leave the app to the stats host too', () => {
  const { sharing, store } = share(wrappedPage, { id: 'n', name: 'Mitte' });
  act(sharing.openShareActionSheet);
  const sheet = store.getState().general.actionSheet;
  const options = typeof sheet === 'object' ? (sheet?.options ?? []) : [];
  expect(options.map(({ id }) => id)).toEqual(['vardum', 'whatsApp', 'email', 'copy link', 'sms', 'facebook', 'more']);

  options.find(({ id }) => id === 'copy link')?.action?.();
  options.find(({ id }) => id === 'vardum')?.action?.();
  const described = { entityType: 'page', entityId: 'p', creatorId: 'ann', screenCollection: 'Home Feed' };
  expect(events.mock.calls).toEqual([
    ['clickedShareAction', expect.objectContaining({ ...described, urlSlug: 'cafe' })],
    ['shareAction', expect.objectContaining({ ...described, shareType: 'copy link' })],
    ['share', { entityType: 'pages', entityId: 'p', shareType: 4 }],
    ['shareAction', expect.objectContaining({ ...described, shareType: 'vardum' })],
  ]);
  expect(navigate).toHaveBeenCalledWith('PostEditor', {
    mode: 0,
    postData: { payload: { postType: 'entityShare' } },
    sharedEntity: wrappedPage,
    sharedEntityType: 'page',
    additionalContexts: [{ id: 'n', name: 'Mitte', entityType: 'neighborhood' }],
  });
});

const original = { id: 'original', payload: { postType: 'guide' } };

test('a share of a post is shared as that post, and what has no sheet goes straight to the editor', () => {
  const shareOf = (entityType: string, entity: object) => ({
    id: 's',
    payload: { postType: 'entityShare' },
    sharedEntity: { entityId: 'x', entityType, entity },
  });
  share(shareOf('post', { id: 'wrapper', post: original })).sharing.actionSheet.options[0]?.action?.();
  expect(navigate.mock.calls[0]?.[1]).toMatchObject({ sharedEntity: original, sharedEntityType: 'post' });
  expect(navigate.mock.calls[0]?.[1]).not.toHaveProperty('additionalContexts');

  const { sharing, store } = share(shareOf('user', { id: 'ann', name: 'Ann' }));
  act(sharing.openShareActionSheet);
  expect(store.getState().general.actionSheet).toBeNull();
  expect(events).toHaveBeenCalledWith('clickedShareAction', expect.objectContaining({ entityType: 'user' }));
  expect(navigate.mock.calls[0]?.[1]).toMatchObject({ sharedEntityType: 'user' });
});

const inGroup = (privacyType: string) => ({ type: 'group', payload: { privacyType } });

test.each([
  ['an introduction', false, { payload: { postType: 'introduction' } }],
  ['an introduction in a public group', true, { payload: { postType: 'introduction' }, context: inGroup('0') }],
  ['a post in a private group', false, { payload: { postType: 'guide' }, context: inGroup('1') }],
  ['a poll', false, { sharedEntity: { entity: { viewType: 'poll' } }, context: inGroup('0') }],
  ['an inactive answer to a post', false, { payload: { inactive: true }, context: { type: 'post' } }],
  ['a guide', true, original],
])('%s can be shared: %s', (_, expected, entity) => {
  expect(share(entity).sharing.shouldShowShare).toBe(expected);
});
