import { render, screen, userEvent } from '@testing-library/react-native';

import type { PostPayload, PostRecord } from '@/core/records/post';
import { i18n } from '@/i18n/i18n';
import { navigationService } from '@/shell/navigation/navigationService';

import { makeAnsweringStore } from '../../../test/answeringStore';
import { withStore } from '../../../test/withStore';
import type { PostContentProps } from '../cardProps';
import { PostContent } from './PostContent';

const openEntity = jest.spyOn(navigationService, 'navigateToEntity').mockReturnValue(undefined);
const open = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);

beforeAll(() => i18n.init());
beforeEach(() => jest.clearAllMocks());

const community = { id: 'c', name: 'Berlin', destinationPricing: { currencyCode: 'USD' } };

function draw(post: PostRecord, place: Omit<PostContentProps, 'post'> = {}) {
  const { store } = makeAnsweringStore({ auth: { user: { id: 'me', name: 'Me', community } } });
  return render(<PostContent post={post} {...place} />, withStore(store));
}

const TEXT = 'What the member wrote';
const post = (payload: PostPayload, more: Partial<PostRecord> = {}): PostRecord => ({
  id: 'p',
  actor: { id: 'dana', name: 'Dana' },
  payload: { title: 'Title', text: TEXT, ...payload },
  ...more,
});
const share = (shared: PostRecord['sharedEntity']) =>
  post({ postType: 'entityShare', text: 'Look' }, { sharedEntity: shared });
const sharing = (shown: PostRecord) => share({ entityType: 'post', entityId: shown.id, entity: { post: shown } });

const home = post({ postType: 'realEstate' });
const deal = post({ postType: 'deal', templateData: { offer: { type: 'inPercentage', value: 20 } } });

test.each<[string, PostRecord, Omit<PostContentProps, 'post'>, string[]]>([
  ['a status update in a feed', post({ postType: 'statusUpdate' }), {}, [TEXT]],
  ['a home in a feed', home, {}, ['Title', 'Message']],
  ['a home on its page', home, { isPostPage: true }, ['Title', TEXT, 'Message']],
  ['a home that is shared', sharing(home), {}, ['Title', TEXT, 'Message']],
  ['a home to come', { ...home, scheduledDate: '2030-01-01' }, {}, ['Title']],
  ['a deal in a feed', deal, {}, ['Title', '20% OFF', 'View Deal']],
  ['a deal that has ended', post({ ...deal.payload, active: false }), {}, ['Title', '20% OFF']],
  ['a deal on its page', deal, { isPostPage: true }, ['Title', TEXT, '20% OFF']],
  ['a deal among others', deal, { isDealsAlternatePreview: true }, ['Title', '20% OFF']],
  [
    'a shared event',
    share({ entityType: 'event', entityId: 'e', entity: { id: 'e', name: 'Title', description: TEXT } }),
    {},
    ['Title', 'Interested'],
  ],
  ['a shared list', share({ entityType: 'list', entityId: 'l', entity: { id: 'l', name: 'Title' } }), {}, ['Title']],
  [
    'what can’t be seen any more',
    share({ entityType: 'post', entityId: 'x' }),
    {},
    ['This content is currently unavailable.'],
  ],
])('%s shows what belongs there', (_, shown, place, expected) => {
  draw(shown, place);
  const texts = [
    'Title',
    TEXT,
    '20% OFF',
    'Message',
    'View Deal',
    'Interested',
    'This content is currently unavailable.',
  ];
  expect(texts.filter(text => screen.queryByText(text))).toEqual(expected);
});

test.each<[string, PostPayload, string[]]>([
  [
    'a job that is offered',
    { postType: 'job', postSubType: 'offering', templateData: { company: 'Lichtung', workFromHome: true } },
    ['Work from home', 'Lichtung'],
  ],
  [
    'a job that is sought',
    { postType: 'job', postSubType: 'seeking', templateData: { company: 'Lichtung', workFromHome: true } },
    ['Work from home'],
  ],
  [
    'a home that is free from an evening to a morning',
    {
      postType: 'realEstate',
      location: { fullAddress: 'Kantstr. 1, Berlin, Germany' },
      templateData: { startDate: '2026-05-03T18:00:00', endDate: '2026-05-10T09:00:00', size: '62', rooms: 1 },
    },
    ['May 3rd - May 10th (7 nights)', 'Kantstr. 1, Berlin', '62 m² · 1 room'],
  ],
])('the facts of %s', (_, payload, expected) => {
  draw(post(payload));
  const facts = ['Work from home', 'Lichtung', 'May 3rd - May 10th (7 nights)', 'Kantstr. 1, Berlin', '62 m² · 1 room'];
  expect(facts.filter(fact => screen.queryByText(fact))).toEqual(expected);
});

test('beside pictures fewer lines of a text show', () => {
  const mediaGallery = [{ url: 'https://pictures.example/1.jpg', ratio: 1 }];
  const countLines = (more: PostPayload) => {
    const { unmount } = draw(post({ postType: 'news', ...more }));
    const lines = [4, 7].filter(numberOfLines => screen.UNSAFE_queryAllByProps({ numberOfLines }).length);
    unmount();
    return lines;
  };
  expect([countLines({ mediaGallery }), countLines({})]).toEqual([[4], [7]]);
});

test('a shared post brings its header, and a shared guide doesn’t', () => {
  draw(sharing(post({ postType: 'statusUpdate' })));
  expect(screen.getByText('Dana')).toBeTruthy();
  screen.unmount();
  draw(sharing(post({ postType: 'guide' })));
  expect(screen.queryByText('Dana')).toBeNull();
});

test('under a long guide one can share it as well', () => {
  const countShareRows = (length: number) => {
    const { unmount } = draw(post({ postType: 'guide', text: `<b>${'a'.repeat(length)}</b>` }), { isPostPage: true });
    const { length: count } = screen.getAllByLabelText('Facebook');
    unmount();
    return count;
  };
  expect([1050, 1051].map(countShareRows)).toEqual([1, 2]);
});

test('a press on a post opens it, or the reviews of its page', async () => {
  const user = userEvent.setup();
  const press = async (shown: PostRecord) => {
    const { unmount } = draw(shown);
    await user.press(screen.getByText('Title'));
    unmount();
  };
  await press({ ...home, scheduledDate: '2030-01-01' });
  expect(openEntity).not.toHaveBeenCalled();

  await press(home);
  expect(openEntity).toHaveBeenLastCalledWith({
    entityType: 'post',
    contentType: 'realEstate',
    params: { entityId: 'p' },
  });
  await press(post({ postType: 'deal', pageId: 'shop', active: false }));
  expect(openEntity).toHaveBeenLastCalledWith({ entityType: 'post', contentType: 'deal', params: { entityId: 'p' } });
  await press(post({ postType: 'promotion', pageId: 'shop' }));
  expect(open).toHaveBeenCalledWith('PageView', { entityId: 'shop', isScrollToReview: true });
});
