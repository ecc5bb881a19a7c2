export const deals = {
  ribbon_text: {
    inPercentage: '{{value}}% OFF',
    inUnits: '{{value}} OFF',
    fixedPrice: '<strikeOpacity>{{oldValue}}</strikeOpacity> {{newValue}}',
    free: 'FREE',
    fixedPriceTextOnly: 'Was {{oldValue}}, now {{newValue}}',
  },
  exclusive_title: 'vardum Exclusive',
  featured_title: 'Featured Deals',
  deal_created_modal: {
    title: 'Great! your deal was published',
    text: 'Thank you for offering something special to the community',
    scheduled_title: 'Great! your deal will be published on\n{{scheduledDate}}',
  },
  expiry_date: {
    expired: '<pinkishRed>Expired</pinkishRed>',
    one_day: '<pinkishRed>Last day</pinkishRed>',
    days: '<pinkishRed>{{days}} days left</pinkishRed>',
    date: 'Ends on {{date}}',
  },
  deal_page_cta: {
    get_coupon_code: 'Get coupon code',
    to_the_deal: 'To the Deal',
    view_deal: 'View Deal',
    to_page: 'View Page',
    to_website: 'To Website',
    contact: 'Contact',
  },
  get_coupon_modal: {
    description: 'Copy the code below and paste it at checkout or show it to the dealer',
    copy: 'Copy',
    copied: 'Copied',
  },
  deal_page: { offered_by: 'Offered By', post_by: 'Post By ' },
  intro_modal: {
    title: 'Introducing vardum Deals',
    description:
      'Say hello to your new community deals marketplace! Enjoy perks and promotions exclusively for vardum community members.',
    got_it: 'Got it!',
  },
  comments: 'Comments',
};
