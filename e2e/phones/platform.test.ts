import { mediaPickerErrors } from '@/platform/mediaPicker/types';

import { startPhone, type Phone, type PhoneSystem } from '../../dev/phone/startPhone';

let phone: Phone;
afterEach(() => {
  phone.switchOff();
  expect(phone.complaints).toEqual([]);
});

/** A phone without an app on it. */
async function start(system: PhoneSystem, settings: Partial<Parameters<typeof startPhone>[0]> = {}) {
  phone = await startPhone({ system, isBare: true, backendUrl: 'http://localhost:1', ...settings });
  return phone.getPlatform();
}

const getCalls = (name: string) => phone.asked.filter(([called]) => called === name).map(([, ...args]) => args);

const [precise, approximate] = ['FINE', 'COARSE'].map(kind => `android.permission.ACCESS_${kind}_LOCATION`) as [
  string,
  string,
];

it.each(['android', 'ios'] as const)('keeps texts on %s, which a locked phone can read', async system => {
  await (await start(system)).deviceStore.set('user', '{"id":"maya"}');
  expect(getCalls('ExpoSecureStore.setValueWithKeyAsync')[0]?.[2]).toMatchObject({ keychainAccessible: 0 });

  const { texts, secrets } = phone.state;
  expect([...texts.values()].join()).not.toContain('maya');
  phone.switchOff();
  expect(await (await start(system, { texts, secrets })).deviceStore.get('user')).toBe('{"id":"maya"}');
});

it.each([
  ['android', {}, 'granted'],
  ['android', { [precise]: 'blocked', [approximate]: 'granted' }, 'granted'],
  ['android', { [precise]: 'blocked', [approximate]: 'blocked' }, 'blocked'],
  ['ios', { 'ios.permission.LOCATION_WHEN_IN_USE': 'denied' }, 'denied'],
] as const)('on %s with %j, the place may be used: %s', async (system, permissions, expected) => {
  const { permissions: asked } = await start(system, { permissions });
  expect(await asked.request('location')).toBe(expected);
});

it('sends nobody to the settings who has just refused an iPhone', async () => {
  const { permissions } = await start('ios', { permission: 'denied' });
  phone.state.answers.RNPermissions = { request: async () => 'blocked' };
  expect(await permissions.request('location')).toBe('denied');
});

it('finds an iPhone whose member has never been asked', async () => {
  const { deviceLocation } = await start('ios');
  expect(await deviceLocation.getPosition({ timeout: 1000 })).toEqual([13.4, 52.5]);
});

it.each(['android', 'ios'] as const)('takes small photos on %s, and says that the app may not', async system => {
  const { mediaPicker } = await start(system);
  const { answers } = phone.state;
  const photo = { path: 'file:///tea.jpg', mime: 'image/jpeg' };
  let take = (_photo: object) => {};
  answers.RNCImageCropPicker = { openCamera: () => new Promise(resolve => (take = resolve)) };
  const request = { kind: 'photo', width: 300, height: 400, maxWidth: 2048, quality: 0.8 } as const;
  const taken = mediaPicker.openCamera(request);
  await phone.waitUntil(() => mediaPicker.isOpen());
  take({ ...photo, size: 5 });
  expect(await taken).toEqual(photo);
  expect(mediaPicker.isOpen()).toBe(false);
  expect(getCalls('RNCImageCropPicker.openCamera')).toEqual([
    [expect.objectContaining({ compressImageMaxWidth: 2048, compressImageQuality: 0.8 })],
  ]);

  const refusal = Object.assign(new Error('No'), { code: 'E_NO_CAMERA_PERMISSION' });
  answers.RNCImageCropPicker = { openCamera: () => Promise.reject(refusal) };
  await expect(mediaPicker.openCamera(request)).rejects.toMatchObject({ code: mediaPickerErrors.NO_CAMERA });
});

