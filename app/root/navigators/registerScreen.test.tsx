import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { screenOf } from '@/shell/navigation/featureScreens';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { makeStore } from '@/store/makeStore';

import { registerScreens } from './registerScreen';
import { withStore } from '../../../test/withStore';

const Gallery = ({ route }: ScreenProps<'MediaGalleryModal'>) => <Text>{JSON.stringify(route.params)}</Text>;
const load = jest.fn(async () => Gallery);
const { Opened } = registerScreens({ Opened: screenOf('MediaGalleryModal', { load, records: { medias: true } }) });

async function open(initialParams?: object) {
  const Stack = createStackNavigator({ screens: { Opened: { ...Opened, initialParams } } }).getComponent();
  render(
    <NavigationContainer>
      <Stack />
    </NavigationContainer>,
    withStore(makeStore()),
  );
  await act(async () => {});
}

it('shows a failure when the code of a screen does not arrive, and loads anew next time', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  load.mockRejectedValueOnce(new Error('offline'));
  await open();
  expect(screen.queryByText('{}')).toBeNull();

  screen.unmount();
  await open();
  expect(screen.getByText('{}')).toBeTruthy();
});

it('takes no text, which is all that links carry, for a list', async () => {
  await open({ medias: 'https://evil.example', initialSlide: 1 });
  expect(screen.getByText('{"initialSlide":1}')).toBeTruthy();
});
