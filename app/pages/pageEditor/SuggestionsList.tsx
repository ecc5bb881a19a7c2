import { Animated, FlatList, StyleSheet, View } from 'react-native';

import { useAnimation } from '@/components/kit/hooks/useAnimation';
import { EmptyList } from '@/components/kit/states/emptyStates/EmptyList';
import { ItemErrorBoundary } from '@/components/kit/states/ItemErrorBoundary';
import { Spinner } from '@/components/kit/states/Spinner';
import { Text } from '@/components/kit/texts/Text';
import { SuggestionItem, type PageSuggestion } from '@/components/shared/entity/pages/SuggestionItem';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { useSuggestions } from './useSuggestions';

type Props = {
  searchText: string;
  onSelectionPress: (choice: { item: PageSuggestion }) => void;
  themeColor: string;
  withBorderTop?: boolean;
  /** One was pressed, and is still loading. */
  isWaiting?: boolean;
};

/** What the member may mean: a new page of that name, one that exists, or a place. */
export function SuggestionsList({ searchText, withBorderTop = true, isWaiting = false, ...rowProps }: Props) {
  const { t } = useTexts();
  const { results, isSearching } = useSuggestions(searchText);
  const arrival = useAnimation({ initialValue: 0, value: 1, duration: 500 });
  const translateY = arrival.interpolate({ inputRange: [0, 1], outputRange: [25, 0] });

  const top = (
    <>
      <View style={styles.creation}>
        <SuggestionItem
          isSecondaryStyle
          isCreatableItem
          themeColor={rowProps.themeColor}
          item={{ title: searchText, isNewPage: true }}
          onPressItem={rowProps.onSelectionPress}
          testID="createPageRow"
        />
      </View>
      <Text bold alignLocale size={16} lineHeight={20} color={vardumColors.b30} role="heading" style={styles.heading}>
        {t('searchable_form.suggestions_header')}
      </Text>
    </>
  );
  const empty = isSearching ? (
    <Spinner size="large" />
  ) : (
    <View style={styles.empty}>
      <EmptyList
        title={t('searchable_form.suggestions_empty_title')}
        text={t('searchable_form.suggestions_empty_text')}
        style={styles.noRows}
      />
    </View>
  );
  return (
    <Animated.View
      style={[
        styles.list,
        withBorderTop && styles.border,
        { opacity: arrival, transform: [{ translateY }] },
        isWaiting && styles.waiting,
      ]}>
      <FlatList
        data={results}
        keyExtractor={({ pageId, googlePlaceId }, index) => pageId ?? googlePlaceId ?? String(index)}
        renderItem={({ item }) => (
          <ItemErrorBoundary boundaryName="ListItemEntitySuggestedItem">
            <SuggestionItem item={item} themeColor={rowProps.themeColor} onPressItem={rowProps.onSelectionPress} />
          </ItemErrorBoundary>
        )}
        ListHeaderComponent={top}
        ListEmptyComponent={empty}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.rows}
        testID="listSuggestionItemScrollList"
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: vardumColors.white },
  border: { borderTopWidth: 1, borderTopColor: vardumColors.b90 },
  waiting: { opacity: 0.5, pointerEvents: 'none' },
  creation: { paddingTop: 15 },
  heading: { marginHorizontal: 15, marginBottom: 15 },
  rows: { paddingBottom: 30 },
  empty: { height: 250 },
  noRows: { justifyContent: 'flex-start', paddingTop: 50, paddingBottom: 0, backgroundColor: vardumColors.white },
});
