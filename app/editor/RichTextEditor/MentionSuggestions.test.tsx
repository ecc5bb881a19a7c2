import { act, render } from '@testing-library/react-native';

import { makeStore } from '@/store/makeStore';
import { supersetSearchService } from '@/store/requests/supersetSearchService';

import { MentionSuggestions } from './MentionSuggestions';
import { withStore } from '../../../test/withStore';

it('looks once for what was typed after an "@" when the member pauses, and forgets it when one writes on', async () => {
  jest.useFakeTimers();
  const search = jest.spyOn(supersetSearchService, 'search');
  search.mockResolvedValue({ hits: [{ objectID: 'u1', name: 'Dana', entityType: 'user' }], nbPages: 1, nbHits: 1 });
  const store = makeStore();
  const onFound = jest.fn();
  const draw = (text: string) => (
    <MentionSuggestions
      text={text}
      selection={{ start: text.length, end: text.length }}
      onMentionSelected={jest.fn()}
      onFinishSearchWithResults={onFound}
    />
  );
  const pause = () => act(() => jest.advanceTimersByTimeAsync(500));

  const { rerender } = render(draw('mail@da'), withStore(store));
  await pause();
  for (const text of ['hi @d', 'hi @da', 'hi @dan']) rerender(draw(text));
  await pause();
  expect(search.mock.calls.map(([{ query }]) => query)).toEqual(['dan']);
  expect(onFound).toHaveBeenCalledTimes(1);

  rerender(draw(`hi @dan${'a'.repeat(30)}`));
  expect(store.getState().mentions.searchMentions.results).toEqual([]);
});
