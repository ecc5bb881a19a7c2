import { useEffect, useState, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SearchInput } from '@/components/kit/inputs/SearchInput';
import { Spinner } from '@/components/kit/states/Spinner';
import { FailedLoading } from '@/components/shared/FailedLoading';
import { HeaderSearchInput } from '@/components/shared/headers/HeaderSearchInput';
import type { SearchHit } from '@/core/records/search';
import { vardumColors } from '@/core/tokens';
import { SearchAddressResultRow } from '@/search/results/SearchAddressResultRow';
import { SearchMentionsResults } from '@/search/results/SearchMentionsResults';
import { SearchResultRow } from '@/search/results/SearchResultRow';
import { SearchResultsList } from '@/search/results/SearchResultsList';
import { SearchHeader } from '@/search/SearchHeader';
import { initSearchAddress } from '@/store/actions/searchAddressActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import type { Examples } from '../examples';

function HeaderField({ value: initial = '', ...props }: ComponentProps<typeof HeaderSearchInput>) {
  const [value, setValue] = useState(initial);
  return (
    <View style={styles.header}>
      <HeaderSearchInput autoFocus={false} {...props} value={value} onChange={setValue} onCancel={() => setValue('')} />
    </View>
  );
}

function Field({ value: initial = '', placeholderText }: { value?: string; placeholderText?: string }) {
  const [value, setValue] = useState<string | null>(initial);
  return (
    <SearchInput
      value={value}
      placeholderText={placeholderText}
      onChange={setValue}
      onCancel={() => setValue('')}
      containerStyle={styles.box}
      containerFocusStyle={styles.focused}
    />
  );
}

/** Asks the local backend. */
function AddressSearch() {
  const dispatch = useAppDispatch();
  const { results, query, isSearching } = useAppSelector(state => state.searchAddress);
  useEffect(() => void dispatch(initSearchAddress({ isCities: true })), [dispatch]);
  return (
    <View>
      <View style={styles.header}>
        <SearchHeader searchMode searchAddressMode autoFocus={false} testId="liveSearch" />
      </View>
      {isSearching && <Spinner style={styles.spinner} />}
      {results?.map(hit => (
        <SearchAddressResultRow key={hit.id} searchResult={hit} searchQuery={query} onPress={nothing} />
      ))}
      {!results && !isSearching && <FailedLoading onRetry={nothing} />}
    </View>
  );
}

function Mentions({ name }: { name: string }) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const search = { query: 'a', page: 0 };
    dispatch({ type: 'SEARCH_MENTION_START', payload: search });
    dispatch({ type: 'SEARCH_MENTION', payload: { ...search, results: hits(name), resultsNumberPages: 1 } });
  }, [dispatch, name]);
  return <SearchMentionsResults onSelect={nothing} />;
}

const nothing = () => {};

const hits = (name: string): SearchHit[] => [
  { objectID: '1', entityType: 'user', name, location: 'Berlin' },
  { objectID: '2', entityType: 'user', name, location: 'ברלין' },
  { objectID: '3', entityType: 'page', name, tags: ['myhood', 'realEstate', 'restaurants'] },
  { objectID: '4', entityType: 'list', name, numOfItems: 12 },
  { objectID: '5', entityType: 'event', name, startTime: Date.UTC(2031, 4, 1) },
  {
    objectID: '6',
    entityType: 'group',
    groupType: '1',
    name,
    subTags: ['freeStuff'],
    _highlightResult: { subTags: [{ matchedWords: ['free'] }] },
  },
];

const Box = ({ children }: { children: ReactNode }) => <View style={styles.list}>{children}</View>;

const list = { resultsNumberPages: 1, querySearch: nothing, onSearchResultPress: nothing };

export const examples: Examples = {
  'SearchHeader, searching cities': AddressSearch,
  'HeaderSearchInput, a button': ({ word }) => <HeaderField searchPlaceholder={word} />,
  'HeaderSearchInput, empty': () => <HeaderField searchMode />,
  'HeaderSearchInput, with text and a way to close it': ({ title }) => (
    <HeaderField searchMode value={title} onPressClose={nothing} mainColor={vardumColors.lightIndigo} />
  ),
  'HeaderSearchInput, onboarding': ({ word, title }) => (
    <View>
      <HeaderField searchMode isOnboarding isSearchIcon={false} searchPlaceholder={word} onPressClose={nothing} />
      <HeaderField searchMode isOnboarding isSearchIcon={false} value={title} onPressClose={nothing} />
    </View>
  ),
  SearchInput: ({ word, title }) => (
    <View style={styles.column}>
      <Field placeholderText={word} />
      <Field value={title} />
    </View>
  ),
  SearchAddressResultRow: ({ title }) => (
    <View>
      {['Berlin, Germany, Europe', 'ברלין, גרמניה', title].map((description, index) => (
        <SearchAddressResultRow
          key={description}
          searchResult={{ description }}
          searchQuery="ber ברל"
          onPress={nothing}
          withActiveCheckbox={index > 0}
          isActive={index === 1}
        />
      ))}
    </View>
  ),
  SearchResultRow: ({ title }) => (
    <View>
      {hits(title).map(hit => (
        <SearchResultRow key={hit.objectID} searchResult={hit} onPress={nothing} />
      ))}
    </View>
  ),
  SearchMentionsResults: ({ title }) => <Mentions name={title} />,
  'SearchResultsList, loading more': ({ title }) => (
    <Box>
      <SearchResultsList {...list} results={hits(title).slice(0, 2)} query="a" isSearching />
    </Box>
  ),
  'SearchResultsList, without results': ({ word }) => (
    <Box>
      <SearchResultsList {...list} results={[]} query={word} />
    </Box>
  ),
  'SearchResultsList, failed': ({ word }) => (
    <Box>
      <SearchResultsList {...list} results={null} query={word} />
    </Box>
  ),
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', height: 50, alignItems: 'center' },
  box: { borderWidth: 1, borderRadius: 10, borderColor: vardumColors.greyB90 },
  focused: { borderColor: vardumColors.green },
  column: { gap: 10 },
  spinner: { margin: 10 },
  list: { height: 230, borderWidth: 1, borderColor: vardumColors.b95 },
});
