import { startCase } from '@/core/collections';
import { filterTypeNamesForAnalytics } from '@/core/vocabulary/filters';

import { defineEvents, type Params } from './defineEvents';

const filterPlace = {
  filterName: 'Filter Name',
  screenName: 'Screen Name',
  contentType: 'Content Type',
};

/** Callers know a filter by its key: "originCountry" reads "Origin Country", and a few have names of their own. */
const nameFilter = ({ filterName, contentType }: Params<typeof filterPlace>) => ({
  filterName: startCase(filterTypeNamesForAnalytics[filterName ?? ''] ?? filterName ?? ''),
  contentType: startCase(contentType ?? ''),
});

/** Search, filters, lists, and what invites the member to look further. */
export const discoveryEvents = defineEvents({
  /** 2 seconds after the member has stopped typing. */
  searchRequest: {
    event: 'Search Term',
    fields: { keyword: 'Keyword', searchType: null },
    adds: ({ searchType }) => ({ 'Search Type': searchType || undefined }),
  },
  /** A result is chosen. */
  search: {
    event: 'Search',
    fields: {
      keyword: 'Keyword',
      numberOfResults: 'Number Of Results',
      chosenEntityType: 'Chosen Entity Type',
      chosenEntityName: 'Chosen Entity Name',
      chosenEntityId: 'Chosen Entity Id',
    },
  },
  searchFilterClick: { event: 'Clicked on search filter', fields: { filter: 'Filter Type' } },

  clickedOnFilter: { event: 'Clicked on filter', fields: filterPlace, completes: nameFilter },
  filter: {
    event: 'Filter',
    fields: { ...filterPlace, filterValue: 'Filter Value', nationalityGroupId: 'Nationality Group Id' },
    completes: nameFilter,
  },

  listClickViewMore: { event: 'List View More', fields: { listId: 'List ID', listName: 'List Name' } },
  listMapView: { event: 'List Map View', fields: { listId: 'List ID', listName: 'List Name' } },
  listFormSubmission: {
    event: 'Submitted List Form',
    fields: { listId: 'List Id', formType: 'Form Type', formData: null },
    adds: ({ formData }) => ({ ...formData }),
  },

  clickOnStoryAction: {
    event: 'Clicked on a story',
    fields: { actionType: 'Action', screenName: 'Screen', entityId: null },
    adds: ({ entityId }) => ({ 'Entity id': entityId || undefined }),
  },
  carouselItemClick: {
    event: 'Carousel Item Click',
    fields: {
      carouselId: 'Carousel ID',
      carouselType: 'Carousel Type',
      entityId: 'Entity Id',
      entityType: 'Entity Type',
      index: 'Item Index',
      originType: 'Origin Type',
      extraAnalyticsData: null,
    },
    adds: ({ extraAnalyticsData }) => ({ ...extraAnalyticsData }),
  },
  openActionSheet: {
    event: 'Actions sheet opened',
    fields: { entityType: 'entityType', entitySubType: 'entitySubType' },
  },
});
