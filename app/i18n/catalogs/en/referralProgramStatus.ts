export const referralProgramStatus = {
  screen_header: 'Joined Friends',
  redeemed_users_title: 'Redeemed Friends',
  redeem_button: 'Redeem {{sum}}',
  unverified_mail_modal: {
    title: 'Hey, one more thing',
    text: 'We need to verify your email address just to make sure you’ll get it.',
    cancel_button: 'Cancel',
    confirm_button: 'Verify Email',
  },
  redeem_button_disabled_messages: {
    processing: 'Your reward will be available after processing your request.',
    min_users: 'You may redeem your reward after 5 friends join vardum.',
    max_users: "You've reached the max amount of referral redeems.",
  },
  empty_state: { title: 'No friends here yet.', body: 'Friends you invite will show up here once they join.' },
};
