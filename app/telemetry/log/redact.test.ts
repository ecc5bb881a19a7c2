import { redact, redactText } from './redact';

const MASK = '********';

test.each([
  [
    'the session token in an action',
    { type: 'AUTH/SET_USER', user: { id: 'u1', token: 't' } },
    { type: 'AUTH/SET_USER', user: { id: 'u1', token: MASK } },
  ],
  [
    'names in any case',
    { params: { newPassword: 'x', appleIdToken: 'y', Authorization: 'z' } },
    { params: { newPassword: MASK, appleIdToken: MASK, Authorization: MASK } },
  ],
  ['what proves a claim', { pageId: 'a', claimerText: 'Call 030 1' }, { pageId: 'a', claimerText: MASK }],
  ['empty values, which tell something', { password: '', token: null }, { password: '', token: null }],
  [
    'an authorisation code, not an error code',
    [{ code: 'AQDp3-x' }, { code: 'ECONNABORTED' }, { code: 19 }],
    [{ code: MASK }, { code: 'ECONNABORTED' }, { code: 19 }],
  ],
  [
    'no answers to whether there is a secret',
    { hasToken: true, isPassword: false },
    { hasToken: true, isPassword: false },
  ],
  [
    'a request body',
    { data: '{"email":"דנה@a.example","password":"a\\"b c"}' },
    { data: `{"email":"דנה@a.example","password":"${MASK}"}` },
  ],
])('masks %s', (_case, value, expected) => {
  expect(redact(value)).toEqual(expected);
});

test.each([
  ['vardum://ChangePassword?token=abc%3D&lang=he', `vardum://ChangePassword?token=${MASK}&lang=he`],
  ['https://a.example/?next=x%3Ftoken%3Dabc%26id%3D1&b=2', `https://a.example/?next=x%3Ftoken%3D${MASK}%26id%3D1&b=2`],
  [
    'push - {"l":"a?token=abc","u":"{\\"token\\":\\"abc\\"}"}',
    `push - {"l":"a?token=${MASK}","u":"{\\"token\\":\\"${MASK}\\"}"}`,
  ],
  ['{"code":"AQDp3-x"}', `{"code":"${MASK}"}`],
  ['https://a.example/?code=AQDp3-x&b=2', `https://a.example/?code=${MASK}&b=2`],
  ['https://a.example/?u=b%3Fcode%3DAQDp3-x%26c', `https://a.example/?u=b%3Fcode%3D${MASK}%26c`],
  ['failed with code=ECONNABORTED, countryCode=de', 'failed with code=ECONNABORTED, countryCode=de'],
  ['cut {"password":"abc', `cut {"password":"${MASK}`],
  ['Authorization failed for Bearer abc.def', `Authorization failed for Bearer ${MASK}`],
  ['a token is 100% missing', 'a token is 100% missing'],
])('reads %j as %j', (text, expected) => {
  expect(redactText(text)).toBe(expected);
});

test('what is logged is a plain copy that the original never feels', () => {
  class Connection {
    owner = this;
  }
  const child: Record<string, unknown> = {
    password: 'x',
    connection: new Connection(),
    at: new Date(0),
    call: () => 1,
  };
  const original = { child, again: child, count: 10n };
  child.parent = original;
  const logged = redact(original);
  expect(child.password).toBe('x');
  expect(JSON.parse(JSON.stringify(logged))).toEqual({
    child: { password: MASK, connection: {}, at: '1970-01-01T00:00:00.000Z', parent: '[circular]' },
    again: { password: MASK, connection: {}, at: '1970-01-01T00:00:00.000Z', parent: '[circular]' },
    count: '10',
  });
});

test('a text full of names of secrets holds nothing up', () => {
  const start = performance.now();
  redactText('token'.repeat(20_000));
  expect(performance.now() - start).toBeLessThan(500);
});
