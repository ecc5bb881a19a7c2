import { commentActionSheetDefinition } from './commentActionSheet';

const nobody = { isAdmin: false, isCommentOwner: false, isTopEntityOwner: false };
const actions = { onEdit: () => {}, onReport: () => {}, onDelete: () => {} };

test.each([
  ['a reader', nobody, ['report']],
  ['its author', { ...nobody, isCommentOwner: true }, ['edit', 'delete']],
  ['who wrote the post above it', { ...nobody, isTopEntityOwner: true }, ['report', 'delete']],
  ['an administrator', { ...nobody, isAdmin: true }, ['report', 'delete']],
  ['whom the server lets edit', { ...nobody, hasPermissions: ['edit'] }, ['edit', 'report']],
])('offers %s what they may do with a comment', (_, who, rows) => {
  const { options } = commentActionSheetDefinition({ ...who, ...actions });
  expect(options.map(({ id }) => id)).toEqual(rows);
});
