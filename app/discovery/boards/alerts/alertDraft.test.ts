import { draftAlert, summarize } from './alertDraft';

it.each([
  [['Tech', 'Finance'], 'Tech, Finance'],
  [['Tech', 'Finance', 'Sales'], 'Tech, Finance +1 more'],
  [['Administration', 'Home', 'Sales'], 'Administration +2 more'],
  [['Administration', 'Sal'], 'Administration, Sal'],
])('says %j in one line', (labels, line) => {
  expect(summarize(labels, 'more')).toBe(line);
});

it('begins with the community and the categories of the board, if it shows a single community', () => {
  const berlin = { id: 'berlin', cityName: 'Berlin' };
  expect(draftAlert('job', { community: berlin, tags: ['tech'] }).filters).toMatchObject({
    communities: [berlin],
    communityIds: ['berlin'],
    tags: ['tech'],
  });
  for (const id of ['all', 'nearMe', undefined]) {
    expect(draftAlert('job', { community: { id } }).filters).toMatchObject({ communities: [], communityIds: [] });
  }
});
