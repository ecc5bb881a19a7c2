import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useRef, useState, type ComponentProps } from 'react';

import { HeaderSearchInput } from '@/components/shared/headers/HeaderSearchInput';
import { searchTypes } from '@/core/vocabulary/filters';
import { boardTypeColors } from '@/core/vocabulary/looks';
import { useTexts } from '@/i18n/useTexts';
import { typeAddress } from '@/store/actions/searchAddressActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { analytics } from '@/telemetry/analytics';

import { readSearchRoute, selectOwnSearch } from './searchScreen';
import { isNewQuery, searchTyped, searchTypedAddress } from './typedSearch';

type Props = Omit<ComponentProps<typeof HeaderSearchInput>, 'ref' | 'value' | 'onPress' | 'onChange' | 'onCancel'> & {
  /** The field looks for addresses. */
  searchAddressMode?: boolean;
  /** The field is pressed outside search mode. */
  handleSearchFocus?: () => void;
  /** A type of post, "event" or "profile". */
  boardType?: string;
};

/** How long typing pauses before the search starts, and before its words count as what the member looked for. */
const SEARCH_PAUSE = 400;
const REPORT_PAUSE = 2000;

/** The search field in the middle of a header: a way to the search or, in search mode, the search itself. */
export function SearchHeader({
  searchMode = false,
  searchAddressMode = false,
  handleSearchFocus,
  boardType,
  ...inputProps
}: Props) {
  const dispatch = useAppDispatch();
  const { t } = useTexts();
  // A search screen's own; its header has the same route.
  const route = use(NavigationRouteContext);
  const screen = searchMode && !searchAddressMode ? route : undefined;
  const [mainType] = screen ? readSearchRoute(screen).types : [];
  const storedQuery = useAppSelector(
    state => (screen && mainType && selectOwnSearch(state, mainType, screen.key)?.query) || '',
  );
  const [text, setText] = useState(storedQuery);
  const [takenOver, setTakenOver] = useState(storedQuery);
  const reporting = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(reporting.current), []);

  // The screen below may search for a recent term. The search for what is typed leaves the field alone, blanks included.
  if (storedQuery !== takenOver) {
    setTakenOver(storedQuery);
    if (storedQuery && storedQuery !== text.trim()) setText(storedQuery);
  }

  const type = (typed: string) => {
    setText(typed);
    if (searchAddressMode) dispatch(typeAddress(typed));
    clearTimeout(reporting.current);
    if (!screen || !typed || !dispatch(isNewQuery(screen, typed))) return;
    reporting.current = setTimeout(() => {
      const searchType = mainType === searchTypes.PEOPLE ? mainType : (boardType ?? searchTypes.GENERAL);
      analytics.actionEvents.searchRequest({ keyword: typed, searchType }).dispatch();
    }, REPORT_PAUSE);
  };

  const search = (typed: string) => {
    if (searchAddressMode) dispatch(searchTypedAddress(typed));
    else if (screen) dispatch(searchTyped(screen, typed));
  };

  return (
    <HeaderSearchInput
      mainColor={boardType && boardTypeColors[boardType]}
      {...(boardType && {
        searchPlaceholder: t(`search.empty_states.${boardType}.placeholder`, {
          defaults: [{ scope: 'header.search' }],
        }),
      })}
      {...inputProps}
      searchMode={searchMode}
      value={text}
      onPress={handleSearchFocus}
      onChange={typed => type(typed ?? '')}
      onChangeDebounced={typed => search(typed ?? '')}
      debounceTime={SEARCH_PAUSE}
      // The emptied field clears the search, and a search that was about to start doesn't.
      onCancel={() => setText('')}
    />
  );
}
