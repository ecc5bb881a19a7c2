import { render, screen, userEvent } from '@testing-library/react-native';

import type { Coordinates } from '@/core/records/common';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';
import { makeStore } from '@/store/makeStore';

import { LocationInput } from './LocationInput';
import { withStore } from '../../../../test/withStore';

const destinationLocation: Coordinates = [34.78, 32.08];

it('opens the address search around the city of the member’s community', async () => {
  const store = makeStore();
  const community = { id: 'c', name: 'Tel Aviv', destinationCountryCode: 'il', destinationLocation };
  store.dispatch({ type: 'AUTH/SET_USER', payload: { id: 'me', community } });
  store.dispatch({ type: 'INIT_SEARCH_ADDRESS', payload: { isNeighborhoods: true, prefix: 'Berlin' } });
  const steps: string[] = [];
  jest.spyOn(keyboard, 'dismiss').mockImplementation(() => void steps.push('dismiss'));
  const navigate = jest.spyOn(navigationService, 'navigate').mockImplementation(() => void steps.push('navigate'));
  const onAddressChosen = jest.fn();

  render(
    <LocationInput
      placeholder="Where?"
      testId="address"
      onPress={() => steps.push('onPress')}
      onAddressChosen={onAddressChosen}
    />,
    withStore(store),
  );
  await userEvent.press(screen.getByTestId('locationInput'));

  expect(steps).toEqual(['dismiss', 'onPress', 'navigate']);
  expect(navigate).toHaveBeenCalledWith('SearchAddress', { onAddressChosen, testId: 'address' });
  expect(store.getState().searchAddress).toMatchObject({
    country: 'il',
    coordinates: destinationLocation,
    types: 'geocode|establishment',
    isNeighborhoods: false,
    prefix: '',
  });
});
