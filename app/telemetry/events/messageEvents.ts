import { defineEvents } from './defineEvents';
import { engagement } from './fieldGroups';

/** Messages, and the other ways to contact a member or a page. */
export const messageEvents = defineEvents({
  clickToMessageAction: {
    event: 'Click to Message',
    fields: {
      ...engagement,
      screenName: 'Screen Name',
      entitySubSubType: 'Entity Sub Sub Type',
      recipientId: 'Recipient Id',
      recipientName: 'Recipient Name',
      recipientType: 'Recepient Type',
      interactionType: 'Interaction Type',
    },
  },
  /** `type`, a value of `clickToTypes`, is part of the event's name. */
  clickTo: {
    fields: {
      type: null,
      screenName: 'Screen Name',
      entityId: 'Entity Id',
      entityType: 'Entity Type',
      entityName: 'Entity Name',
      originType: 'Origin Type',
      affiliation: 'Affiliation',
      communityId: 'Community Id',
      communityName: 'Community Name',
      nationalityGroupId: 'Nationality Id',
      nationalityName: 'Nationality Name',
    },
    productAnalytics: (service, { type }, properties) => service.track(`Click to ${type}`, properties),
  },
  clickOnContact: {
    event: 'Click on contact',
    fields: {
      actorId: 'Actor Id',
      actorName: 'Actor Name',
      recipientId: 'Recipient Id',
      recipientName: 'Recipient Name',
      screenCollection: 'Screen Collection',
    },
  },
  chatMessageAction: {
    event: 'ChatMessage',
    fields: {
      senderId: 'senderId',
      recipientId: 'recipientId',
      conversationType: 'Conversation Type',
      pageName: 'Page Name',
      pageId: 'Page ID',
      isSenderPageOwner: 'Is Sender Page Owner',
    },
    completes: ({ conversationType }) => ({ conversationType: conversationType ?? 'Private' }),
  },
  hideMessage: { event: 'Hide Message' },
  conversationBlockSubmission: {
    event: 'Conversation blocked',
    fields: { type: 'Type', participantId: 'Participant Id', participantName: 'Participant Name' },
  },
});
