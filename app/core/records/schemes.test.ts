/*
 * Runs `findMismatches` over two tables of sample records: the first must yield no paths, the
 * second exactly the paths listed beside each record.
 */
import { findMismatches, type SchemeName } from './schemes';

/**
 * `name: null` passes because issues whose input is null are filtered out, and `age` because
 * undeclared fields raise none.
 */
const inShape: [SchemeName, unknown][] = [
  ['actorScheme', {}],
  ['actorScheme', { id: 'a', name: null, age: 7 }],
  ['mediaScheme', { type: '' }],
  ['userScheme', { userType: 2, settings: { notifications: { likes: true } } }],
  ['solutionScheme', { name: 'Experts', screenName: 'Experts' }],
  [
    'solutionScheme',
    { name: 'Jobs', screenName: 'PostsLobby', solutionChildren: [{ name: 'Home', screenName: 'Home' }] },
  ],
  ['listItemScheme', { location: { addressLine: 'Kantstr. 1', country: 'Germany', coordinates: [13.4, 52.5] } }],
  ['stylesScheme', 7],
  ['stylesScheme', false],
  ['stylesScheme', [{ top: 1 }]],
  ['stylesScheme', { top: 1 }],
];

it.each(inShape)('%s accepts %j', (scheme, value) => {
  expect(findMismatches(scheme, value)).toEqual([]);
});

/**
 * An empty path means that the value itself is of the wrong kind, as with a list where
 * `actorScheme` wants a record. A bad coordinate is reported as `location`, without its index.
 */
const outOfShape: [SchemeName, unknown, string[]][] = [
  ['actorScheme', [], ['']],
  ['mediaScheme', { type: 'gif', ratio: '2' }, ['ratio', 'type']],
  [
    'userScheme',
    { userType: 3, settings: { notifications: { likes: 1 } } },
    ['settings.notifications.likes', 'userType'],
  ],
  ['mentionsSchema', [{ entity: { id: 1 } }], ['0.entity.id']],
  ['neighborhoodScheme', { location: ['13.4', 52.5] }, ['location']],
  ['solutionScheme', {}, ['name']],
  ['solutionScheme', { name: 'x', screenName: 'Nowhere' }, ['screenName']],
  [
    'solutionScheme',
    { name: 'x', solutionChildren: [{ name: 'y', solutionChildren: [{}] }] },
    ['solutionChildren.0.solutionChildren.0.name'],
  ],
  ['listItemScheme', { voters: [{ name: 7 }], comments: [7] }, ['voters.0.name', 'comments.0']],
  ['stylesScheme', 'wide', ['']],
];

// Order counts: paths follow the scheme's fields, not the record's, so `ratio` precedes `type`.
it.each(outOfShape)('%s refuses %j', (scheme, value, paths) => {
  expect(findMismatches(scheme, value)).toEqual(paths);
});