it('deletes what Android’s picker copies: at once what nobody sees, then the rest of earlier days, then all', async () => {
  const { mediaPicker } = await start('android');
  const { files } = phone.state;
  const outside = 'file:///sdcard/Android/data/org.example.vardum';
  const own = 'file:///data/user/0/org.example.vardum/cache';
  const [copy, old, cut, other] = [
    `${outside}/cache/temp/1.jpg`,
    `${outside}/files/Pictures/1.jpg`,
    `${own}/react-native-image-crop-picker/2.jpg`,
    `${own}/other.jpg`,
  ];
  for (const uri of [copy, cut, other]) files.set(uri, Buffer.from('tea'));
  files.set(old, Object.assign(Buffer.from('tea'), { lastModified: Date.now() - 2000 }));
  await mediaPicker.clean(1000);
  expect([...files.keys()]).toEqual([cut, other]);
  await mediaPicker.clean();
  expect([...files.keys()]).toEqual([other]);
});

it.each([
  ['android', 'granted', ['full', undefined]],
  ['ios', 'granted', ['full', 'enabled']],
  ['ios', 'blocked', ['limited', 'limited']],
] as const)('signs in to the social network on %s with tracking %s', async (system, permission, expected) => {
  const { socialNetwork } = await start(system, { permission });
  let tracking: unknown;
  Object.assign(phone.state.answers, {
    FBLoginManager: {
      async logInWithPermissions(_permissions: string[], chosen?: string) {
        tracking = chosen;
        return { isCancelled: false };
      },
    },
    FBAccessToken: {
      getCurrentAccessToken: (answer: (token: object | null) => void) =>
        answer(tracking === 'limited' ? null : { accessToken: 'full' }),
    },
    FBAuthenticationToken: {
      getAuthenticationToken: (answer: (token: object) => void) => answer({ authenticationToken: 'limited' }),
    },
  });
  expect(await socialNetwork.logIn(['email'])).toEqual({ isCancelled: false });
  expect([await socialNetwork.getAccessToken(), tracking]).toEqual(expected);
});

it.each(['android', 'ios'] as const)('hears of pushes on %s, also of the one that started it', async system => {
  const { push } = await start(system, { push: { l: 'vardum://Chat' } });
  push.init({ appId: 'APP', projectNumber: '1' });
  push.setTags({ gender: 'f', age: undefined });
  const opened: unknown[] = [];
  push.onOpened(event => opened.push(event.l));
  phone.raise('pushOpened', { l: 'vardum://Groups' });
  expect(opened).toEqual(['vardum://Chat', 'vardum://Groups']);
  expect(getCalls('Pushwoosh.setTags')[0]?.[0]).toEqual({ gender: 'f' });
  expect(await push.register()).toBe('push-token');
});

it.each(['android', 'ios'] as const)('asks in the dialogs of %s', async system => {
  const { dialogs } = await start(system);
  const left: string[] = [];
  dialogs.alert('Leave the group?', 'You can join again.', [
    { text: 'Stay', style: 'cancel' },
    { text: 'Leave', style: 'destructive', onPress: () => left.push('left') },
  ]);
  await phone.press('Leave');
  expect(left).toEqual(['left']);
  if (system === 'android') {
    expect(await dialogs.pickDate({})).toMatchObject({ year: new Date().getFullYear() });
  }
});

it('gives the other apps of an iPhone an address once, and no empty text', async () => {
  const { sharing } = await start('ios');
  const url = 'https://cafe.example';
  for (const message of ['', url, 'Coffee?']) await sharing.share({ title: '', message, url });
  const shared = getCalls('ActionSheetManager.showShareActionSheetWithOptions').map(([content]) => content);
  expect(shared).toMatchObject([
    { url, message: undefined },
    { url, message: undefined },
    { url, message: 'Coffee?' },
  ]);
});

it('plays its sounds beside the music, on a phone that is not silenced', async () => {
  const { sound } = await start('android');
  sound.play({ uri: 'file:///thanks.mp3' });
  await phone.rest();
  expect(getCalls('ExpoAudio.setAudioModeAsync')).toEqual([
    [expect.objectContaining({ interruptionMode: 'mixWithOthers', playsInSilentMode: false })],
  ]);
});

it('starts new code when the member comes back to nothing unfinished', async () => {
  const ExpoUpdates = {
    isEnabled: true,
    setExtraParamAsync: async () => {},
    fetchUpdateAsync: async () => ({ isNew: true, manifest: {} }),
    reload: async () => {},
  };
  const { updates } = await start('android', { answers: { ExpoUpdates } });
  let isBusy = true;
  await updates.sync({ deploymentKey: 'key', minimumBackgroundSeconds: 0, isBusy: () => isBusy });
  const comeBack = () =>
    ['background', 'active'].forEach(state => phone.raise('appStateDidChange', { app_state: state }));
  comeBack();
  expect(getCalls('ExpoUpdates.reload')).toHaveLength(0);
  isBusy = false;
  comeBack();
  expect(getCalls('ExpoUpdates.reload')).toHaveLength(1);
});

