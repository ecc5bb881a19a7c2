import { vardumColors } from '@/core/tokens/colors';

import { entityTypes, postTypes } from './content';
import { lookupTable } from './tables';

export type UiDefinition = {
  /** The glyph, from the general icon font unless `isVardumIcon`. */
  name: string;
  isVardumIcon?: boolean;
  /** Path of the type's illustration in the image registry; an empty state shows it in place of the glyph. */
  image?: `city.${'job' | 'realEstate' | 'giveAndTake' | 'event'}`;
  breadcrumbIconSize?: number;
  breadcrumbLineHeight?: number;
  /** In the tag chips of a post card. */
  postBreadcrumbIconSize?: number;
  postBreadcrumbIconLineHeight?: number;
};

/** The glyph of each post or entity type; "passive", "introduction" and some entity types have none. */
export const uiDefinitions = lookupTable({
  [postTypes.ACTIVATION]: { name: 'comment-alt' },
  [postTypes.STATUS_UPDATE]: { name: 'comment-alt' },
  [postTypes.NEWS]: { name: 'bullhorn' },
  [postTypes.DEAL]: { name: 'tags' },
  [postTypes.TIP_REQUEST]: { name: 'lightbulb' },
  [postTypes.RECOMMENDATION]: { name: 'star' },
  [postTypes.MEETING]: { name: 'hand-paper' },
  [postTypes.GUIDE]: { name: 'book' },
  [postTypes.HOME_NOSTALGIC]: { name: 'frown' },
  [postTypes.PACKAGE]: { name: 'archive' },
  [postTypes.SHARE]: { name: 'comment-alt' },
  [postTypes.PROMOTION]: { name: 'gift' },
  [postTypes.JOB]: { name: 'briefcase', image: 'city.job' },
  [postTypes.REAL_ESTATE]: { name: 'home', image: 'city.realEstate', postBreadcrumbIconLineHeight: 12 },
  [postTypes.GIVE_TAKE]: {
    name: 'handshake',
    image: 'city.giveAndTake',
    breadcrumbLineHeight: 15,
    postBreadcrumbIconLineHeight: 13,
  },
  [postTypes.GROUP_ANNOUNCEMENT]: {
    name: 'page-post',
    isVardumIcon: true,
    breadcrumbIconSize: 16,
    breadcrumbLineHeight: 15,
  },
  [entityTypes.EVENT]: { name: 'calendar', image: 'city.event', breadcrumbLineHeight: 14 },
  [entityTypes.LIST]: { name: 'list-ul', breadcrumbLineHeight: 15 },
  [entityTypes.LIST_ITEM]: { name: 'list-ul' },
  [entityTypes.GROUP]: {
    name: 'groups-fill',
    isVardumIcon: true,
    breadcrumbIconSize: 11,
    breadcrumbLineHeight: 14,
    postBreadcrumbIconSize: 10,
    postBreadcrumbIconLineHeight: 13,
  },
  [entityTypes.PAGE]: { name: 'globe', breadcrumbIconSize: 12, postBreadcrumbIconLineHeight: 13 },
  [entityTypes.SCHEDULED_POST]: { name: 'clock' },
  theme: { name: 'user-astronaut' },
} satisfies Record<string, UiDefinition>);

