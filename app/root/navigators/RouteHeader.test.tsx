import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';

import { i18n } from '@/i18n/i18n';
import { titled } from '@/shell/navigation/screenHeader';

import { withHeader } from './RouteHeader';

const Stack = createStackNavigator({
  screens: { Board: { screen: () => null, options: withHeader({ header: titled('shared.tags.dinner') }) } },
}).getComponent();

it('the header of an open screen follows the language', async () => {
  render(
    <NavigationContainer>
      <Stack />
    </NavigationContainer>,
  );
  expect(screen.getByText('Dinner')).toBeTruthy();
  await act(() => i18n.setLocale('he'));
  expect(screen.getByText('ארוחת ערב')).toBeTruthy();
  await act(() => i18n.setLocale('en'));
});
