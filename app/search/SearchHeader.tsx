import { useEffect, useRef, useState, type ComponentProps } from 'react';
import { LayoutAnimation } from 'react-native';

import { HeaderSearchInput } from '@/components/shared/headers/HeaderSearchInput';
import { searchTypes } from '@/core/vocabulary/codes';
import { boardTypeColors } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { analytics } from '@/telemetry/analytics';

import { isNewQuery, isPeopleSearch, searchTyped, searchTypedAddress } from './typedSearch';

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
  const isGeneral = searchMode && !searchAddressMode;
  const storedQuery = useAppSelector(({ search }) => (isGeneral && search.searchStack.general?.query) || '');
  const [text, setText] = useState(storedQuery);
  const [takenOver, setTakenOver] = useState(storedQuery);
  const reporting = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(reporting.current), []);

  // The screen below may search for a recent term. The search for what is typed leaves the field alone, blanks included.
  if (storedQuery !== takenOver) {
    setTakenOver(storedQuery);
    if (storedQuery && storedQuery !== text.trim()) setText(storedQuery);
  }

  const press = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    handleSearchFocus?.();
  };

  const type = (typed: string) => {
    setText(typed);
    clearTimeout(reporting.current);
    if (!isGeneral || !typed || !dispatch(isNewQuery(typed))) return;
    reporting.current = setTimeout(() => {
      const searchType = isPeopleSearch() ? searchTypes.PEOPLE : (boardType ?? searchTypes.GENERAL);
      analytics.actionEvents.searchRequest({ keyword: typed, searchType }).dispatch();
    }, REPORT_PAUSE);
  };

  const search = (typed: string) => {
    if (searchAddressMode) dispatch(searchTypedAddress(typed));
    else if (searchMode) dispatch(searchTyped(typed));
  };

  return (
    <HeaderSearchInput
      mainColor={boardType && boardTypeColors[boardType]}
      {...(boardType && { searchPlaceholder: t(`search.empty_states.${boardType}.placeholder`) })}
      {...inputProps}
      searchMode={searchMode}
      value={text}
      onPress={searchMode ? undefined : press}
      onChange={typed => type(typed ?? '')}
      onChangeDebounced={typed => search(typed ?? '')}
      debounceTime={SEARCH_PAUSE}
      // The emptied field clears the search, and a search that was about to start doesn't.
      onCancel={() => setText('')}
    />
  );
}
