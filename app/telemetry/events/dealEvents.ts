import { defineEvents, type Params } from './defineEvents';

const deal = {
  communityId: 'Community Id',
  nationalityGroupId: 'Nationality Group Id',
  dealId: 'Deal Id',
  dealName: 'Title',
  dealCategories: 'Tags',
  pageName: 'Page Name',
  pageId: 'Page Id',
  redeemType: 'Redeem Type',
};

const alert = { alertType: 'Alert type', notificationTypes: null, community: null, tags: null };

const alertProperties = ({ notificationTypes, community, tags }: Params<typeof alert>) => ({
  'Email alert': notificationTypes?.includes('email') ? 'ON' : 'OFF',
  'Push notification alerts': notificationTypes?.includes('push') ? 'ON' : 'OFF',
  Location: community?.cityName,
  Category: [tags ?? []].flat().join(', '),
});

/** Deals, and the alerts that a board can send. */
export const dealEvents = defineEvents({
  clickedOnGetCouponCode: { event: 'Click on Get Coupon Code', fields: deal },
  clickedOnToTheDeal: {
    event: 'Click on To The Deal',
    fields: { toWebsite: 'toWebsite', ...deal, affiliation: 'Affiliation', serviceData: null },
    adds: ({ serviceData }) => ({ ...serviceData }),
  },
  clickedOnContactDeal: {
    event: 'Click on contact deal',
    fields: { dealId: 'Deal Id', dealName: 'Title', pageName: 'Page Name', pageId: 'Page Id' },
  },
  clickedOnCreateDeal: {
    event: 'Clicked on Create Deal',
    fields: { previousScreenName: 'From Screen', entityId: 'Entity Id' },
  },
  clickedOnPreviewDeal: {
    event: 'Clicked on Preview Deal',
    fields: { pageId: 'Page Id', pageName: 'Page Name' },
  },
  selectOfferBy: { event: 'Click on Change Offer By' },
  extendDealDuration: { event: 'Update Deal Duration', fields: { id: 'Deal Id' } },

  clickedOnCreateAlert: { event: 'Clicked on Create an alert', fields: { alertType: 'Alert type' } },
  clickedOnAlertFilter: { event: 'Clicked on alert filter', fields: alert, adds: alertProperties },
  alertCreate: { event: 'Alert creation', fields: alert, adds: alertProperties },
  alertEdit: { event: 'Edit alert', fields: { alertType: 'Alert type' } },
  alertDelete: { event: 'Delete alert', fields: { alertType: 'Alert type' } },
});
