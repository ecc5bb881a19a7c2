export const neighborhoods = {
  empty_state: { header: "It's quiet around here.", text: 'Share vardum with your neighborhood friends.' },
};
