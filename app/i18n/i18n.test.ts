import { updateRelativeTimeTexts } from '@/core/dates/relativeTime';
import { getDeviceLocales } from '@/core/device';
import { misc, user } from '@/core/storage/storedItems';

import { i18n } from './i18n';
import { getOwnerName } from './ownerName';

jest.mock('@/core/device', () => ({ getDeviceLocales: jest.fn(() => ['en-US']) }));
jest.mock('@/core/dates/relativeTime', () => ({ updateRelativeTimeTexts: jest.fn() }));
jest.mock('@/core/storage/storedItems', () => ({
  misc: { get: jest.fn(async () => null), update: jest.fn(async () => {}) },
  user: { get: jest.fn(async () => null), updateSettings: jest.fn(async () => {}) },
}));
jest.mock('@/telemetry/log/Logger', () => ({ Logger: { error: jest.fn() } }));
jest.mock('./catalogs/ml', () => {
  throw new Error('offline');
});

const arrivals = () => new Promise(resolve => setImmediate(resolve));

const start = async (deviceLocales: string[], stored: { device?: string; member?: string } = {}) => {
  jest.mocked(getDeviceLocales).mockReturnValue(deviceLocales);
  jest.mocked(misc.get).mockResolvedValue({ language: stored.device });
  jest.mocked(user.get).mockResolvedValue({ id: '7', name: 'Maya', settings: { language: stored.member } });
  i18n.init();
  await i18n.whenStarted();
};

beforeEach(async () => {
  jest.clearAllMocks();
  await i18n.setLocale('en');
});

describe('the language', () => {
  test.each([
    { device: ['he-IL'], locale: 'he' },
    { device: ['it-IT', 'fr-CA'], locale: 'fr' },
    { device: ['pt_BR'], locale: 'pt' },
    { device: ['zh-Hans-CN'], locale: 'zh' },
    { device: ['it-IT'], locale: 'en' },
    { device: ['en-US'], stored: { device: 'fr' }, locale: 'fr' },
    { device: ['en-US'], stored: { device: 'fr', member: 'he' }, locale: 'he' },
    { device: ['fr-FR'], stored: { member: 'it' }, locale: 'it' },
  ])('$locale on a device that prefers $device, after the choices $stored', async ({ device, stored, locale }) => {
    await start(device, stored);

    expect(i18n.getLocale()).toBe(locale);
  });

  test('a choice made while the stored one is read stays', async () => {
    const started = start(['en-US'], { member: 'he' });
    i18n.changeUserLocalization({ locale: 'ko' });
    await started;
    await arrivals();

    expect(i18n.getLocale()).toBe('ko');
  });

  test('a choice is kept on the device, another value is ignored', async () => {
    i18n.changeLocalization({ locale: 'es-mx' });
    i18n.changeLocalization({ locale: 'it' });
    await arrivals();
    expect(jest.mocked(misc.update).mock.calls).toEqual([[{ language: 'es-mx' }]]);
    expect(i18n.getLocale()).toBe('es-mx');

    i18n.changeUserLocalization({ locale: 'fr' });
    i18n.changeUserLocalization({ locale: null });
    await arrivals();
    expect(jest.mocked(user.updateSettings).mock.calls).toEqual([[{ language: 'fr' }]]);
    expect(i18n.getLocale()).toBe('fr');
  });

  test('a device that can neither read nor write still speaks', async () => {
    jest.mocked(misc.get).mockRejectedValueOnce(new Error('locked'));
    jest.mocked(misc.update).mockRejectedValueOnce(new Error('full'));
    i18n.init();
    i18n.changeLocalization({ locale: 'fr' });
    await arrivals();

    expect(i18n.getLocale()).toBe('fr');
  });

  test('the old one stays until the new one has come, and when it does not come', async () => {
    const changed = jest.fn();
    const unsubscribe = i18n.subscribe(changed);

    i18n.changeLocalization({ locale: 'de' });
    expect(i18n.getLocale()).toBe('en');
    i18n.changeLocalization({ locale: 'th' });
    await arrivals();
    expect(i18n.getLocale()).toBe('th');
    expect(changed).toHaveBeenCalledTimes(1);

    await i18n.setLocale('ml');
    expect(i18n.getLocale()).toBe('th');
    unsubscribe();
  });

  test('relative times follow it', async () => {
    await i18n.setLocale('fr');

    expect(updateRelativeTimeTexts).toHaveBeenLastCalledWith(expect.objectContaining({ past: expect.any(String) }));
  });
});