it.each([
  ['android', { initialCamera: expect.objectContaining({ zoom: expect.closeTo(11.4, 0) }) }],
  ['ios', { initialRegion: expect.objectContaining({ latitude: 52.5 }) }],
] as const)('starts a map on %s that holds still', async (system, place) => {
  await start(system);
  phone.draw('map', { holdsStill: true });
  await phone.rest();
  const map = phone.screen.getViews().find(([{ name }]) => /Map/.test(name))?.[0];
  expect(map?.props).toMatchObject({ ...place, scrollEnabled: false, zoomEnabled: false });
});

it('tells a press on the map from one on a marker, which it draws once', async () => {
  await start('android');
  const presses: string[] = [];
  phone.draw('map', { onPress: () => presses.push('map') });
  await phone.waitFor('marker');
  await phone.rest();
  expect(phone.find('marker').props).toMatchObject({ tracksViewChanges: false });
  const map = phone.screen.closest(phone.find('marker'), ({ name }) => name.includes('MapView'));
  if (map) ['marker-press', 'press'].forEach(action => phone.screen.send(map, 'topPress', { action }));
  expect(presses).toEqual(['map']);
});

it.each(['android', 'ios'] as const)('hears a page of our own on %s, and lets it lead nowhere', async system => {
  await start(system);
  const heard: string[] = [];
  phone.draw('webPage', { html: '<p>Tea</p>', onMessage: text => heard.push(text) });
  await phone.waitFor('webPage');
  const page = phone.find('webPage');
  phone.screen.send(page, 'topMessage', { data: 'Tea' });
  expect(heard).toEqual(['Tea']);
  phone.screen.send(page, 'topShouldStartLoadWithRequest', { url: 'https://elsewhere.example', lockIdentifier: 7 });
  expect(getCalls('RNCWebViewModule.shouldStartLoadWithLockIdentifier')).toEqual([[false, 7]]);
});

it.each([
  ['android', false],
  ['ios', true],
] as const)(
  'tells no page on %s where the member is, and one that is private (%s) nothing of earlier visits',
  async (system, isPrivate) => {
    await start(system);
    phone.draw('foreignPage', { uri: 'https://photos.example/sign-in', isPrivate });
    await phone.waitFor('webPage');
    expect(phone.find('webPage').props).toMatchObject({ geolocationEnabled: false, incognito: isPrivate });
  },
);

it.each(['android', 'ios'] as const)(
  'says on %s that a page has come once it has, and not when it never does',
  async system => {
    await start(system);
    const told: string[] = [];
    const onState = ({ url, loading }: { url: string; loading: boolean }) =>
      void told.push(`${url.slice('https://'.length)} ${loading ? 'loads' : 'is there'}`);
    phone.draw('foreignPage', { uri: 'https://cafe.example', onState });
    await phone.waitFor('webPage');
    await phone.rest();
    expect(told.at(-1)).toBe('cafe.example is there');

    // A page sends the member elsewhere, and stays on the screen because nothing comes from there.
    const page = phone.find('webPage');
    const event = system === 'ios' ? 'topLoadingStart' : 'topLoadingFinish';
    phone.screen.send(page, event, { url: 'https://bank.example', title: 'Café', loading: false });
    expect(told.at(-1)).toBe('bank.example loads');
  },
);

it('signs in with the account of an iPhone, which tells the name', async () => {
  const { appleSignIn } = await start('ios');
  const credential = { user: 'maya', authorizationCode: 'code', identityToken: 'token' };
  phone.state.answers.ExpoAppleAuthentication = {
    requestAsync: async () => ({ ...credential, fullName: { givenName: 'Maya', familyName: null } }),
  };
  const expected = { userId: 'maya', identityToken: 'token', givenName: 'Maya', familyName: null };
  expect(await appleSignIn.logIn()).toEqual(expected);
});
