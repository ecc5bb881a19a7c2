/**
 * Texts of a city's boards, grouped by their place on the screen and then by the kind of post. The
 * kinds differ from group to group: `create_button` has `guide` and a `default` but no `deal`,
 * which `boards_create_button` does have, so a new kind has to be added to each group that will be
 * asked for it. In `page_headers` the subheaders lie beside the headers under a suffix, as
 * `job_subheader` does beside `job`. In `page_sub_headers` a count of 12 gives "12 Open positions"
 * for `job`, while `deal` takes no number. Keys joined from a group and a kind at run time escape
 * the catalog test.
 */
export const city = {
  city_sub_header: {
    job: { sub_header_tab_1: 'Offering', sub_header_tab_2: 'Looking' },
    realEstate: { sub_header_tab_1: 'Listings', sub_header_tab_2: 'Looking' },
    giveAndTake: { sub_header_tab_1: 'Offering', sub_header_tab_2: 'Looking' },
  },
  city_filtered_results: {
    empty_states: {
      job: { header: 'No Jobs Yet', text: 'There are no jobs right now.\nCheck back later or post one yourself.' },
      realEstate: {
        header: 'No Listings Yet',
        text: 'There are no listings right now.\nCheck back later or post one yourself.',
      },
      giveAndTake: {
        header: 'No Listings Yet',
        text: 'There are no listings right now.\nCheck back later or post one yourself.',
      },
      tipRequest: {
        header: 'No Listings Yet',
        text: 'There are no listings right now.\nCheck back later or post one yourself.',
      },
      activation: {
        header: 'No Listings Yet',
        text: 'There are no listings right now.\nCheck back later or post one yourself.',
      },
      recommendation: {
        header: 'No Listings Yet',
        text: 'There are no listings right now.\nCheck back later or post one yourself.',
      },
      deal: { header: 'No Deals Yet', text: 'There are no deals right now.\nCheck back later or post one yourself.' },
    },
  },
  saved_posts: {
    empty_state: { header: 'No saved posts yet.', text: 'Save posts you like and find them here later.' },
  },
  page_headers: {
    job: 'Jobs',
    realEstate: 'Apartments',
    giveAndTake: 'Buy & Sell',
    tipRequest: 'Questions',
    recommendation: 'Recommendations',
    promotion: 'Promotions',
    package: 'Packages',
    groupAnnouncement: 'Group Announcements',
    job_subheader: 'All jobs in the city.',
    realEstate_subheader: 'All the apartments from your community.',
    giveAndTake_subheader: 'Trade and sell your items.',
    tipRequest_subheader: 'Q&A from your community.',
    recommendation_subheader: 'Your community favorites.',
    activation: 'Community Answers',
    deal: 'Deals',
  },
  create_button: {
    job: 'Post a job for free',
    realEstate: 'Post a listing for free',
    giveAndTake: 'Publish',
    recommendation: 'Create',
    tipRequest: 'Ask',
    guide: 'Create',
    default: 'Add',
  },
  page_sub_headers: {
    job: '{{count}} Open positions',
    realEstate: '{{count}} Listings',
    giveAndTake: '{{count}} Items for sale',
    events: '{{count}} community events',
    deal: 'Your community deals market',
    tipRequest: '{{count}} Questions',
  },
  boards_create_button: {
    job: 'Post a job for free',
    realEstate: 'Post a listing for free',
    giveAndTake: 'Post a listing for free',
    deal: 'Create a Deal',
    tipRequest: 'Ask',
  },
  boards_header_create_button: { job: 'Add', realEstate: 'Add', giveAndTake: 'Add', deal: 'Add', tipRequest: 'Ask' },
};
