import { listMessages } from './listedMessages';
import type { ShownMessage } from './messageRun';

const at = (day: number, hour: number) => new Date(2026, 4, day, hour);

const write = (id: string, sender: string, created_at: Date, more: Partial<ShownMessage> = {}): ShownMessage => ({
  id,
  text: id,
  user: { id: sender },
  created_at,
  ...more,
});

it('puts a line before each day, and together what one member says in a row', () => {
  const rows = listMessages(
    [
      write('a', 'ann', at(1, 8)),
      write('b', 'ann', at(1, 9)),
      write('removed', 'bob', at(1, 10), { hideForUsers: ['me'] }),
      write('c', 'ann', at(1, 23)),
      write('d', 'ann', at(2, 0)),
      write('deleted', 'ann', at(2, 1), { text: '' }),
      write('e', 'bob', at(2, 2), { hideForUsers: ['ann'] }),
    ],
    'me',
  );
  expect(
    rows.map(({ message, ...row }) => (message ? [row.id, ...('groupStyles' in row ? row.groupStyles : [])] : 'day')),
  ).toEqual(['day', ['a', 'top'], ['b', 'middle'], ['c', 'bottom'], 'day', ['d', 'single'], ['e', 'single']]);
});
