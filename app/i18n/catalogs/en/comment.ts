export const comment = {
  title: 'Edit',
  action_sheets: {
    edit: 'Edit Comment',
    report: 'Report Comment',
    delete: { header: 'Are you sure about it?', button: 'Delete Comment', confirm: 'Yes' },
  },
  comment_placholder: 'Add a comment...',
  reply_placholder: 'Add a reply...',
  reply_header: 'Replying to <b>{{name}}</b>.',
  comment_as: 'Comment as',
};
