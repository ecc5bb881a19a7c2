export const errorBoundaries = {
  connection: { title: 'No internet connection.', body: 'Please try refreshing this page.' },
  default: {
    title: 'Oops, something went wrong...',
    body: "We're sorry for the inconvenience. Please try again later.",
  },
  feed: { title: "Can't load feed", body: 'Please try refreshing this page.' },
  go_back: { title: 'Oops, something went wrong...', body: 'Please try to go back.' },
  members_only: { title: 'Members Only.', body: 'Sorry, only members can view this page.' },
  not_found: { title: 'Oops, we seem to be lost!', body: "Sorry for the inconvenience. We couldn't find this page." },
};
