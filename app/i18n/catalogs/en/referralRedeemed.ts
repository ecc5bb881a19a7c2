export const referralRedeemed = {};
