export const entityLists = {
  thankers: 'Thankers',
  likers: 'Likers',
  savers: 'Savers',
  welcomes: 'Welcomes',
  voters: 'Voters',
};
