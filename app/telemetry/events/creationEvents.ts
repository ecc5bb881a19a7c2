import { isEmpty } from '@/core/collections';

import { defineEvents } from './defineEvents';
import { outcome } from './fieldGroups';
import type { FieldTypes } from './fieldTypes';

const dealProperties = (deal: FieldTypes['dealPostData'], isPageOwner?: boolean | null) => ({
  Title: deal.title,
  'Redeem Type': deal.redeemType,
  Status: deal.scheduledDate ? 'future' : 'active',
  'Offer Type': deal.offerType,
  'Page Id': deal.page?.id,
  'Page Name': deal.page?.name,
  'Is Page Owner': isPageOwner,
  Price: deal.price,
  'Has Direct Link': Boolean(deal.directLink),
  'Has Coupon Code': Boolean(deal.couponCode),
  'Is Exclusive': Boolean(deal.isVardumExclusive),
  'Start Time': deal.startTime,
  'End Time': deal.endTime,
  Duration: deal.duration,
});

/** What members create and edit. Failed attempts are counted too. */
export const creationEvents = defineEvents({
  postCreation: {
    event: 'Post Creation',
    fields: {
      ...outcome,
      postId: 'Post Id',
      postCreatorId: 'Post Creator Id',
      postCreatorName: 'Post Creator Name',
      containsMedia: 'Contains Media',
      postType: 'Post Type',
      postSubType: 'Post Sub Type',
      numberOfChars: 'Number of Chars',
      contextId: 'Context Id',
      contextType: 'Context Type',
      contextName: 'Context Name',
      hasMentions: 'Has Mentions',
      mentions: 'Mentions',
      activationType: 'Activation Type',
      activationSubType: 'Activation Sub Type',
      activationPostData: null,
      isPassive: 'Is Passive',
      listId: 'List Id',
      listName: 'List Name',
      tags: 'Tags',
      communityId: 'Community Id',
      nationalityGroupId: 'Nationality Group Id',
      dealPostData: null,
      isPageOwner: null,
    },
    adds: ({ activationPostData, dealPostData, isPageOwner }) => ({
      ...(activationPostData && {
        'Activation Question': activationPostData.question,
        'Activation Answer': activationPostData.answer,
      }),
      ...(dealPostData && !isEmpty(dealPostData) && dealProperties(dealPostData, isPageOwner)),
    }),
    counts: { 'Total Posts': 1 },
    lastTime: 'Date of Last Post',
  },
  postEdit: {
    event: 'Post Edit',
    fields: { ...outcome, postId: 'Post Id', postType: 'Post Type', delta: 'Delta', extraAnalyticsData: null },
    adds: ({ extraAnalyticsData }) => ({
      Title: extraAnalyticsData?.title || undefined,
      'Page Id': extraAnalyticsData?.page?.id,
      'Page Name': extraAnalyticsData?.page?.name,
    }),
  },
  listItemCreation: {
    event: 'List Item Creation',
    fields: {
      componentName: 'Component name',
      isPassive: 'Is Passive',
      listId: 'List Id',
      listName: 'List Name',
      pageId: 'Page Id',
      creatorId: 'Creator Id',
      creatorName: 'Creator Name',
    },
  },
  groupCreation: {
    event: 'Group Creation',
    fields: {
      ...outcome,
      groupId: 'Group Id',
      groupName: 'Group Name',
      totalMembers: 'Total Members',
      containsMedia: 'Contains Media',
      privacyType: 'Privacy Type',
    },
    counts: { 'Total Groups Owned': 1, 'Total Groups': 1 },
  },
  pageCreation: {
    event: 'Page Creation',
    fields: { ...outcome, pageId: 'Page Id', pageName: 'Page Name', tags: 'Tags', isOwner: null },
    adds: ({ isOwner }) => ({ 'Is Owner': Boolean(isOwner) }),
  },
  eventCreation: {
    event: ' Event Creation',
    fields: {
      componentName: 'Component name',
      eventId: 'Event ID',
      eventName: 'Event Name',
      tags: 'Tags',
      privacyType: 'Privacy Type',
      date: 'Date',
    },
  },
  reviewCreation: {
    event: 'Review Creation',
    fields: { contextType: 'Origin', id: 'Review Id', rating: 'Stars', text: null, page: null },
    adds: ({ text, page }) => ({
      'Number of chars': text?.length ?? 0,
      'Page Id': page?.id,
      'Page name': page?.name,
    }),
  },
  uploadMedia: {
    event: 'Upload Media',
    fields: { type: 'Type', source: 'Source', imageUrl: 'Image URL', componentName: 'Component Name' },
  },
});
