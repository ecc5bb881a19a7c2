import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, Text } from 'react-native';

import { ListMenu, type ListMenuProps } from './ListMenu';
import { ListMenuModal } from './ListMenuModal';
import type { MenuRecord } from './menuRecord';

jest.useFakeTimers();

const items = ['a', 'b', 'c'].map(id => ({ id, text: id.toUpperCase() }));
const onSelect = jest.fn();
const onClick = jest.fn();

const show = (props: ListMenuProps<MenuRecord>) =>
  render(<ListMenu isSelectable items={items} onSelect={onSelect} onClick={onClick} {...props} />);
const press = (text: string) => fireEvent.press(screen.getByText(text));

it.each<[string, ListMenuProps<MenuRecord>, string[], boolean]>([
  ['the one choice', { selectedIds: ['a'] }, ['b'], true],
  ['the one choice again', { selectedIds: ['b'] }, ['b'], true],
  ['the one choice away', { selectedIds: ['b'], isUnselectDisabled: false }, [], false],
  ['one choice more', { selectedIds: ['c', 'a'], isMultiSelect: true }, ['c', 'a', 'b'], true],
  ['a choice that stays', { selectedIds: ['b', 'a'], isMultiSelect: true }, ['b', 'a'], true],
  ['one choice less', { selectedIds: ['b', 'a'], isMultiSelect: true, isUnselectDisabled: false }, ['a'], false],
  ['a mere press', { selectedIds: ['a'], isSelectable: false }, ['a'], true],
])('tells of %s', (_, props, allSelected, status) => {
  show(props);
  press('B');
  expect(onSelect).toHaveBeenLastCalledWith({ allSelected, selected: 'b', status, id: 'b', data: items[1] });
  expect(onClick).toHaveBeenLastCalledWith({ id: 'b', data: items[1] });
});

it('tells the place of a row without an id', () => {
  show({ items: [{ text: 'A' }, { id: 0, text: 'B' }] });
  press('B');
  expect(onClick).toHaveBeenLastCalledWith({ id: 1, data: { id: 0, text: 'B' } });
});

it('hides what stands at the end of a row while that is selected', () => {
  const extraProps = { rightSideIcon: <Text>more</Text> };
  show({ items: items.map(item => ({ ...item, extraProps })), selectedIds: ['a'] });
  expect(screen.getAllByText('more')).toHaveLength(2);
});

it('reports from a sheet first the choice, then that it has gone', () => {
  const onClose = jest.fn();
  const onFilter = jest.fn();
  render(<ListMenuModal isHeaderShown closeOnClick items={items} {...{ onSelect, onClick, onClose, onFilter }} />);
  act(() => screen.UNSAFE_getByType(Modal).props.onShow());
  press('B');
  expect(onClick).toHaveBeenCalled();
  expect(onClose).not.toHaveBeenCalled();
  act(() => jest.runAllTimers());
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(onFilter).not.toHaveBeenCalled();
});
