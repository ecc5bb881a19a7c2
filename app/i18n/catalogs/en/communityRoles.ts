export const communityRoles = {
  expert: {
    name: 'Experts',
    modal: {
      title: 'vardum Expert',
      description:
        'vardum Experts is a group of vetted professionals, here to give free advice, support, and knowledge',
      go_to_lobby: 'Meet our Experts',
      question: 'Do You think you can be an Expert too?',
      request: 'Share your knowledge with your community',
      apply: 'Apply now!',
    },
    banner: { question: 'Want to be a\nvardum Expert?', request: 'The community needs you!', apply: 'Apply now!' },
  },
  insiders: {
    name: 'Insiders',
    modal: {
      title: 'vardum insider',
      description:
        'The vardum Insiders are team of community leaders willing to volunteer to make their local community stronger.',
      go_to_lobby: 'Meet our Insiders',
      question: 'Think you can be a vardum Insider?',
      request: 'Build new connections, support your community',
      apply: 'Apply now!',
    },
    banner: { question: 'Want to be a\nvardum Insider?', apply: 'Apply now!' },
  },
};
