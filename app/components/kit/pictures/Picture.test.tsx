import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text, type ImageSourcePropType } from 'react-native';

import { Logger } from '@/telemetry/log/Logger';

import { Picture } from './Picture';

jest.mock('@/core/device', () => ({ isAndroid: true, isIOS: false, hasNotch: () => false }));

let debug: jest.SpyInstance;
beforeEach(() => {
  debug = jest.spyOn(Logger, 'debug').mockImplementation(() => {});
});

function shownSource(source?: ImageSourcePropType) {
  render(<Picture source={source} testID="picture" />);
  return screen.queryByTestId('picture')?.props.source;
}

it.each([
  [' https://images.example/a.png\n', 'https://images.example/a.png'],
  ['//images.example/a.png', 'http://images.example/a.png'],
  ['file:///data/a.jpg', 'file:///data/a.jpg'],
  ['/Users/dana/a.jpg', '/Users/dana/a.jpg'],
  ['https://i.example/image/upload/w_300/a.gif', 'https://i.example/image/upload/f_jpg,w_300/a.gif'],
  ['https://i.example/image/upload/w_300/a.GIF', 'https://i.example/image/upload/w_300/a.GIF'],
  ['https://i.example/a.gif', 'https://i.example/a.gif'],
])('shows %j from %s', (uri, shown) => {
  expect(shownSource({ uri })).toEqual([{ uri: shown }]);
  expect(debug).not.toHaveBeenCalled();
});

it.each([undefined, { uri: '' }, { uri: '  ' }])('draws nothing for %j, without a word', source => {
  expect(shownSource(source)).toBeUndefined();
  expect(debug).not.toHaveBeenCalled();
});

it('refuses an address that no picture has, and reports it', () => {
  const source = { uri: 'content://media/1' };
  expect(shownSource(source)).toBeUndefined();
  expect(debug).toHaveBeenCalledWith({ message: 'Not showing image', uri: source.uri, source });
});

it('draws its content over the picture, in the same frame', () => {
  render(
    <Picture source={{ uri: 'https://i.example/a.png' }} style={{ height: 90 }} testID="picture">
      <Text>3 more</Text>
    </Picture>,
  );
  expect(screen.getByText('3 more')).toBeTruthy();
  expect(StyleSheet.flatten(screen.root.props.style)).toMatchObject({ width: 50, height: 90 });
  expect(StyleSheet.flatten(screen.getByTestId('picture').props.style)).toMatchObject({ position: 'absolute' });
});

it('lets touches through by a view, since a picture on Android would take them', () => {
  const style = StyleSheet.create({ fade: { height: 30, pointerEvents: 'none' } });
  render(<Picture source={{ uri: 'https://i.example/a.png' }} style={style.fade} testID="picture" />);
  expect(screen.root.type).toBe('View');
  expect(StyleSheet.flatten(screen.root.props.style)).toMatchObject({ pointerEvents: 'none' });
});
