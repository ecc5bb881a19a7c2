import type { NeighborhoodRecord } from '@/core/records/member';
import type { SearchHit, SearchOfType } from '@/core/records/search';
import { originTypes } from '@/core/vocabulary/analytics';
import { entityTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';
import { getMemberId } from '@/store/selectors/member';
import type { AppThunk } from '@/store/thunk';
import { analytics } from '@/telemetry/analytics';

import { addSearchTerm } from '../recentTerms';
import { findMatchedSubTag, isTopic } from '../results/describeHit';

function openHit(hit: SearchHit) {
  const { objectID: entityId, entityType = '', postType, groupType, name, thumbnail, themeColor, _geoloc } = hit;
  if (entityType === entityTypes.NEIGHBORHOOD) {
    const neighborhood: NeighborhoodRecord = {
      id: entityId,
      name,
      location: _geoloc && [_geoloc.lng, _geoloc.lat],
      media: { type: 'image', thumbnail },
    };
    navigationService.navigate(screenNames.MyNeighborhoodView, { neighborhood });
  } else if (isTopic(hit)) {
    const subTag = findMatchedSubTag(hit);
    navigationService.navigate(screenNames.GroupView, {
      entityId,
      groupType,
      originType: originTypes.HOME_TAB,
      subTag,
    });
  } else {
    navigationService.navigateToEntity({
      entityType,
      contentType: postType,
      params: { entityId, data: { thumbnail, name, themeColor }, groupType },
    });
  }
}

/** Opens what the member was looking for, and remembers the words that have found it. */
export const chooseHit =
  (hit: SearchHit, { query, resultsHits }: SearchOfType): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    if (query) void dispatch(addSearchTerm(getMemberId(state), state.search.searchTerms, query));
    analytics.actionEvents
      .search({
        keyword: query ?? '',
        numberOfResults: resultsHits,
        chosenEntityType: hit.entityType,
        chosenEntityName: hit.name,
        chosenEntityId: hit.objectID,
      })
      .dispatch();
    keyboard.dismiss();
    openHit(hit);
  };
