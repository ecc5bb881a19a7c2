import { defineEvents } from './defineEvents';
import { creator, engagement } from './fieldGroups';

/** Saving and sharing. */
export const sharingEvents = defineEvents({
  saveAction: {
    event: 'Save',
    fields: {
      ...engagement,
      entitySubSubType: 'Entity Sub Sub Type',
      entityName: 'Entity Name',
      ...creator,
      themes: 'Themes Names',
      communityId: 'Community Id',
      nationalityGroupId: 'Nationality Group Id',
      tags: 'Tags',
      redeemType: 'Redeem Type',
      screenName: 'Screen Name',
    },
    counts: { 'Total Saves': 1 },
    lastTime: 'Date of Last Save',
  },
  unSaveAction: {
    event: 'Unsave',
    fields: { ...engagement, entitySubSubType: 'Entity Sub Sub Type', entityName: 'Entity Name', ...creator },
    counts: { 'Total Saves': -1 },
  },

  /** The member has begun to share. */
  clickedShareAction: {
    event: 'Clicked on Share',
    fields: {
      ...engagement,
      entityName: 'Entity Name',
      ...creator,
      screenName: 'Screen Name',
      themes: 'Themes Names',
      urlSlug: 'Share URL',
      pageId: 'Page Id',
      pageName: 'Page Name',
    },
    counts: { 'Total Share Clicks': 1 },
    lastTime: 'Date of Last Share click',
  },
  /** The member has chosen a channel. */
  shareAction: {
    event: 'Share',
    fields: {
      ...engagement,
      entityName: 'Entity Name',
      ...creator,
      shareType: 'Share type',
      themes: 'Themes Names',
      screenName: 'Screen Name',
    },
    counts: { 'Total Shares': 1 },
    lastTime: 'Date of Last Share',
  },
  /** The entity is shared: tells the stats host its type in the plural and the channel's number. */
  share: {
    fields: { entityType: null, entityId: null, shareType: null },
    stats: (service, share) => service.share(share),
  },
});
