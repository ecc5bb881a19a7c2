import { useEffect, useState } from 'react';
import { FlatList, View } from 'react-native';

import { ErrorDefault } from '@/components/kit/states/errorScreens';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { EmptySearch } from '@/components/shared/EmptySearch';
import type { HoodsParams } from '@/components/shared/Filter';
import type { FilterValues, FoundHood } from '@/core/records/filter';
import type { NeighborhoodRecord } from '@/core/records/member';
import { filterValues } from '@/core/vocabulary/filters';
import { useTexts } from '@/i18n/useTexts';
import { initSearchAddress } from '@/store/actions/searchAddressActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import type { EditorProps } from './EditorProps';
import { editorStyles } from './editorStyles';
import { NothingFound } from './NothingFound';
import { SearchBand } from './SearchBand';
import { searchTypedAddress } from '../../typedSearch';
import { FilterOptionRow } from '../FilterOptionRow';

type Hoods = Pick<FilterValues, 'neighborhoodsIds' | 'hoodNames' | 'hoodsFromSearch'>;

type Choice = {
  chosenIds: readonly string[];
  color: string;
  /** Rows above those of the server. */
  above: number;
  toggle: (hood: FoundHood) => void;
};

type RowProps = Choice & ListItemProps<NeighborhoodRecord>;

const HoodRow = ({ data: { id, name }, index, above, chosenIds, color, toggle }: RowProps) => (
  <FilterOptionRow
    index={above + index}
    text={name ?? ''}
    isActive={chosenIds.includes(id)}
    activeColor={color}
    action={() => toggle({ id, value: name ?? '' })}
  />
);

/** They name no community whose neighborhoods could be offered. */
const specialIds: readonly string[] = Object.values(filterValues);

/** Neighborhoods in which the list has something, and any other that the member finds by its name. */
export function HoodsFilter({ chosen, values, hoodsParams, color, change }: EditorProps) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const { results, isSearching, query } = useAppSelector(({ searchAddress }) => searchAddress);
  const [text, setText] = useState('');
  useEffect(() => void dispatch(initSearchAddress({ isNeighborhoods: true })), [dispatch]);

  const chosenIds = chosen.neighborhoodsIds ?? [];
  const names = chosen.hoodNames ?? [];
  const found = chosen.hoodsFromSearch ?? [];
  const isFound = (id: string) => found.some(hood => hood.id === id);

  const toggle = ({ id, value }: FoundHood): Hoods => {
    const place = chosenIds.indexOf(id);
    const isKept = (_: string, index: number) => index !== place;
    return place < 0
      ? { neighborhoodsIds: [...chosenIds, id], hoodNames: [...names, value] }
      : { neighborhoodsIds: chosenIds.filter(isKept), hoodNames: names.filter(isKept) };
  };
  const choice: Choice = { chosenIds, color, above: found.length, toggle: hood => change(toggle(hood)) };
  const chooseFound = (hood: FoundHood) =>
    change({ ...toggle(hood), hoodsFromSearch: isFound(hood.id) ? found : [hood, ...found] });

  const foundRows = found.map(({ id, value }, index) => (
    <FilterOptionRow
      key={id}
      index={index}
      text={value}
      isActive={chosenIds.includes(id)}
      activeColor={color}
      action={() => choice.toggle({ id, value })}
    />
  ));
  const renderOffered = ({ reducerStatePath, apiQuery }: HoodsParams) => {
    const communityId = values?.community?.id;
    const place = communityId && !specialIds.includes(communityId) ? { communityId } : undefined;
    return (
      <InfiniteScroll
        reducerStatePath={reducerStatePath}
        apiQuery={{ ...apiQuery, params: { ...apiQuery.params, ...place } }}
        ListItemComponent={HoodRow}
        listItemProps={choice}
        dataMutator={offered => offered.filter(({ id }) => !isFound(id))}
        extraTopComponentIndependent={foundRows}
        ListErrorComponent={ErrorDefault}
        ListEmptyComponent={found.length === 0 && <EmptySearch text={t('solutions.results.carousels_empty.header')} />}
        contentContainerStyle={editorStyles.content}
      />
    );
  };
  return (
    <>
      <SearchBand
        value={text}
        placeholder={t('filters.neighborhoodsIds.search')}
        color={color}
        onChange={setText}
        onPause={typed => dispatch(searchTypedAddress(typed.trim()))}
      />
      {text ? (
        <FlatList
          data={results}
          keyExtractor={({ id = '' }) => id}
          renderItem={({ item: { id = '', name = '' }, index }) => (
            <FilterOptionRow
              index={index}
              text={name}
              isActive={chosenIds.includes(id)}
              activeColor={color}
              action={() => chooseFound({ id, value: name })}
            />
          )}
          ListEmptyComponent={
            <NothingFound
              isSearching={isSearching}
              onRetry={results === null ? () => dispatch(searchTypedAddress(text.trim())) : undefined}
              query={query}
              invitation={t('search_address.search_neighborhood_placeholder')}
            />
          }
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={editorStyles.content}
        />
      ) : hoodsParams ? (
        renderOffered(hoodsParams)
      ) : (
        <View style={editorStyles.content}>{foundRows}</View>
      )}
    </>
  );
}
