export const review = {
  rating: { one: '{{count}} Star', other: '{{count}} Stars' },
  count: { one: '{{count}} Review', other: '{{count}} Reviews' },
  editor: {
    rate: 'Rate your experience',
    placeholder: 'Was it good? Was is bad? Share details about your own experience at this place...',
    discard_modal: {
      header: 'Discard review?',
      confirm: 'Discard',
      cancel: 'Cancel',
      explanation: "Your review and rating will be deleted and won't be shown on the page",
    },
  },
  actionsheet: { delete: 'Delete Review', edit: 'Edit Review' },
};
