import { findLink } from './findLink';

it.each([
  ['https://bakery.example/bread?kind=rye', 'https://bakery.example/bread?kind=rye'],
  ['Look!\nwww.bakery.example', 'www.bakery.example'],
  ['site.community/x is new', 'site.community/x'],
  ['bakery.example, of course', 'bakery.example'],
  ['bakery.example:8080', 'bakery.example:8080'],
  ['see bakery.example', undefined],
  ['me@bakery.example', undefined],
  ['bakery.example@home', undefined],
  ['Well...then', undefined],
])('%j links to %j', (text, link) => expect(findLink(text)).toBe(link));
