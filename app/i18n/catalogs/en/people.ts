export const people = {
  sub_tabs: { sub_tab_1: 'Around Me', sub_tab_2: 'Friend Requests' },
  invite_button: 'Invite',
  invite_friends: {
    header: 'Invite Your Friends',
    invitation_method: {
      messenger: 'Via Messenger',
      whatsapp: 'Via Whatsapp',
      text: 'Via SMS',
      email: 'Via Email',
      more: 'More',
    },
    share_download_link: 'Or share your download link',
    copied_download_link: 'Link copied!',
    missing_app: { header: 'Missing application', body: "You haven't installed Whatsapp yet" },
    screen_header: 'Invite Friends',
    invitation:
      'Hi!\nHave you heard of vardum? It’s a social network for expats in {{destinationCountry}}. Sounds interesting? Join the community. Download the app!\n\n{{downloadLink}}',
  },
  friends_list: { header: '{{name}} Friends' },
  entities_in_location: { from_header: 'From {{name}}', around_header: 'Around {{name}}' },
  friendship_request_approved: 'You and {{name}} are now friends.',
  friendship_request_declined: 'Friend request declined.',
  friendship_request: {
    mutual_friends: { one: '{{count}} Mutual Friend', other: '{{count}} Mutual Friends' },
    empty_state: 'No mutual friends yet',
    approve: 'Approve',
    decline: 'Delete',
  },
  decline_friendship_modal: {
    ok_button: 'Decline',
    cancel_button: 'Cancel',
    header: "Don't wanna be friends?",
    explanation: 'Are you sure you want to decline this\nfriend suggestion?',
  },
  header: 'People',
  subheader: 'Discover new vardum near you.',
  invite_friends_button: 'Invite Friends',
  referral_program_invite_annotation: {
    title: 'Invite friends and earn up to {{sum}}',
    desc_line: "Got friends you think will enjoy vardum? \nHere's your chance to help them while earning some cash!",
    explanation_link: 'How does it work?',
  },
  referral_explanation: {
    title: 'How does it work?',
    description:
      'Every vardum user has their own unique referral link. This link will be attached to every invitation you send via whatsapp, facebook, email, cellular message, or copy link.\n\nFor every user who registers from your link, you will earn {{sumPerUser}} for use on multiple stores . \n\nYou may also withdraw your earned money after 5 users join vardum through your link.\n\nYou’ll get your Gift Card within 7 days of verification.',
  },
  referral_status_button: 'See who joined',
  invite_banner: {
    referal_program: {
      title: 'We have a gift for you!',
      subtitle: 'Invite your friends to get it',
      button: 'Get {{sum}}',
    },
    invite_friends: {
      title: 'Together is always better!',
      subtitle: 'Invite your friends and grow our community',
      button: 'Invite Friends',
    },
  },
};
