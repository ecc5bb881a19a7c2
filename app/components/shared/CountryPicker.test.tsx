import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps, ReactElement } from 'react';
import { Provider } from 'react-redux';

import { getCountryByCode } from '@/core/countries/countries';
import { i18n } from '@/i18n/i18n';
import { makeStore } from '@/store/makeStore';

import { CountryPicker } from './CountryPicker';

const ISRAEL = 376;
const expertPage = { roles: ['expert'] };

const picker = (props: Partial<ComponentProps<typeof CountryPicker>>): ReactElement => {
  const store = makeStore();
  const journey = { originCountry: { name: 'Atlantis' } };
  store.dispatch({ type: 'AUTH/SET_USER', payload: { id: 'me', userType: 0, journey } });
  return (
    <Provider store={store}>
      <CountryPicker onChange={() => {}} {...props} />
    </Provider>
  );
};

it('follows the owner, whose list switches it on from outside', () => {
  const { rerender } = render(picker({ contextCountryCode: [] }));
  expect(screen.getByRole('switch')).not.toBeChecked();
  expect(screen.queryByText('Israel')).toBeNull();
  rerender(picker({ contextCountryCode: [ISRAEL] }));
  expect(screen.getByRole('switch')).toBeChecked();
  expect(screen.getByText('Israel')).toBeVisible();
});

it('falls back on the member’s origin for a code of no country', () => {
  render(picker({ contextCountryCode: [1] }));
  expect(screen.getByText('Atlantis')).toBeVisible();
});

it('passes the country that the search gives back on by its code, to those who may change it', () => {
  const change = i18n.t('post_editor.context_slider.change');
  const changeCountryCode = jest.fn();
  const props: Partial<ComponentProps<typeof CountryPicker>> = {
    contextCountryCode: [ISRAEL],
    changeCountryCode,
    onPressChangeCountry: ({ onSelectResult }) => onSelectResult({ country: getCountryByCode(276)! }),
  };
  const { rerender } = render(picker(props));
  expect(screen.queryByText(change)).toBeNull();
  rerender(picker({ ...props, publishAs: expertPage }));
  act(() => fireEvent.press(screen.getByText(change)));
  expect(changeCountryCode).toHaveBeenCalledWith(276);
});
