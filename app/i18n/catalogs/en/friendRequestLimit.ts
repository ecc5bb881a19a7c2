export const friendRequestLimit = {
  title: "Let's take is slowly...",
  description: 'You have reached the limit for friend requests for now...  Please try again later',
  approve: "ok, I'll check later",
};
