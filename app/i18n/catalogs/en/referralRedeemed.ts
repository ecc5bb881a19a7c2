export const referralRedeemed = {
  title: 'Well Done!',
  text: 'Congrats! You’ve just earned {{unit}}{{redeemSum}}! It can take up to 7 days to receive an email with your coupon code.',
  action_summary: 'A coupon will be sent to {{email}}.',
};
