import { defineEvents } from './defineEvents';

const groupMembership = {
  groupId: 'Group ID',
  groupName: 'Group Name',
  totalMembers: 'Total Members',
  privacyType: 'Privacy Type',
  originType: 'Origin Type',
};

/** Pages, groups and events, and the members' part in them. */
export const communityEvents = defineEvents({
  followPage: {
    event: 'Follows Page',
    fields: { pageId: 'Page ID', pageName: 'Page Name', themes: 'Themes', originType: 'Origin Type' },
    counts: { 'Total Followed Pages': 1 },
    lastTime: 'Date of Last Page Followed',
  },
  unFollowPage: { fields: {}, counts: { 'Total Followed Pages': -1 } },
  clickedOnCreatePage: {
    event: 'Clicked on Create a Business Page ',
    fields: { previousScreenName: 'From Screen', type: 'Created From', isClaimOwnership: null },
    adds: ({ isClaimOwnership }) => ({ 'Is Claim Ownership': Boolean(isClaimOwnership) }),
  },

  joinedGroup: {
    event: 'Joined Group',
    fields: groupMembership,
    counts: { 'Total Groups Following': 1 },
    lastTime: 'Date of Last Group Joined',
  },
  unJoinedGroup: { event: 'unJoined Group', fields: groupMembership, counts: { 'Total Groups Following': -1 } },
  changeMemberRole: {
    event: 'Change Member Role',
    fields: {
      groupId: 'Group ID',
      groupName: 'Group Name',
      memberId: 'Member ID',
      memberName: 'Member Name',
      memberType: 'Member Type',
      originType: 'Origin Type',
    },
  },

  setEventRSVP: {
    event: ' Event RSVP',
    fields: {
      eventId: 'Event ID',
      eventName: 'Event Name',
      rsvpStatus: 'Event RSVP Status',
      oldRSVP: 'Event Old RSVP Status',
      originType: 'Origin Type',
    },
  },
});
