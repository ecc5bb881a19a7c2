import { render, screen } from '@testing-library/react-native';

import { makeStore } from '@/store/makeStore';

import { SavedEntityItem } from './SavedEntityItem';
import { withStore } from '../../../../../test/withStore';

const post = (payload: object) => ({ entityType: 'post', entityId: 'p', entity: { id: 'p', payload } });

it.each([
  ['a guide', post({ postType: 'guide', title: 'Finding a flat' }), ['Guide', 'Finding a flat']],
  ['a question, which has no title', post({ postType: 'tipRequest', text: 'Any <b>vets</b>?' }), ['Question', 'vets']],
  [
    'a group',
    { entityType: 'group', entityId: 'g', entity: { id: 'g', name: 'Runners', membersCount: 2, tags: ['sport'] } },
    ['Group', 'Runners'],
  ],
])('tells what it is and which: %s', (_, data, texts) => {
  render(<SavedEntityItem data={data} />, withStore(makeStore()));
  for (const text of texts) screen.getByText(text);
});
