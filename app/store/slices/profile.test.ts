/*
 * Runs profile actions through a store filled with the slices each case needs, and compares the
 * state they leave. Some cases dispatch plain actions and look at the profile slice alone. Others
 * dispatch thunks, whose requests are answered from a table keyed by request name, and look at the
 * session or the themes as well. The member `me` is the one logged in and `ann` is somebody else,
 * so that a change can be seen to reach the right profile.
 */
import { makeAnsweringStore } from '../../../test/answeringStore';
import { deleteInstagramToken, editImages, getProfile, updateProfile } from '../actions/profileActions';

/**
 * Stands both in the session and in the own profile, so that a case can tell whether a change has
 * reached the two of them.
 */
const me = { id: 'me', name: 'Me', instagramToken: 'photos' };
const loaded = {
  auth: { user: { ...me, token: 't' } },
  profile: { me: { data: { user: me, bio: 'a', aroundCurrent: {} } }, ann: { data: { user: { id: 'ann' } } } },
  themes: { savedThemes: [{ tag: 'food', total: 1 }] },
};

describe('the activations on a profile', () => {
  // All ids follow from the rank: `answered(9)` is activation `a9`, answered by post `p9`.
  const answered = (rank: number) => ({ id: `a${rank}`, profileAppearanceRank: rank, post: { id: `p${rank}` } });
  const load = (...activations: object[]) =>
    makeAnsweringStore({ profile: { activations: { me: { data: activations } } } }).store;
  const idsIn = (store: ReturnType<typeof load>) => store.getState().profile.activations?.me?.data?.map(({ id }) => id);

  // The new activation has rank 5. It goes before the first of a lower rank (`a2`), to the end if
  // there is none, and before `open`, which has no post.
  it.each([
    [
      [answered(9), answered(6), answered(2)],
      ['a9', 'a6', 'new', 'a2'],
    ],
    [
      [answered(9), answered(7)],
      ['a9', 'a7', 'new'],
    ],
    [
      [answered(9), { id: 'open' }],
      ['a9', 'new', 'open'],
    ],
  ])('stand by rank, those without an answer last', (activations, expected) => {
    const store = load(...activations);
    const activation = { id: 'new', profileAppearanceRank: 5 };
    // A post that brings no activation must leave the list alone, or the expected ids would have
    // one more entry.
    store.dispatch({ type: 'ADD_POST', payload: { newPost: { id: 'p', actor: me } } });
    store.dispatch({ type: 'ADD_POST', payload: { newPost: { id: 'p', actor: me }, additionalData: { activation } } });
    expect(idsIn(store)).toEqual(expected);
  });

  it('go with the post that answers them, or when they are hidden', () => {
    const store = load(answered(9), { id: 'open' }, answered(2));
    // An answered activation is found by the id of its post, an open one by its own id.
    store.dispatch({ type: 'DELETE_POST', payload: { postId: 'p9' } });
    store.dispatch({ type: 'ADD_HIDDEN_POST', payload: { postId: 'open' } });
    expect(idsIn(store)).toEqual(['a2']);
  });

  it('show the thanks for their answers, which stand in the feed too', () => {
    const store = load({ id: 'a', post: { id: 'p', likes: 10 } }, answered(2));
    store.dispatch({ type: 'LIKE_POST', payload: { postId: 'p', liked: true, actor: me } });
    // The second answer never had `likes`: its undefined shows that only the post `p` was changed.
    expect(store.getState().profile.activations?.me?.data?.map(({ post }) => post?.likes)).toEqual([11, undefined]);
  });
});

