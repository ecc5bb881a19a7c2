import { fireEvent, render, screen } from '@testing-library/react-native';

import { navigationService } from '@/shell/navigation/navigationService';
import { makeStore } from '@/store/makeStore';

import { HtmlTextWithLinks } from './HtmlTextWithLinks';
import { withStore } from '../../../../test/withStore';

const { wrapper } = withStore(makeStore());

const id = '5f1d5f1d5f1d5f1d5f1d5f1d';
const example = { text: `Ask @user:${id}, 5 < 6`, mentions: [{ entityType: 'user', entity: { id, name: 'Dana' } }] };

let openEntity: jest.SpyInstance;
beforeEach(() => {
  openEntity = jest.spyOn(navigationService, 'navigateToEntity').mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

it('opens a mentioned member', () => {
  render(<HtmlTextWithLinks {...example} showFullText />, { wrapper });
  expect(screen.getByText('Ask Dana, 5 < 6')).toBeTruthy();
  fireEvent.press(screen.getByText('Dana'));
  expect(openEntity).toHaveBeenCalledWith({ entityType: 'user', params: { entityId: id } });
});

it('lets no sign in a name turn the words after it', () => {
  const mentions = [{ entityType: 'user', entity: { id, name: 'Dana\u202E' } }];
  render(<HtmlTextWithLinks {...example} mentions={mentions} showFullText />, { wrapper });
  expect(screen.getByText('Ask \u2068Dana\u202E\u2069, 5 < 6')).toBeTruthy();
});

it('names the city of the reader in the name of a list', () => {
  const berliner = { id: 'me', name: 'Me', community: { id: 'c', name: 'c', cityName: 'Berlin' } };
  const store = makeStore();
  store.dispatch({ type: 'AUTH/SET_USER', payload: berliner });
  const mentions = [{ entityType: 'list', entity: { id, name: 'Cafés in {{polygon}}' } }];
  render(<HtmlTextWithLinks text={`See @list:${id}`} mentions={mentions} showFullText />, withStore(store));
  expect(screen.getByText('See Cafés in Berlin')).toBeTruthy();
});

it('leaves links to a caller who wants them, or leaves them plain', () => {
  const onLinkPress = jest.fn();
  render(<HtmlTextWithLinks {...example} showFullText onLinkPress={onLinkPress} />, { wrapper });
  fireEvent.press(screen.getByText('Dana'));
  expect(onLinkPress).toHaveBeenCalledWith(`user:${id}`);
  screen.rerender(<HtmlTextWithLinks {...example} showFullText onLinkPress={false} />);
  fireEvent.press(screen.getByText('Dana'));
  expect(onLinkPress).toHaveBeenCalledTimes(1);
  expect(openEntity).not.toHaveBeenCalled();
});

it.each([undefined, '', '<p></p>'])('draws nothing for %j', text => {
  render(<HtmlTextWithLinks text={text} />, { wrapper });
  expect(screen.toJSON()).toBeNull();
});
