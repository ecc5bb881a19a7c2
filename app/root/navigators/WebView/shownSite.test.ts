import { followSite, type ShownSite } from './shownSite';

const opened: ShownSite = { host: 'cafe.example', title: 'Our menu' };
const page = (url: string, loading = false) => ({ url, loading, title: 'Sign in' });

it.each([
  ['the site that is opened', [page('https://cafe.example/menu')], opened],
  [
    'the site after a redirect',
    [page('https://evil.example/cafe.example')],
    { host: 'evil.example', title: 'Sign in' },
  ],
  ['no site while another is on its way', [page('https://bank.example', true)], {}],
  [
    'the site to which the member has returned',
    [page('https://evil.example', true), page('https://evil.example'), page('https://cafe.example')],
    { host: 'cafe.example', title: 'Sign in' },
  ],
])('names %s', (_case, states, expected) => {
  expect(states.reduce(followSite, opened)).toEqual(expected);
});
