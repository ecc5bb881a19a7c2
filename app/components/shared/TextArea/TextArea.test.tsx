import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import type { Mention } from '@/core/records/search';
import { addNewMention, updateMentionsList } from '@/store/actions/mentionActions';
import { makeStore } from '@/store/makeStore';
import { supersetSearchService } from '@/store/requests/supersetSearchService';

import { TextArea } from './TextArea';
import { withStore } from '../../../../test/withStore';

const dana = { objectID: 'u1', name: 'Dana', entityType: 'user' };

let store: ReturnType<typeof makeStore>;
let search: jest.SpyInstance;
beforeEach(() => {
  store = makeStore();
  search = jest.spyOn(supersetSearchService, 'search');
  search.mockImplementation(async ({ query }) => ({ hits: [], nbPages: 0, nbHits: query.startsWith('x') ? 0 : 3 }));
});
afterEach(() => jest.restoreAllMocks());

type Props = { initial?: string; clearMentions?: boolean; withMentions?: boolean };

const onChange = jest.fn();

function Example({ initial = '', ...props }: Props) {
  const [text, setText] = useState(initial);
  onChange.mockImplementation(setText);
  return <TextArea withMentions {...props} value={text} onChange={onChange} testID="field" />;
}

const show = (props: Props = {}) => render(<Example {...props} />, withStore(store));

/** A phone tells of the selection with the text. */
const write = (text: string, cursor = text.length) =>
  act(async () => {
    const field = screen.getByTestId('field');
    fireEvent(field, 'change', { nativeEvent: { text, selection: { start: cursor, end: cursor } } });
    fireEvent.changeText(field, text);
  });

const getText = () => onChange.mock.lastCall?.[0];
const getAsked = () => search.mock.calls.map(([{ query }]) => query);
const getMentions = () => store.getState().mentions.mentionsList;

it('looks for what is typed after an "@", where the member writes', async () => {
  show();
  for (const text of ['mail@da', 'hi @', 'hi @d', 'hi @da']) await write(text);
  await write('hi @dan, see you', 7);
  expect(getAsked()).toEqual(['d', 'da', 'dan']);
  await write('hi , see you', 3);
  expect(store.getState().mentions.searchMentions.query).toBeNull();
});

it('does not look further where less has found nobody', async () => {
  show();
  for (const text of ['@xy', '@xyz', '@x', '@da']) await write(text);
  expect(getAsked()).toEqual(['xy', 'x', 'da']);
});

it('goes on looking while the answer for less is still to come', async () => {
  show();
  await write('@xyz');
  search.mockReturnValue(new Promise(() => {}));
  for (const text of ['@x', '@xa']) await write(text);
  expect(getAsked()).toEqual(['xyz', 'x', 'xa']);
});

it('writes the chosen name where it was typed, and goes on behind it', async () => {
  show();
  await write('hi @da, see you', 6);
  await act(async () => store.dispatch(addNewMention({ entity: dana, index: 0 })));
  expect(getText()).toBe('hi Dana , see you');
  expect(getMentions()).toEqual([expect.objectContaining({ startIndex: 3, endIndex: 7 })]);
  expect(screen.getByTestId('field').props.selection).toEqual({ start: 8, end: 8 });

  await write('hi Dan , see you', 6);
  expect(getText()).toBe('hi  , see you');
  expect(getMentions()).toEqual([]);
});

const earlier: Mention[] = [{ entity: dana, startIndex: 3, endIndex: 7 }];

it.each<[string, Props, Mention[]]>([
  ['begins without the mentions of another text', {}, []],
  ['keeps those of the text that it is given', { clearMentions: false }, earlier],
  ['leaves them alone without mentions of its own', { withMentions: false }, earlier],
])('%s', (_rule, props, mentions) => {
  store.dispatch(updateMentionsList(earlier));
  show({ initial: 'hi Dana', ...props });
  expect(getMentions()).toEqual(mentions);
});
