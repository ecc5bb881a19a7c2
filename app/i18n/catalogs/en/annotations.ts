/**
 * Hints that introduce parts of the home screen, each with a title and a text.
 * `home_solutions_tab` has a button text of its own, while `dismissBtn` stands outside the hints.
 */
export const annotations = {
  dismissBtn: 'Got it!',
  home_shortcuts: {
    title: 'The vardum marketplace',
    text: 'Jobs, apartments, events and more from your community, all in one place.',
  },
  home_groups_carousel: {
    title: "There's a group for you",
    text: 'No matter your interests, you can find your group on vardum. Connect with thousands of users sharing your curiosity.',
  },
  home_solutions_tab: {
    title: 'Vardum Services',
    text: 'Find the people and places that help you settle in.',
    cta: 'Take a Look',
  },
};
