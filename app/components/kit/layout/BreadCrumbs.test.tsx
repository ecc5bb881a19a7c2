import { fireEvent, render, screen } from '@testing-library/react-native';

import { vardumColors } from '@/core/tokens';

import { BreadCrumbs } from './BreadCrumbs';
import { AwesomeIcon } from '../icons';

const icons = () => screen.UNSAFE_getAllByType(AwesomeIcon).map(icon => icon.props.name);

it('shows the entity’s look before the post’s, and an arrow after each tag but the last', () => {
  render(<BreadCrumbs entityType="event" postType="job" mainTag="Events" tags={['a', 'b', 'c']} />);
  expect(icons()).toEqual(['calendar', 'chevron-right', 'chevron-right', 'chevron-right']);
  expect(screen.getByText('Events')).toHaveStyle({ color: vardumColors.marigold });
});

it('reads an unknown tag by its words, and tells which tag is tapped', () => {
  const action = jest.fn();
  render(<BreadCrumbs postType="job" mainTag="Jobs" tags={['veganCheeseMaking']} action={action} />);
  fireEvent.press(screen.getByText('Jobs'));
  fireEvent.press(screen.getByText('Vegan Cheese Making'));
  expect(action.mock.calls).toEqual([[], ['veganCheeseMaking']]);
});
