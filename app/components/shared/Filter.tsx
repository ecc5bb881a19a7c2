import { useEffect, useEffectEvent } from 'react';

import type { CommunityRecord } from '@/core/records/member';
import type { FilterType } from '@/core/vocabulary/codes';
import { dialogs } from '@/platform/dialogs/dialogs';

import { featureComponent } from './featureComponent';

/** What members choose in the fields that open the filter. */
export type ChosenFilter = {
  tags?: string[];
  languages?: string[];
  /** Without an id when none is chosen. */
  community?: Partial<CommunityRecord>;
  region?: { id?: string; name?: string };
  nationalityGroup?: { id?: string; name?: string };
  contextCountryCode?: string[];
};

export type FilterProps = {
  filterType: FilterType;
  /** What is chosen already. */
  filter?: readonly string[];
  communityId?: string;
  communityCityName?: string;
  nationalityGroup?: { id?: string; name?: string };
  contextCountryCode?: readonly string[];
  /** One country at most. */
  isSingleChoice?: boolean;
  postType?: string;
  entityType?: string;
  /** The only regions to choose from. */
  regionOptionIds?: readonly string[];
  title?: string;
  themeColor?: string;
  okButtonDisabledColor?: string;
  /** Asked with what is chosen at the moment. */
  isOkButtonDisabled?: (chosen: ChosenFilter) => boolean;
  isWithAnalytics?: boolean;
  actionButtonText?: string;
  applyFilter: (chosen: ChosenFilter) => void;
  /** Nothing is chosen any more. */
  clearFilter: () => void;
  closeFilter: () => void;
};

/** Stands for the filter, which is still to be built, and says so. */
function FilterStandIn({ closeFilter }: FilterProps) {
  const say = useEffectEvent(() =>
    dialogs.alert('The filter is still to be built', undefined, [{ text: 'OK', onPress: closeFilter }]),
  );
  useEffect(() => say(), []);
  return null;
}

/** The sheet that edits one kind of filter. */
export const { Component: Filter, provide: provideFilter } = featureComponent(FilterStandIn);
