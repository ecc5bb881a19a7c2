import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { makeStore } from '@/store/makeStore';
import { analytics } from '@/telemetry/analytics';

import { InsiderBadge } from './InsiderBadge';
import { withStore } from '../../../../test/withStore';

type Props = ComponentProps<typeof InsiderBadge>;

function draw(props: Props) {
  const store = makeStore();
  render(<InsiderBadge {...props} />, withStore(store));
  return store;
}

it.each<[Props, string[]]>([
  [{ type: 'regionalManager' }, ['Regional Insider']],
  [{ type: 'regionalManager', rolePrefix: 'Haifa' }, ['Haifa Insider']],
  [{ type: 'expert', tag: 'legal', breakText: true }, ['Legal Expert', 'Vetted by vardum']],
  [{ type: 'expert', tag: 'realEstate', align: 'right', breakText: true }, ['Real Estate', 'Expert']],
])('reads %j', (props, lines) => {
  draw(props);
  expect(screen.getAllByText(/^[\w ]+$/).map(line => line.props.children.at(-1))).toEqual(lines);
});

it('explains the role at a tap, and tells analytics first', () => {
  const dispatch = jest.fn();
  const clickOnBadge = jest.spyOn(analytics.actionEvents, 'clickOnBadge');
  clickOnBadge.mockReturnValue({ name: '', params: {}, dispatch });
  const store = draw({ type: 'expert', tag: 'legal', originEntity: 'PostHeader' });
  fireEvent.press(screen.getByText('Legal Expert'));
  expect(clickOnBadge).toHaveBeenCalledWith({ badgeType: 'expert', expertTag: 'legal', componentName: 'PostHeader' });
  expect(dispatch).toHaveBeenCalledTimes(1);
  expect(store.getState().general).toMatchObject({ showCommunityRoleModal: true, communityRoleModalType: 'expert' });
});

it.each<Props>([{ type: 'nationalManager' }, { type: 'expert', preventPress: true }, { type: 'baker' }])(
  'explains nothing for %j',
  props => {
    const store = draw({ ...props, originEntity: 'PostHeader' });
    fireEvent.press(screen.getByRole('button'));
    expect(store.getState().general.showCommunityRoleModal).toBe(false);
  },
);
