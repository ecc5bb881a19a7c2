import { useState } from 'react';

import type { FilterProps } from '@/components/shared/Filter';
import { compact, orderBy } from '@/core/collections';
import type { ChosenCommunity } from '@/core/records/filter';
import type { SearchHit } from '@/core/records/search';
import { searchTypes } from '@/core/vocabulary/filters';
import { useTexts } from '@/i18n/useTexts';

import type { EditorProps } from './EditorProps';
import { NearMe } from './NearMe';
import { NothingFound } from './NothingFound';
import { PlaceMenu } from './PlaceMenu';
import { SearchBand } from './SearchBand';
import { useFoundPlaces } from './useFoundPlaces';

type Order = Pick<FilterProps, 'totals' | 'communitiesSortAttribute' | 'additionalFilteresSelectors'>;

/** Communities of which the list holds most come first, then those with most of what the list shows. */
export function getSortedCommunities(hits: readonly SearchHit[], order: Order) {
  const { totals: counts, communitiesSortAttribute = '', additionalFilteresSelectors = [] } = order;
  const found = hits.map(({ id, objectID, name, cityName, totals }) => ({
    id: objectID || id,
    name,
    cityName,
    totals,
    itemsCount: counts?.find(count => count.id === id || count.id === objectID)?.totalItems,
  }));
  const sorted = orderBy(
    found,
    [({ itemsCount = -1 }) => itemsCount, ({ totals }) => totals?.[communitiesSortAttribute] ?? -1],
    ['desc', 'desc'],
  );
  return sorted.length > 0 ? [...compact(additionalFilteresSelectors), ...sorted] : [];
}

/** One of the nationality group's communities, all of them, or the member's surroundings. */
export function CommunitiesFilter({ chosen, color, change, ...props }: EditorProps) {
  const { withHeader = true, isWithAll, isWithMaxDistance } = props;
  const community = chosen.community ?? {};
  const { t } = useTexts();
  const [text, setText] = useState('');
  const { hits, state, look } = useFoundPlaces(searchTypes.COMMUNITIES);
  return (
    <>
      {withHeader && (
        <SearchBand
          value={text}
          placeholder={t('filters.community.search')}
          color={color}
          onChange={setText}
          onPause={look}
        />
      )}
      <PlaceMenu<ChosenCommunity>
        places={getSortedCommunities(hits, props).map(({ itemsCount, ...place }) => ({
          text: place.cityName || place.name || '',
          itemsCount,
          place,
        }))}
        chosenId={community.id}
        allText={isWithAll ? t('filters.community.all') : undefined}
        color={color}
        onChoose={place => change({ community: place }, { submits: !withHeader })}
        top={
          isWithMaxDistance && (
            <NearMe community={community} color={color} onChange={place => change({ community: place })} />
          )
        }
        bottom={<NothingFound {...state} />}
      />
    </>
  );
}
