/**
 * Texts that go with a job alert, from the offer to create one to the question before it is
 * deleted. `name` is a plural text, so a translation has the forms of its own language there: one
 * whose rules list "other" alone has no `name.one`. `all` and `counter` are single texts, whose
 * placeholders `location` and `count` must come through translation unchanged.
 */
export const alert = {
  job: {
    header: 'Job Alert',
    name: { one: 'Job', other: 'Jobs' },
    title: 'Create a Job Alert',
    description: "We'll let you know when new jobs come up.",
    all: 'All jobs in {{location}}',
    counter: 'See {{count}} jobs',
    error: 'Choose at least one category or location',
    annotation: {
      title: 'Never miss a job',
      text: 'Be the first to know about all the new job offers and career opportunities posted in the vardum Jobs market!',
      cta: 'Sounds good',
    },
    editor: {
      placeholder: { location: 'Location', category: 'Select Categories', everywhere: 'Everywhere' },
      notification: {
        email: {
          title: 'Email Alerts',
          description: 'Receive daily emails about new job offers that are relevant for you',
        },
        push: {
          title: 'Push Alerts',
          description: 'Receive daily push notifications about new job offers that are relevant for you',
        },
      },
      delete: 'Delete Alert',
    },
    modal: {
      delete: {
        header: 'Delete Alert',
        body: "By deleting this alert you'll stop getting notified about new relevant jobs. Are you sure you want to turn off this job alert?",
      },
      success: {
        header: "You're all set!",
        body: "We'll let you know when there are new jobs for you.",
        confirm: 'Got it!',
      },
    },
  },
};
