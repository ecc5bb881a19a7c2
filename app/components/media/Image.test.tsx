import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { navigationService } from '@/shell/navigation/navigationService';

import { Image } from './Image';
import type { MediaExtraInfo } from './photoCredits';

const source = { uri: 'https://i.example/a.jpg' };
const credits = { photographerName: 'Dana <3', photographerLink: 'https://unsplash.com/@dana' };

it('names the photographer of a stock photo, and leads to the profile', () => {
  const navigate = jest.spyOn(navigationService, 'navigate').mockImplementation(() => {});
  render(<Image source={source} showCredits extraInfo={{ source: 'unsplash', credits }} creditsMarginBottom={10} />);
  expect(screen.getByText('Photo by Dana <3 on Unsplash')).toBeTruthy();
  fireEvent.press(screen.getByText('Dana <3'));
  const url = 'https://unsplash.com/@dana?utm_source=vardum_dev&utm_medium=referral';
  expect(navigate).toHaveBeenCalledWith('WebView', { url });
  const heights = screen.root
    .findAll(({ type }) => String(type) === 'View')
    .map(({ props }) => StyleSheet.flatten(props.style)?.minHeight);
  expect(heights).toContain(46);
});

it.each<MediaExtraInfo>([{}, { source: 'unsplash' }, { source: 'gallery', credits }])(
  'has no credits for %j',
  extraInfo => {
    render(<Image source={source} showCredits extraInfo={extraInfo} />);
    expect(screen.queryByText(/Photo by/)).toBeNull();
  },
);