/** The accent of a type: its glyph, tag text and chips. */
export const uiColorDefinitions = lookupTable({
  [postTypes.STATUS_UPDATE]: vardumColors.aquaMarineTwo,
  [postTypes.NEWS]: vardumColors.watermelon,
  [postTypes.TIP_REQUEST]: vardumColors.green,
  [postTypes.DEAL]: vardumColors.lightIndigo,
  [postTypes.RECOMMENDATION]: vardumColors.cerise,
  [postTypes.MEETING]: vardumColors.green,
  [postTypes.HOME_NOSTALGIC]: vardumColors.green,
  [postTypes.PACKAGE]: vardumColors.golden,
  [postTypes.GUIDE]: vardumColors.redOrange,
  [postTypes.SHARE]: vardumColors.green,
  [postTypes.PROMOTION]: vardumColors.blueGrey,
  [postTypes.JOB]: vardumColors.azureTwo,
  [postTypes.REAL_ESTATE]: vardumColors.pinkRed,
  [postTypes.GIVE_TAKE]: vardumColors.aquaBlue,
  [postTypes.GROUP_ANNOUNCEMENT]: vardumColors.green,
  [entityTypes.EVENT]: vardumColors.marigold,
  [entityTypes.LIST]: vardumColors.shamrock,
  [entityTypes.LIST_ITEM]: vardumColors.shamrock,
  [entityTypes.PAGE]: vardumColors.blueberry,
  [entityTypes.GROUP]: vardumColors.golden,
  [entityTypes.USER]: vardumColors.aquaMarineTwo,
});

/** The post editor's type picker has glyphs of its own; "children" opens a group of sub-types. */
export const postUiDefinitions = lookupTable({
  children: { name: 'newspaper', color: '#60878b' },
  [postTypes.TIP_REQUEST]: { name: 'lightbulb', color: uiColorDefinitions[postTypes.TIP_REQUEST] },
  [postTypes.RECOMMENDATION]: { name: 'star', color: uiColorDefinitions[postTypes.RECOMMENDATION] },
  [entityTypes.LIST]: { name: 'list-ul', color: uiColorDefinitions[entityTypes.LIST] },
  [postTypes.GUIDE]: { name: 'book', color: uiColorDefinitions[postTypes.GUIDE] },
  [entityTypes.EVENT]: { name: 'calendar-star', color: uiColorDefinitions[entityTypes.EVENT] },
  [postTypes.JOB]: { name: 'id-card', color: uiColorDefinitions[postTypes.JOB] },
  [postTypes.GIVE_TAKE]: { name: 'box-full', color: uiColorDefinitions[postTypes.GIVE_TAKE] },
  [postTypes.REAL_ESTATE]: { name: 'home-lg-alt', color: uiColorDefinitions[postTypes.REAL_ESTATE] },
  [postTypes.PROMOTION]: { name: 'gift', color: uiColorDefinitions[postTypes.PROMOTION] },
});

/** What an avatar shows for an entity without a picture. */
export const entityIconAndColorByEntityType = lookupTable({
  [entityTypes.USER]: { entityIcon: 'discover', entityColor: vardumColors.pink, isAwesomeIcon: false },
  [entityTypes.GROUP]: { entityIcon: 'groups-fill', entityColor: vardumColors.golden, isAwesomeIcon: false },
  [entityTypes.POST]: { entityIcon: 'guide', entityColor: vardumColors.orange, isAwesomeIcon: false },
  [entityTypes.CATEGORY]: { entityIcon: 'directory-small', entityColor: vardumColors.blueberry, isAwesomeIcon: false },
  [entityTypes.PAGE]: { entityIcon: 'globe', entityColor: vardumColors.blueberry, isAwesomeIcon: true },
  [entityTypes.EVENT]: { entityIcon: 'events', entityColor: vardumColors.darkCoral, isAwesomeIcon: false },
  [entityTypes.LIST]: { entityIcon: 'list-ul', entityColor: vardumColors.pinkishRed, isAwesomeIcon: true },
  [entityTypes.NEIGHBORHOOD]: { entityIcon: 'location', entityColor: vardumColors.skyBlue, isAwesomeIcon: false },
});

export const boardTypeColors = lookupTable({
  [postTypes.JOB]: vardumColors.azureTwo,
  [postTypes.REAL_ESTATE]: vardumColors.rose,
  [postTypes.GIVE_TAKE]: vardumColors.aquaBlue,
  [postTypes.DEAL]: vardumColors.lightIndigo,
  [entityTypes.EVENT]: vardumColors.marigold,
});

/** Behind a board's glyph. */
export const boardTypeBackground = lookupTable({ [postTypes.JOB]: vardumColors.azureTwo10 });
