import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { getCountryByCode } from '@/core/countries/countries';
import { i18n } from '@/i18n/i18n';
import { makeStore } from '@/store/makeStore';

import { CountryPicker } from './CountryPicker';
import { withStore } from '../../../test/withStore';

const ISRAEL = 376;
const expertPage = { roles: ['expert'] };

const store = makeStore();
store.dispatch({
  type: 'AUTH/SET_USER',
  payload: { id: 'me', userType: 0, journey: { originCountry: { name: 'Atlantis' } } },
});

const picker = (props: Partial<ComponentProps<typeof CountryPicker>>) => (
  <CountryPicker onChange={() => {}} {...props} />
);

it('follows the owner, whose list switches it on from outside', () => {
  const { rerender } = render(picker({ contextCountryCode: [] }), withStore(store));
  expect(screen.getByRole('switch')).not.toBeChecked();
  expect(screen.queryByText('Israel')).toBeNull();
  rerender(picker({ contextCountryCode: [ISRAEL] }));
  expect(screen.getByRole('switch')).toBeChecked();
  expect(screen.getByText('Israel')).toBeVisible();
});

it('falls back on the member’s origin for a code of no country', () => {
  render(picker({ contextCountryCode: [1] }), withStore(store));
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
  const { rerender } = render(picker(props), withStore(store));
  expect(screen.queryByText(change)).toBeNull();
  rerender(picker({ ...props, publishAs: expertPage }));
  act(() => fireEvent.press(screen.getByText(change)));
  expect(changeCountryCode).toHaveBeenCalledWith(276);
});
