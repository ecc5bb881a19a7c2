import { appConfig } from '@/core/config/appConfig';
import { medias } from '@/core/storage/storedItems';
import { navigationService } from '@/shell/navigation/navigationService';

import { connect, getGallery, photoService } from './instagramClient';
import { makeAnsweringStore } from '../../../test/answeringStore';

const { basicUrl, redirectUrl } = appConfig.providers.instagram;
const get = jest.spyOn(photoService, 'get');
const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
const goBack = jest.spyOn(navigationService, 'goBack').mockReturnValue(undefined);

beforeEach(async () => {
  jest.clearAllMocks();
  await medias.remove();
});

const makeStore = () =>
  makeAnsweringStore({ auth: { user: { id: 'me' } } }, { 'users.setInstagramToken': { data: { token: 'secret' } } });

const answer = (...types: string[]) =>
  get.mockResolvedValue({ data: { data: types.map(type => ({ id: type, media_type: type, media_url: type })) } });

describe('connecting an account', () => {
  /** The page that is opened, and what it does when the member comes to an address. */
  function open() {
    const answering = makeStore();
    answering.store.dispatch(connect());
    const params: object = navigate.mock.lastCall?.[1] ?? {};
    const { url = '', onUrlChange }: { url?: string; onUrlChange?: (address: string) => void } = params;
    const state = new URL(url).searchParams.get('state') ?? '';
    return { ...answering, state, visit: (address: string) => onUrlChange?.(address) };
  }
  const leave = (service: string, target: string) => `${service}/leave?u=${encodeURIComponent(target)}`;

  it('takes the code that answers the request, once', async () => {
    const { requests, state, visit } = open();
    const address = leave(basicUrl, `${redirectUrl}?code=abc&state=${state}`);
    visit(basicUrl);
    visit(address);
    visit(address);
    expect(requests).toEqual([['users.setInstagramToken', { code: 'abc' }]]);
    expect(goBack).toHaveBeenCalledTimes(1);
  });

  it.each<[string, (state: string) => string]>([
    ['another site', state => leave('https://evil.example', `${redirectUrl}?code=abc&state=${state}`)],
    ['somebody else’s request', () => leave(basicUrl, `${redirectUrl}?code=abc&state=other`)],
    ['another return address', state => leave(basicUrl, `https://evil.example?code=abc&state=${state}`)],
    ['a refusal', state => leave(basicUrl, `${redirectUrl}?error=denied&state=${state}`)],
  ])('ignores %s', (_what, address) => {
    const { requests, state, visit } = open();
    visit(address(state));
    expect(requests).toEqual([]);
  });
});

describe('the gallery of an account', () => {
  it('has pictures and videos, and is asked for once a day', async () => {
    const { store } = makeStore();
    answer('IMAGE', 'CAROUSEL_ALBUM', 'VIDEO');
    const onSuccess = jest.fn();
    await store.dispatch(getGallery({ token: 'secret', onSuccess }));
    await store.dispatch(getGallery({ token: 'secret', onSuccess }));
    const gallery = [
      { id: 'IMAGE', url: 'IMAGE', type: 'image' },
      { id: 'VIDEO', url: 'VIDEO', type: 'video', videoStatus: 3 },
    ];
    expect(onSuccess.mock.calls).toEqual([[{ gallery }], [{ gallery }]]);
    expect(get).toHaveBeenCalledTimes(1);
    expect(JSON.stringify(await medias.get())).not.toContain('secret');
  });

  it('is shown also when the service does not tell whose it is', async () => {
    answer('IMAGE');
    get.mockImplementationOnce(() => Promise.reject(new Error('refused')));
    const onSuccess = jest.fn();
    await makeStore().store.dispatch(getGallery({ token: 'secret', withUserInfo: true, onSuccess }));
    expect(get.mock.calls.map(([path]) => path)).toEqual(['/me', '/me/media']);
    expect(onSuccess).toHaveBeenCalledWith({ gallery: [expect.objectContaining({ id: 'IMAGE' })], user: [] });
  });

  it.each<[string, () => void]>([
    ['is empty', () => answer()],
    ['can not be had', () => get.mockRejectedValue(new Error('expired'))],
  ])('takes its post out of the feeds when it %s', async (_what, prepare) => {
    prepare();
    const { store } = makeAnsweringStore({ auth: { user: { id: 'me' } }, newsFeed: { data: ['p', 'q'] } });
    await store.dispatch(getGallery({ token: 'secret', postId: 'p' }));
    expect(store.getState().newsFeed.data).toEqual(['q']);
    expect(await medias.get()).toBeNull();
  });
});
