import { screenNames } from '@/core/vocabulary/routes';

import { defineEvents } from './defineEvents';
import { creator, engagement } from './fieldGroups';

const thanks = { ...engagement, entitySubSubType: 'Entity Sub Sub Type', ...creator };

const vote = {
  actorId: 'Actor Id',
  actorName: 'Actor Name',
  screenName: 'Screen Name',
  listId: 'List Id',
  listItemId: 'List Item Id',
  listViewType: 'List View Type',
};

/** Friends, comments, thanks and votes. */
export const reactionEvents = defineEvents({
  friendRequest: {
    event: 'Friend Request',
    fields: {
      friendId: 'Friend Id',
      friendName: 'Friend Name',
      totalMutualFriends: 'Total Mutual Friends',
      screenName: 'Screen Name',
      postType: null,
    },
    adds: ({ screenName, postType }) => (screenName === screenNames.PostPage ? { 'Post Type': postType } : {}),
    counts: { 'Total Friend Requests': 1 },
    lastTime: 'Date of Last Friend Request',
  },
  /** Declined requests are counted too. */
  friendRequestResponse: {
    event: 'Friend Request Response',
    fields: { requestorId: 'Requestor Id', requestorName: 'Requestor Name ', isApproved: 'Is Approved ' },
    counts: { 'Total Friend Request Approvals': 1 },
  },

  comment: {
    event: 'Comment',
    fields: {
      commentId: 'Comment Id',
      commentCreatorId: 'Comment Creator Id',
      commentCreatorName: 'Comment Creator Name',
      commentNumberOfChars: 'Comment Number of Chars',
      commentCreatorType: 'Comment Creator Type',
      postId: 'Post Id',
      postCreatorId: 'Post Creator Id',
      postCreatorName: 'Post Creator Name',
      postContainsMedia: 'Post Contains Media',
      entityType: 'Entity Type',
      postType: 'Post Type',
      postSubType: 'Real Post Sub Type',
      isReply: 'Is Reply',
      postNumberOfChars: 'Post Number of Chars',
      postContextId: 'Post Context Id',
      postContextName: 'Post Context Name',
      hasMentions: 'Has Mentions',
      mentions: 'Mentions',
    },
    // The type once more: reports rely on it.
    adds: ({ postType }) => ({ 'Post Sub Type': postType }),
    counts: { 'Total Comments': 1 },
    lastTime: 'Date of Last Comment',
  },
  commentLike: {
    event: 'Like',
    fields: {
      commentId: 'Comment Id',
      commentCreatorId: 'Comment Creator Id',
      commentCreatorName: 'Comment Creator Name',
      numberOfChars: 'Number of Chars',
      originType: 'Origin Type',
    },
    counts: { 'Total Likes': 1 },
    lastTime: 'Date of Last Like',
  },

  thanksAction: {
    event: 'Thanks',
    fields: thanks,
    counts: { 'Total Thanks': 1 },
    lastTime: 'Date of Last Thank',
  },
  unThanksAction: { event: 'UnThanks', fields: thanks, counts: { 'Total Thanks': -1 } },
  voteAction: { event: 'Vote', fields: vote, counts: { 'Total Votes': 1 }, lastTime: 'Date of Last Vote' },
  unVoteAction: { event: 'UnVote', fields: vote, counts: { 'Total Votes': -1 } },
});
