import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Image } from 'expo-image';
import type { ComponentProps } from 'react';

import { vardumColors } from '@/core/tokens';
import { navigationService } from '@/shell/navigation/navigationService';

import { Avatar } from './Avatar';
import { AwesomeIcon, VardumIcon } from '../icons';

type Props = ComponentProps<typeof Avatar>;

const address = (name: string) => `https://pictures.example/${name}.png`;
const pictures = ['a', 'b', 'c', 'd'].map(address);

it.each<[string, Props, string[]]>([
  ['the picture, whatever the name', { thumbnail: address('a'), name: 'Dana' }, pictures.slice(0, 1)],
  ['one of several alone', { thumbnails: pictures.slice(0, 1) }, pictures.slice(0, 1)],
  ['two of several', { thumbnails: pictures.slice(0, 2) }, pictures.slice(0, 2)],
  ['three of more', { thumbnails: pictures }, pictures.slice(0, 3)],
])('shows %s', (_name, props, expected) => {
  render(<Avatar {...props} />);
  expect(screen.UNSAFE_getAllByType(Image).map(image => image.props.source.uri)).toEqual(expected);
  expect(screen.queryByText('D')).toBeNull();
});

it.each<[Props, string | null, string]>([
  [{ name: ' anna  maria lopez ', themeColor: '7d85f4' }, 'AL', '#7d85f4'],
  [{ name: 'Dana', themeColor: '' }, 'D', vardumColors.disabledGrey],
  [{ name: 'Dana', themeColor: '7d85f4', withInitials: false }, null, '#7d85f4'],
])('shows a member without a picture by initials: %j', (props, initials, backgroundColor) => {
  render(<Avatar {...props} />);
  expect(JSON.stringify(screen.toJSON())).toContain(`"backgroundColor":"${backgroundColor}"`);
  if (initials) expect(screen.getByText(initials)).toBeVisible();
  else expect(screen.queryByText(/./)).toBeNull();
});

it.each<[Props, typeof VardumIcon | typeof AwesomeIcon, string]>([
  [{ name: '' }, VardumIcon, 'discover'],
  [{ name: 'Cooks', entityType: 'group' }, VardumIcon, 'groups-fill'],
  [{ name: 'Bakery', entityType: 'page' }, AwesomeIcon, 'globe'],
])('shows an icon for %j', (props, Icon, name) => {
  render(<Avatar {...props} />);
  expect(screen.UNSAFE_getByType(Icon).props.name).toBe(name);
});

describe('a tap', () => {
  const open = jest.spyOn(navigationService, 'navigateToEntity').mockImplementation(() => {});
  beforeEach(() => void open.mockClear());
  const member = { entityId: 'm1', name: 'Dana', themeColor: '7d85f4' };

  it('opens the entity, with what is known of it', async () => {
    render(<Avatar {...member} testID="avatar" />);
    await userEvent.press(screen.getByTestId('avatar'));
    expect(open).toHaveBeenCalledWith({
      entityType: 'user',
      params: { entityId: 'm1', data: { name: 'Dana', themeColor: '7d85f4', thumbnail: undefined } },
    });
  });

  it('goes to the owner’s handler instead', async () => {
    const onPress = jest.fn();
    render(<Avatar {...member} onPress={onPress} testID="avatar" />);
    await userEvent.press(screen.getByTestId('avatar'));
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(open).not.toHaveBeenCalled();
  });

  it('does nothing on an avatar that is no link', async () => {
    const onPress = jest.fn();
    render(<Avatar {...member} linkable={false} onPress={onPress} testID="avatar" />);
    await userEvent.press(screen.getByTestId('avatar'));
    expect([onPress, open].flatMap(({ mock }) => mock.calls)).toEqual([]);
  });
});

it('shows the initials in place of a picture that is refused', () => {
  render(<Avatar thumbnail={address('a')} name="Dana" />);
  fireEvent(screen.UNSAFE_getByType(Image), 'error', { error: '404' });
  expect(screen.getByText('D')).toBeOnTheScreen();
});