describe('a text', () => {
  test.each([
    ['common.buttons.close', undefined, 'Close'],
    ['image_picker.options.delete', undefined, 'Delete'],
    ['list.view.action_sheet.share_list', undefined, 'Share List'],
    ['image_picker.options.delete', { defaultValue: '' }, ''],
    ['postTypes.job.none', { defaults: [{ scope: 'postTypes.guide' }], defaultValue: 'x' }, 'Guide'],
    ['postTypes.job.none', { defaults: [{ scope: 'postTypes.neither' }], defaultValue: 'x' }, 'x'],
    ['profile.gender.1', undefined, 'Female'],
    ['common.buttons.close.0', { defaultValue: 'x' }, 'x'],
    ['shared.tags.inTheU.S.', undefined, 'In the U.S.'],
    ['shared.tags.constructor', { defaultValue: 'Constructor' }, 'Constructor'],
    ['shared.tags.__proto__', { defaultValue: 'Proto' }, 'Proto'],
    ['chat.typing', { name: '$& {{count}} <b>', count: 5 }, '$& {{count}} <b> is typing'],
    ['chat.typing', { name: undefined }, ' is typing'],
    ['chat.typing', { name: 'Dana\u202E' }, '\u2068Dana\u202E\u2069 is typing'],
    ['chat.typing', { name: '\u2068דנה\u2069' }, '\u2068דנה\u2069 is typing'],
    ['posts.header.days', { count: 3, days: 3 }, '3d ago'],
    ['events.view.invitees_info.going', { yes: 1200000 }, '1,200,000 Going · '],
    ['events.view.invitees_info.going', { yes: 0 }, '0 Going · '],
  ])('%s with %j reads "%s"', (key, options, text) => {
    expect(i18n.t(key, options)).toBe(text);
  });

  test('is English where the language lacks it, leaf by leaf', async () => {
    await i18n.setLocale('ko');

    expect(i18n.t('shared.tags.family')).not.toBe('Family & Kids');
    expect(i18n.t('shared.tags.imageConsultant')).toBe('Image Consultant');
    expect(i18n.t('shared.tags.family', { locale: 'en' })).toBe('Family & Kids');
  });

  test.each([
    [1, undefined, '1 follower'],
    ['1', undefined, '1 follower'],
    [0, undefined, '0 followers'],
    ['', undefined, '0 followers'],
    ['1,234', undefined, '1,234 followers'],
    [1234, { count: '1,234' }, '1,234 followers'],
    [1845, {}, '1,845 followers'],
    [0, { count: '' }, '0 followers'],
  ])('for the count %j with %j reads "%s"', (count, options, text) => {
    expect(i18n.p(count, 'groups.view.topic_label', options)).toBe(text);
  });

  test.each([
    ['ko', 'shared.natives_name.french', [1, 2], ['프랑스인', '프랑스인']],
    ['fr', 'groups.view.topic_label', [0, 1], ['0 abonnés', '1 abonné']],
    ['pl', 'review.rating', [1, 3, 5, 21], ['1 gwiazdka', '3 gwiazdki', '5 gwiazdek', '21 gwiazdek']],
    ['ru', 'review.rating', [1, 3, 5, 21], ['1 звезда', '3 звезды', '5 звёзд', '21 звезда']],
    // No number at all for the only one, but for the 21
    ['ru', 'communication_center.notifications.activities', [1, 21], ['<b></b>', '<b></b> и <b>ещё 21</b>']],
  ])('takes in %s the forms of %s that the counts %j need', async (locale, key, counts, texts) => {
    await i18n.setLocale(locale);

    expect(counts.map(count => i18n.p(count, key))).toEqual(texts);
  });
});

test('only Hebrew turns the interface round, but each text has its own direction', async () => {
  await i18n.setLocale('he');
  expect([i18n.isRtl(), i18n.isRtl(''), i18n.isRtl('Hello')]).toEqual([true, false, false]);

  await i18n.setLocale('ar');
  expect([i18n.isRtl(), i18n.isRtl('مرحبا')]).toEqual([false, true]);
});

test.each([
  ['fr', 'France', 'En'],
  ['fr', 'Mexique', 'Au'],
  ['fr', 'Canada', 'Au'],
  ['fr', 'Israel', 'En'],
  ['fr', 'Corée du Sud', 'En'],
  ['fr', 'Équateur', 'En'],
  ['fr', 'Royaume-Uni', 'Au'],
  ['fr', 'Laos', 'Au'],
  ['fr', 'Saint-Marin', 'À'],
  ['fr', 'United States', 'Aux'],
  ['fr-ca', 'Israel', 'En'],
  ['he', 'Israel', ''],
  ['en', 'Israeli', 'an'],
  ['en', 'European', 'a'],
  ['en', '', undefined],
])('in %s the word before "%s" is %j', async (locale, linkTo, word) => {
  await i18n.setLocale(locale);

  expect(i18n.getLinkWordPlaceholder({ linkTo })).toBe(word);
});

test.each([
  ['en', "Maya's"],
  ['ko', 'Maya'],
])('a list of Maya Levi belongs, in %s, to %s', async (locale, owner) => {
  await i18n.setLocale(locale);

  expect(getOwnerName('Maya Levi')).toBe(owner);
});

test('names languages, countries and units', async () => {
  expect([i18n.getLanguageName('he'), i18n.getLanguageName('it')]).toEqual(['עברית', undefined]);
  expect([i18n.getLanguageInitials('es-mx'), i18n.getLanguageInitials('fr-ca')]).toEqual(['ES', 'fr-ca']);
  expect(i18n.languagesDescriptorArray).toHaveLength(17);
  expect(i18n.languagesDescriptorArray[1]).toEqual({
    id: 'he',
    text: 'עברית',
    icon: expect.stringMatching(/il\.png$/),
  });
  expect([i18n.getSystemUnitTranslation('smallArea', true), i18n.getSystemUnitTranslation('distance')]).toEqual([
    'sq ft',
    'km',
  ]);

  await i18n.setLocale('es');
  expect(i18n.getTranslatedCountryName({ countryCode: 724 })).toBe('España');
  await i18n.setLocale('esmx');
  expect(i18n.getTranslatedCountryName({ countryCode: 724 })).toBe('Spain');
});