// Only status 1 counts as friendship. Going from 2 to 1 makes 7 into 8 and from 1 to 0 makes it 6,
// while 0 to 2 and 1 to 1 leave it at 7.
it.each([
  ['gains a friend', 2, 1, 8],
  ['loses one', 1, 0, 6],
  ['is asked', 0, 2, 7],
  ['counts a friend once', 1, 1, 7],
])('a member %s', (_, before, after, numOfFriends) => {
  const ann = { user: { id: 'ann' }, friendshipStatus: before, numOfFriends: 7 };
  const { store } = makeAnsweringStore({ profile: { ann: { data: ann } } });
  store.dispatch({ type: 'UPDATE_FRIEND_STATUS', payload: { userId: 'ann', friendshipStatus: after } });
  expect(store.getState().profile.ann?.data).toEqual({ ...ann, friendshipStatus: after, numOfFriends });
});

it.each([
  ['me', [{ tag: 'home', total: 4 }]],
  ['ann', [{ tag: 'food', total: 1 }]],
])('takes over the saved themes of the own profile only (%s)', async (userId, savedThemes) => {
  // Either member's answer carries saved totals, so the case of `ann` shows that they are passed
  // over because of whose profile it is, not for want of data.
  const profile = { user: { id: userId }, themes: { savedTotals: [{ tag: 'home', total: 4 }] } };
  const { store } = makeAnsweringStore(loaded, { 'profile.getProfile': { data: profile } });
  const loading = store.dispatch(getProfile({ userId }));
  // Looked at before the answer is awaited: the member has to be there while the profile is still
  // loading.
  expect(store.getState().profile[userId]?.data?.user).toMatchObject({ id: userId });
  await loading;
  expect(store.getState().themes.savedThemes).toEqual(savedThemes);
});

it('merges the answer to an edit into the profile and the session', async () => {
  const answer = { gender: 1, user: { journey: { origin: 'Rome' }, aroundCommunity: { totalCount: 3 } } };
  const { store } = makeAnsweringStore(loaded, { 'profile.editProfile': { data: answer } });
  await store.dispatch(updateProfile({ userId: 'me', delta: { gender: 1 } }));
  const { auth, profile } = store.getState();
  // The session keeps the name and the token that the answer doesn't mention, and takes `gender`
  // from beside `user`.
  expect(auth.user).toMatchObject({ name: 'Me', token: 't', gender: 1, journey: { origin: 'Rome' }, community: null });
  // `aroundCurrent` turns null because the answer's user has none, whereas `bio`, missing as well,
  // stays. `aroundCommunity` is lifted out of the user and remains inside it too.
  expect(profile.me?.data).toEqual({
    user: { ...me, ...answer.user },
    bio: 'a',
    gender: 1,
    aroundCurrent: null,
    aroundCommunity: { totalCount: 3 },
  });
});

it.each(['me', 'ann'])('gives a new picture to %s alone', async userId => {
  const media = { thumbnail: 'new' };
  const { store } = makeAnsweringStore(loaded, { 'profile.editImage': { data: { media } } });
  await store.dispatch(editImages({ userId, imageUrl: 'new' }));
  const { auth, profile } = store.getState();
  expect(profile[userId]?.data?.user.media).toEqual(media);
  // The session belongs to `me`, so a new picture for `ann` must not show up there.
  expect(auth.user?.media).toEqual(userId === 'me' ? media : undefined);
});

it('stays connected to the photo service until the server has agreed to part', async () => {
  // The store answers from this very object: it refuses while the entry is missing and agrees once
  // it is added below.
  const answers: Record<string, object> = {};
  const { store, requests } = makeAnsweringStore(loaded, answers);
  await expect(store.dispatch(deleteInstagramToken())).rejects.toThrow('refused');
  expect(store.getState().auth.user?.instagramToken).toBe('photos');

  answers['users.deleteInstagramToken'] = {};
  await store.dispatch(deleteInstagramToken());
  // The refused request came first, at index 0. The second can send the token only because the
  // refusal left it in place.
  expect(requests[1]).toEqual(['users.deleteInstagramToken', { token: 'photos' }]);
  const { auth, profile } = store.getState();
  for (const member of [auth.user, profile.me?.data?.user]) expect(member).toMatchObject({ instagramToken: null });
});
