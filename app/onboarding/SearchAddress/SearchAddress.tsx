import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { KeyboardAvoidingView } from '@/components/kit/inputs/KeyboardAvoidingView';
import { ItemErrorBoundary } from '@/components/kit/states/ItemErrorBoundary';
import { Spinner } from '@/components/kit/states/Spinner';
import { EmptySearch } from '@/components/shared/EmptySearch';
import { FailedLoading } from '@/components/shared/FailedLoading';
import type { ChosenAddress, AddressHit } from '@/core/records/search';
import { toPlainLetters } from '@/core/text/plainLetters';
import { uiConstants } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { ITEM_HEIGHT, SearchAddressResultRow } from '@/search/results/SearchAddressResultRow';
import { searchTypedAddress } from '@/search/typedSearch';
import { clearSearchAddress } from '@/store/actions/searchAddressActions';
import { ErrorModal } from '@/store/ErrorModal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

export type SearchAddressProps = {
  /** The list waits for it, and takes no second choice meanwhile. */
  onAddressChosen: (address: ChosenAddress) => void | Promise<void>;
  onExitWithNoSelection?: () => void;
  /** Drawn above the list; `onSelect` chooses as a press on a row does. */
  renderHeaderComponent?: (list: { onSelect: (result: AddressHit) => void }) => ReactNode;
  renderIcon?: (search: { query?: string | null }) => ReactNode;
  /** Shown while nothing has been asked. */
  placeholderText?: string;
  /** Shown as long as the search has no results. */
  defaultValues?: readonly AddressHit[];
  /** What lies between the top of the window and the list. */
  keyboardVerticalOffset?: number;
  /** Called after a choice has been taken. */
  onDone?: () => void;
};

/** What the address search in the store has found. Whoever shows it has said before what is searched. */
export function SearchAddress({
  onAddressChosen,
  onExitWithNoSelection,
  renderHeaderComponent,
  renderIcon,
  placeholderText,
  defaultValues = [],
  keyboardVerticalOffset = uiConstants.NAVBAR_HEIGHT,
  onDone,
}: SearchAddressProps) {
  const dispatch = useAppDispatch();
  const { t } = useTexts();
  const { isNeighborhoods, query, results, isSearching, typed = query } = useAppSelector(state => state.searchAddress);
  const isAddressChosen = useRef(false);

  const choose = async (result: AddressHit) => {
    if (isAddressChosen.current) return;
    isAddressChosen.current = true;
    const value = (isNeighborhoods ? result.name : result.description) ?? '';
    try {
      await onAddressChosen({ value, googlePlaceId: result.place_id, id: result.id });
    } catch {
      isAddressChosen.current = false;
      ErrorModal.showAlert();
      return;
    }
    onDone?.();
  };

  const close = useEffectEvent(() => {
    dispatch(clearSearchAddress());
    if (!isAddressChosen.current) onExitWithNoSelection?.();
  });
  useEffect(() => () => close(), []);

  /** How the search stands, where no result tells it. */
  const renderState = () => {
    if (isSearching) return <Spinner />;
    if (!results) return <FailedLoading onRetry={() => dispatch(searchTypedAddress(query ?? ''))} />;
    if (query) return <EmptySearch text={t('search_address.not_found', { query })} />;
    const subject = isNeighborhoods ? 'neighborhood' : 'address';
    return <EmptySearch text={placeholderText ?? t(`search_address.search_${subject}_placeholder`)} />;
  };

  const rows = results?.length ? results : defaultValues;
  // The default rows must not pass for what was searched.
  const isAnswerMissing = rows === defaultValues && (query !== '' || isSearching || !results);
  const isAnswered = !isSearching && query === typed.trim();
  /** Until then the rows may change under the finger, and a quick press would choose a wrong place. */
  const isMeant = ({ description = '' }: AddressHit) =>
    isAnswered || toPlainLetters(description).includes(toPlainLetters(typed));
  return (
    <KeyboardAvoidingView style={styles.page} keyboardVerticalOffset={keyboardVerticalOffset}>
      {renderHeaderComponent && <ListHeader render={renderHeaderComponent} onSelect={choose} />}
      <FlatList
        data={rows}
        keyExtractor={({ id, place_id, description }, index) => id ?? place_id ?? description ?? String(index)}
        renderItem={({ item, index }) => (
          <ItemErrorBoundary boundaryName="SearchAddressItem">
            <SearchAddressResultRow
              searchResult={item}
              searchQuery={query}
              renderIcon={renderIcon}
              disabled={!isMeant(item)}
              onPress={choose}
              testID={`searchAddressResult${index}`}
              style={styles.row}
            />
          </ItemErrorBoundary>
        )}
        getItemLayout={(_rows, index) => ({ length: ITEM_HEIGHT, offset: ITEM_HEIGHT * index, index })}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={rows.length > 0 && isAnswerMissing ? renderState() : null}
        ListEmptyComponent={<View style={styles.state}>{renderState()}</View>}
        contentContainerStyle={styles.content}
      />
    </KeyboardAvoidingView>
  );
}

type OnSelect = (result: AddressHit) => void;

const ListHeader = ({
  render,
  onSelect,
}: {
  render: (list: { onSelect: OnSelect }) => ReactNode;
  onSelect: OnSelect;
}) => render({ onSelect });

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: uiConstants.FOOTER_MARGIN_BOTTOM_ONBOARDING },
  row: { height: ITEM_HEIGHT, marginHorizontal: 15 },
  state: { flexGrow: 1, justifyContent: 'center' },
});
