export const stories = {
  action_sheets: {
    delete: 'Delete',
    delete_title: 'Are you sure you want to delete this story?',
    delete_confirm: 'Yes',
    edit: 'Edit',
    deactivate: 'Deactivate',
    add: 'Add to story',
  },
  failed: {
    create: 'Create story failed',
    edit: 'Edit story {{storyId}} failed',
    deactivate: 'Deactivate story {{storyId}} failed',
    delete: 'Delete story {{storyId}} failed',
  },
};
