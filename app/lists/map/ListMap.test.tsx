import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { LocationCache } from '@/shell/session/LocationCache';

import { ListMap, type LocatedItem } from './ListMap';

jest.mock('@/platform/map/map', () => ({ DeviceMap: 'DeviceMap', MapMarker: 'MapMarker' }));
jest.mock('./ListMapSlides', () => ({ ListMapSlides: () => null, SLIDE_HEIGHT: 0, SLIDE_MARGIN: 0 }));

it("looks for the member's position only while the map is open", async () => {
  jest.spyOn(LocationCache, 'isLocationAvailable').mockResolvedValue(true);
  const items: LocatedItem[] = [{ id: 'a', location: { coordinates: [13.4, 52.5] } }];
  const draw = (props: Partial<ComponentProps<typeof ListMap>>) => (
    <ListMap items={items} itemsWithLocation={items} isExpanded={false} onExpandMap={() => {}} {...props} />
  );
  const isLooking = () => screen.getByTestId('listMap').props.showsPosition;

  const { rerender } = render(draw({}));
  await act(async () => fireEvent(screen.getByTestId('listMap'), 'press'));
  rerender(draw({ isExpanded: true }));
  expect(isLooking()).toBe(true);
  rerender(draw({}));
  expect(isLooking()).toBe(false);
});
