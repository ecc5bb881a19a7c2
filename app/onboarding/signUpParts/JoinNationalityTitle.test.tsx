import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { i18n } from '@/i18n/i18n';

import { JoinNationalityTitle } from './JoinNationalityTitle';

afterEach(() => i18n.setLocale('en'));

type Props = ComponentProps<typeof JoinNationalityTitle>;

const renderTitle = (props: Partial<Props> = {}) =>
  render(
    <JoinNationalityTitle
      nationality={{ totals: { usersByOrigin: { 380: 12480 } } }}
      originCountry={{ countryCode: 380, name: 'Italy' }}
      destinationCountry={{ countryCode: 276, name: 'Germany' }}
      translationKey="sign_up_methods_screen"
      textStyle={{ fontSize: 32 }}
      smallTextStyle={{ fontSize: 24 }}
      {...props}
    />,
  );

it.each<[string, Props['nationality'], string]>([
  ['its members', undefined, 'Join 12,480 Italians in Germany'],
  ['more than it has while it is young', { totals: { usersByOrigin: { 380: 7 } } }, 'Join 1,236 Italians in Germany'],
  ['no number when nobody knows it', { totals: {} }, 'Join Italians in Germany'],
  ['no number for a placeholder', { isDummy: true }, 'Join Italians in Germany'],
])('counts %s', (_case, nationality, title) => {
  renderTitle(nationality ? { nationality } : {});
  expect(screen.getByText(title)).toBeTruthy();
});

it('speaks the language of the interface', async () => {
  await i18n.setLocale('fr');
  renderTitle();
  expect(screen.getByText('Rejoins-les\u00A0: 12,480 Italiens en Allemagne')).toBeTruthy();
});

it.each([
  [70, 32],
  [71, 24],
])('draws a title of %i characters in size %i', (length, fontSize) => {
  const name = 'x'.repeat(length - 'Join %0%  in Germany'.length);
  renderTitle({ originCountry: { name } });
  expect(StyleSheet.flatten(screen.getByText(`${name} in Germany`).props.style)).toMatchObject({ fontSize });
});
