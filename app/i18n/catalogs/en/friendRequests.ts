export const friendRequests = { title: 'Friend Requests' };
