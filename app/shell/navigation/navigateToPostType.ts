import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { lookupTable } from '@/core/vocabulary/tables';

import { navigationService } from './navigationService';

const boards = lookupTable({
  [postTypes.GUIDE]: screenNames.PostListsView,
  [postTypes.REAL_ESTATE]: screenNames.CityResults,
  [postTypes.JOB]: screenNames.CityResults,
  [postTypes.GIVE_TAKE]: screenNames.CityResults,
  [postTypes.TIP_REQUEST]: screenNames.CityResults,
  [postTypes.PROMOTION]: screenNames.CityResults,
  [postTypes.RECOMMENDATION]: screenNames.CityResults,
  [entityTypes.LIST]: screenNames.ListsPage,
  lists: screenNames.ListsPage,
});

/** Opens the screen that lists the posts of a type, of one group or community. */
export function navigateToPostType(postType: string, contextId?: string) {
  const screenName = boards[postType];
  if (!screenName) return;
  navigationService.navigate(
    screenName,
    screenName === screenNames.ListsPage ? { contextId } : { postType, contextId },
  );
}
