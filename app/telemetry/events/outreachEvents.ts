import { defineEvents } from './defineEvents';

/** Invitations, referrals, abuse reports, community roles and notifications. */
export const outreachEvents = defineEvents({
  invitedFriend: {
    event: 'Invite',
    fields: { userId: null, inviteMethod: 'Invite Method', sentUrl: 'Sent URL', origin: 'Origin' },
  },
  redeemClicked: { event: 'Redeem Clicked', fields: { amount: 'Amount', numOfRedeems: 'Number of Redeems' } },

  abusiveReportSubmission: {
    event: 'Abusive Report Submission',
    fields: {
      entityType: 'Entity Type',
      entityName: 'Entity Name',
      entityId: 'Entity Id',
      reportType: 'Report Type',
      reportTypeName: 'Report Type Name',
      description: 'Description',
      creatorName: 'Creator Name',
      creatorId: 'Creator id',
      pageId: 'Page Id',
      pageName: 'Page Name',
      userId: 'User Id',
    },
  },

  clickOnBadge: {
    event: 'Click on Badge',
    fields: { badgeType: 'Badge type', expertTag: 'Expert tag', componentName: 'Component Name' },
  },
  clickedOnLearnMore: { event: 'Click on "Learn more"', fields: { badgeType: 'Badge type' } },
  clickedOnApplyNow: {
    event: 'Click on "Apply now"',
    fields: { badgeType: 'Badge type', componentName: 'Component name' },
  },

  clickOnEnableNotificationsPopup: {
    event: 'Click on enable notifications popup',
    fields: { originType: 'Origin Type' },
  },
  clickedNotificationAction: {
    event: 'Notification action',
    fields: { action: 'Action', originType: 'Origin Type' },
  },
});
