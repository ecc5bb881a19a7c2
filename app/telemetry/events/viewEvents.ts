import { isString, pickBy } from '@/core/collections';

import { defineEvents } from './defineEvents';

/** A new member's first visits, told to the social network only. */
const visit = {
  userId: 'UserID',
  userName: 'UserName',
  country: 'Country',
  language: 'Language',
  referrer: '$referrer',
  mixpanelLibrary: 'Mixpanel Library',
  device: 'Device',
  deviceId: 'Device ID',
  city: 'City',
};

/** What the member looked at. */
export const viewEvents = defineEvents({
  screenView: {
    event: 'Screen View',
    fields: { screenName: 'Screen Name', origin: 'Origin', originType: 'Origin Type', extraData: null },
    adds: ({ extraData }) => ({ ...extraData }),
  },
  entityView: {
    event: 'Screen View',
    fields: {
      screenName: 'Screen Name',
      origin: 'Origin',
      entityId: 'Entity Id',
      entityName: 'Entity Name',
      originType: 'Origin Type',
      extraData: null,
    },
    adds: ({ extraData }) => ({ ...extraData }),
  },
  tabView: {
    event: 'Screen View',
    fields: { screenName: 'Screen Name', origin: 'Origin', subTab: 'Sub Tab', extraData: null },
    adds: ({ extraData }) => ({ ...extraData }),
  },
  annotationView: {
    event: 'Annotation View',
    fields: {
      screenName: 'Screen Name',
      origin: 'Origin',
      annotationType: 'Annotation Type',
      nationalityGroupId: 'Nationality Group Id',
    },
  },

  postsViews: {
    fields: { posts: null },
    stats: (service, { posts }) => service.postsViews(posts ?? []),
  },

  firstView: {
    fields: visit,
    socialNetwork: (service, _visit, parameters) =>
      service.logEvent('First screen view', undefined, pickBy(parameters, isString)),
  },
  secondView: {
    fields: visit,
    socialNetwork: (service, _visit, parameters) =>
      service.logEvent('Second visit by user', undefined, pickBy(parameters, isString)),
  },
});
