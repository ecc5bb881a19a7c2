import { act, renderHook } from '@testing-library/react-native';

import { getCountryByCode } from '@/core/countries/countries';
import { misc } from '@/core/storage/storedItems';
import { i18n } from '@/i18n/i18n';
import { createDependencies } from '@/store/dependencies';
import { makeStore } from '@/store/makeStore';

import type { CountryField } from './linkCampaign';
import { useNationalityChoices, type CountryParams } from './useNationalityChoices';
import { chooseLanguage } from './wizardLanguage';
import { withStore } from '../../../test/withStore';

const codes = { germany: 276, israel: 376, italy: 380, japan: 392, canada: 124, russia: 643, usa: 840 };

type Asked = { params: unknown; answer: (data: object) => void };

/** The hook, with a server that answers when the test wants it to. */
function start(params: CountryParams = {}) {
  const asked: Asked[] = [];
  const matchedNationality = (askedParams: unknown) =>
    new Promise<{ data: object }>(resolve => {
      asked.push({ params: askedParams, answer: data => resolve({ data: { data } }) });
    });
  const store = makeStore({
    dependencies: { ...createDependencies(), apiQueries: { auth: { matchedNationality } } as never },
  });
  const { wrapper } = withStore(store);
  const { result } = renderHook(() => useNationalityChoices(params), { wrapper });

  const readCodes = () => {
    const { originCountry, destinationCountry } = result.current.countries;
    return [originCountry?.countryCode, destinationCountry?.countryCode];
  };
  const choose = (field: CountryField, code: number) =>
    act(async () => {
      const country = getCountryByCode(code);
      if (country) result.current.choose(field, country);
    });
  const answer = (index: number, data: object) => act(async () => asked[index]?.answer(data));
  return { store, result, asked, readCodes, choose, answer };
}

beforeEach(async () => {
  await i18n.setLocale('fr');
  await misc.set({});
});

it('holds no match of other countries, however late an answer comes', async () => {
  const { result, asked, choose, answer } = start({ originCountry: { countryCode: codes.israel } });
  await choose('destinationCountry', codes.germany);
  await choose('destinationCountry', codes.usa);
  await answer(1, { matches: [{ id: 'usa' }, { id: 'usa, too' }] });
  await answer(0, { matches: [{ id: 'germany' }] });
  expect(result.current.match?.matchedNationality).toEqual({ id: 'usa' });
  expect((await misc.get())?.nationalityChoices?.matchedNationality).toEqual({ id: 'usa' });

  await choose('originCountry', codes.japan);
  expect(result.current.match).toBeUndefined();
  expect((await misc.get())?.nationalityChoices?.matchedNationality).toBeUndefined();
  expect(asked.at(-1)?.params).toEqual({ originCode: codes.japan, destinationCode: codes.usa });
});

const group = { id: 'g', name: 'Group' };

it('keeps the group with which the member goes on before an answer has come', async () => {
  const { result, answer } = start({
    originCountry: { countryCode: codes.israel },
    destinationCountry: { countryCode: codes.usa },
  });
  const { way } = result.current;
  act(() => way && result.current.hold({ ...way, matchedNationality: group, matchedNationalities: [group] }));
  await answer(0, { matches: [{ id: 'first' }, group] });
  expect((await misc.get())?.nationalityChoices?.matchedNationality).toEqual(group);
});

it.each([
  ['the only language of a single group', codes.japan, 'ja', { matches: [group] }],
  ['as before to who may choose a group', codes.japan, 'fr', { matches: [group, group] }],
  ['as before to people with several languages', codes.israel, 'fr', { matches: [group] }],
  ['as before to people whose language it lacks', codes.italy, 'fr', { matches: [group] }],
  ['as before to who has no group', codes.japan, 'fr', { suggestions: [group] }],
])('speaks %s', async (_case, origin, locale, found) => {
  const { choose, answer } = start({ destinationCountry: { countryCode: codes.germany } });
  await choose('originCountry', origin);
  await answer(0, found);
  expect(i18n.getLocale()).toBe(locale);
});

it('returns to the language from before when a country is corrected', async () => {
  const { choose, answer } = start({ destinationCountry: { countryCode: codes.germany } });
  const speak = async (request: number, origin: number, locale: string) => {
    await choose('originCountry', origin);
    await answer(request, { matches: [group] });
    expect(i18n.getLocale()).toBe(locale);
  };
  await speak(0, codes.japan, 'ja');
  await speak(1, codes.russia, 'ru');
  await speak(2, codes.italy, 'fr');
});

it('keeps the language of who goes on, or has chosen one', async () => {
  const japanese = { originCountry: { countryCode: codes.japan }, destinationCountry: { countryCode: codes.germany } };
  const resumed = start(japanese);
  await resumed.answer(0, { matches: [group] });
  expect(i18n.getLocale()).toBe('fr');

  await act(async () => chooseLanguage('es'));
  const { choose, answer } = start(japanese);
  await choose('destinationCountry', codes.usa);
  await answer(1, { matches: [group] });
  expect(i18n.getLocale()).toBe('es');
  expect((await misc.get())?.language).toBe('es');
});

it('takes over the countries of a link, but none that the member has chosen', async () => {
  const { store, asked, readCodes, choose } = start({ originCountry: { countryCode: codes.israel } });
  const open = (payload: Record<string, unknown>) =>
    act(async () => void store.dispatch({ type: 'ADD_BRANCH_REFERER_DATA', payload }));
  await open({ campaign: 'Mex USA' });
  expect(readCodes()).toEqual([codes.israel, codes.usa]);
  expect(asked).toHaveLength(1);

  await open({ campaign: 'Latins CA' });
  expect(readCodes()).toEqual([codes.israel, codes.canada]);
  await choose('destinationCountry', codes.japan);
  await open({ campaign: 'Mex USA' });
  expect(readCodes()).toEqual([codes.israel, codes.japan]);
});
