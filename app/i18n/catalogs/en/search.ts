export const search = {
  empty_state: 'Your recent searches will show up here.',
  result: {
    num_of_items: { one: '1 Item', other: '{{count}} Items' },
    num_of_members: { one: '1 Member', other: '{{count}} Members' },
    num_of_followers: { one: '1 Follower', other: '{{count}} Followers' },
    author: 'By {{name}}',
  },
  suggestions_popular: 'Popular Topics',
  suggestions_recent: 'Recent Searches',
  results_topics: 'Topics',
  results_searches: 'Results',
  filters: {
    all: 'All',
    list: 'Lists',
    guide: 'Guides',
    page: 'Pages',
    group: 'Groups',
    job: 'Jobs',
    deal: 'Deals',
    realEstate: 'Real Estate',
    giveAndTake: 'Buy/Sell',
    tipRequest: 'Questions',
    event: 'Events',
  },
  empty_states: {
    job: {
      header: 'Looking for something specific?',
      body: 'Search for relevant job offers and job seekers in your community',
      placeholder: 'Search for jobs...',
    },
    realEstate: {
      header: 'Looking for something specific?',
      body: 'Search for apartments, sublets, and roommate listings in your community',
      placeholder: 'Search for listings...',
    },
    giveAndTake: {
      header: 'Looking for something specific?',
      body: 'Search for everything from furniture, books, and electronics - and buy from your community',
      placeholder: 'Search for items...',
    },
    deal: {
      header: 'Looking for something specific?',
      body: 'Search for discounts and coupons - offered by the businesses in your community',
      placeholder: 'Search for deals...',
    },
    event: {
      header: 'Looking for a specific event?',
      body: 'Search for the latest exciting events hosted by your community',
      placeholder: 'Search for events...',
    },
    profile: {
      header: 'Looking for someone specific?',
      body: 'Search for people you might know in the community',
      placeholder: 'Search for people...',
    },
    tipRequest: {
      header: 'Community Q&A Board',
      body: 'What’s asked on vardum, stays on vardum. Ask anything',
      placeholder: 'Search questions...',
    },
  },
};
