import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { userTypes, type UserType } from '@/core/vocabulary/members';
import { makeStore } from '@/store/makeStore';
import { searchClient } from '@/store/requests/searchClient';

import { HtmlText } from './HtmlText';
import { withStore } from '../../../../test/withStore';

const store = makeStore();
const { wrapper } = withStore(store);

const signIn = (userType: UserType, defaultLanguage: string) =>
  store.dispatch({
    type: 'AUTH/SET_USER',
    payload: {
      id: 'me',
      name: 'Noa',
      userType,
      settings: { language: 'en' },
      community: { id: 'c1', name: 'Berlin', defaultLanguage },
    },
  });

const answer = (translatedText?: string) => ({
  status: 200,
  data: { data: { translations: translatedText === undefined ? [] : [{ translatedText }] } },
});

const press = async (label: string) => act(async () => fireEvent.press(screen.getByText(label)));

let ask: jest.SpyInstance;
beforeEach(() => {
  ask = jest.spyOn(searchClient, 'post');
  signIn(userTypes.ADMIN, 'he');
});
afterEach(() => jest.restoreAllMocks());

it.each<[string, UserType, string]>([
  ['members', userTypes.USER, 'he'],
  ['who reads the language', userTypes.ADMIN, 'en'],
])('is not for %s', (_who, userType, language) => {
  signIn(userType, language);
  render(<HtmlText value="שלום" />, { wrapper });
  expect(screen.queryByText('SEE TRANSLATION')).toBeNull();
});

it('translates once, then turns the text back and forth', async () => {
  ask.mockResolvedValue(answer('Hello\n5 < 6'));
  render(<HtmlText value="שלום" showFullText />, { wrapper });
  await press('SEE TRANSLATION');
  expect(screen.getByText('Hello\n5 < 6')).toBeTruthy();
  await press('SEE ORIGINAL');
  expect(screen.getByText('שלום')).toBeTruthy();
  await press('SEE TRANSLATION');
  expect(screen.getByText('Hello\n5 < 6')).toBeTruthy();
  expect(ask).toHaveBeenCalledTimes(1);
});

it('asks for as much as the service takes, without half a character', async () => {
  ask.mockResolvedValue(answer());
  render(<HtmlText value={`${'x'.repeat(4998)}😀`} />, { wrapper });
  await press('SEE TRANSLATION');
  expect(ask.mock.calls[0][2].params.q).toBe('x'.repeat(4998));
  expect(screen.getByText('NO TRANSLATION FOR YOU')).toBeTruthy();
});

it('drops a translation that comes when another text is shown', async () => {
  let arrive = (_translation: object) => {};
  ask.mockReturnValue(new Promise(resolve => (arrive = resolve)));
  render(<HtmlText value="שלום" />, { wrapper });
  await press('SEE TRANSLATION');
  await press('LOADING...');
  screen.rerender(<HtmlText value="תודה" />);
  await act(async () => arrive(answer('Hello')));
  expect(ask).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Hello')).toBeNull();
  expect(screen.getByText('SEE TRANSLATION')).toBeTruthy();
});
