import type { GreetingRecord, UserRecord } from '@/core/records/member';
import { i18n } from '@/i18n/i18n';

import { getGreeting } from './greeting';

const t = i18n.t.bind(i18n);

const greet = (time: string, greetings: GreetingRecord[] = [], name = ' Maya  Levi') => {
  jest.useFakeTimers({ now: new Date(`2027-03-01T${time}`) });
  const community = { id: 'c', name: 'Berlin', customAppFace: { greetings } };
  const user: UserRecord = { id: 'm', name, community, journey: { originCountry: { countryCode: 376 } } };
  return getGreeting(user, { t });
};

test.each([
  ['04:59', 'Good evening!'],
  ['05:00', 'Good morning!'],
  ['12:00', 'Good afternoon!'],
  ['17:00', 'Good evening!'],
])('greets by the time of day: %s', (time, words) => {
  expect(greet(time)).toEqual(['Hey Maya', words]);
});

const month = { startTime: '2027-02-15', endTime: '2027-03-15' };

test.each<[string, GreetingRecord[], [string, string]]>([
  [
    'those for the country before those for all',
    [
      { ...month, line1: 'Hello all' },
      { ...month, line1: 'Purim, {name}, {name}!', contextCountryCode: [376] },
    ],
    ['Purim, Maya, {name}!', 'Good morning!'],
  ],
  ['not those for others', [{ ...month, line1: 'Bonjour', contextCountryCode: [250] }], ['Hey Maya', 'Good morning!']],
  ['not those of the past', [{ ...month, endTime: '2027-02-20', line2: 'Snow!' }], ['Hey Maya', 'Good morning!']],
  ['not those of no readable time', [{ ...month, endTime: 'soon', line2: 'Snow!' }], ['Hey Maya', 'Good morning!']],
  ['a line alone', [{ ...month, line2: 'Snow for {name}!' }], ['Hey Maya', 'Snow for Maya!']],
])("the community's own greetings: %s", (_, greetings, lines) => {
  expect(greet('09:00', greetings)).toEqual(lines);
});

test('a name that reads the other way keeps the order of the words', () => {
  expect(greet('09:00', [], 'דנה לוי')[0]).toBe('Hey \u2068דנה\u2069');
});
