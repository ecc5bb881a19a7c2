import { StatusBar } from 'expo-status-bar';
import { memo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useKeyboard } from '@/components/kit/hooks/useKeyboard';
import { ItemErrorBoundary } from '@/components/kit/states/ItemErrorBoundary';
import { rightToLeft, Text } from '@/components/kit/texts/Text';
import { EmptySearch } from '@/components/shared/EmptySearch';
import { HeaderSearchInput } from '@/components/shared/headers/HeaderSearchInput';
import { countries, type Country } from '@/core/countries/countries';
import { isRTL } from '@/core/text/direction';
import { uiConstants, vardumColors } from '@/core/tokens';
import { useTexts, type Texts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';

import { CountryRow } from './CountryRow';
import { getFilteredResults, translateCountry, type FoundCountry } from './countrySearch';

export type SearchCountryProps = {
  onSelectResult: (result: { country: FoundCountry }) => void;
  onClose?: () => void;
  /** Offered first, while nothing is typed. */
  suggestedCountries?: readonly FoundCountry[];
  /** Given all countries, answers those to choose from. Asked once. */
  customCountryMapping?: (countries: readonly Country[]) => readonly FoundCountry[];
  /** Whether the country's note may show, if it has one. */
  shouldRenderNote?: (country: FoundCountry) => boolean;
  selectedCountry?: Pick<Country, 'countryCode'> | null;
  /** Ticks the chosen country. */
  withActiveCheckbox?: boolean;
  mainColor?: string;
  isOnboarding?: boolean;
  searchPlaceholder?: string;
  closeButtonPlaceholder?: string;
};

const ROW_HEIGHT = 50;

const suggestedTitle = 'onboarding.search_country.suggested_title';

/** A country's note stands in the catalog under one of its names, such as "usa_note". */
const findNote = ({ t }: Texts, { name, synonyms }: Country) =>
  [name, ...synonyms]
    .map(each => each.toLowerCase().replaceAll(' ', '_'))
    .map(key => t(`onboarding.set_user_nationality.country_selector.${key}_note`, { defaultValue: '' }))
    .findLast(Boolean);

/** Finds a country by any of its names. */
export const SearchCountry = memo(function SearchCountry({
  onSelectResult,
  onClose,
  suggestedCountries = [],
  customCountryMapping,
  shouldRenderNote,
  selectedCountry,
  withActiveCheckbox = false,
  mainColor = vardumColors.green,
  isOnboarding = true,
  searchPlaceholder,
  closeButtonPlaceholder,
}: SearchCountryProps) {
  const texts = useTexts();
  const { t, locale } = texts;
  const [initialCountries] = useState(() => customCountryMapping?.(countries) ?? countries);
  const [query, setQuery] = useState('');
  const { isKeyboardShown, keyboardHeight } = useKeyboard();
  const found = getFilteredResults(initialCountries, query);

  const translate = (country: Country) => translateCountry(country, locale);

  const choose = (country: FoundCountry, adjustedName: string) => {
    keyboard.dismiss();
    onSelectResult({ country: { ...country, adjustedName } });
    setQuery('');
  };
  const close = () => {
    setQuery('');
    keyboard.dismiss();
    onClose?.();
  };

  // The other title is "A - Z" in most languages.
  const renderTitle = (key: string) => (
    <Text bold size={16} color={mainColor} style={[styles.title, isRTL(t(suggestedTitle)) && rightToLeft]}>
      {t(key)}
    </Text>
  );

  const suggestions = suggestedCountries.length > 0 && (
    <>
      {renderTitle(suggestedTitle)}
      {suggestedCountries.map((country, index) => (
        <CountryRow
          key={country.name}
          country={country}
          name={translate(country)}
          onPress={() => choose(country, translate(country))}
          testID={`suggestedCountryItem-${index}`}
        />
      ))}
    </>
  );

  const renderCountry = ({ item: country, index }: { item: FoundCountry; index: number }) => {
    const name = country.adjustedName ?? translate(country);
    return (
      <ItemErrorBoundary boundaryName="SearchCountryItem">
        <CountryRow
          country={country}
          name={name}
          query={query}
          note={shouldRenderNote?.(country) ? findNote(texts, country) : undefined}
          onPress={() => choose(country, name)}
          withActiveCheckbox={withActiveCheckbox}
          isActive={selectedCountry?.countryCode === country.countryCode}
          activeColor={mainColor}
          testID={`searchCountryItem-${index}`}
        />
      </ItemErrorBoundary>
    );
  };

  return (
    <View style={styles.page}>
      <StatusBar style="dark" />
      <View style={styles.header}>
        <HeaderSearchInput
          searchMode
          value={query}
          onChange={text => setQuery(text ?? '')}
          onCancel={() => setQuery('')}
          onPressClose={close}
          isSearchIcon={false}
          isOnboarding={isOnboarding}
          mainColor={mainColor}
          searchPlaceholder={searchPlaceholder}
          closeButtonPlaceholder={closeButtonPlaceholder}
          testId="searchCountryInput"
        />
      </View>
      <FlatList
        data={found}
        keyExtractor={({ name }) => name}
        renderItem={renderCountry}
        getItemLayout={(_countries, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
        // Few rows beyond the screen, so that typing stays light.
        windowSize={3}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={
          query.trim() ? null : (
            <>
              {suggestions}
              {renderTitle('onboarding.search_country.search_query_title')}
            </>
          )
        }
        ListEmptyComponent={
          <EmptySearch text={t('onboarding.search_country.no_country', { searchTerm: query })} style={styles.empty} />
        }
        ListFooterComponent={found.length > 1 ? <View style={isKeyboardShown ? styles.gap : styles.end} /> : null}
      />
      <View style={{ height: keyboardHeight }} />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { flexDirection: 'row', paddingHorizontal: 10, paddingBottom: 10 },
  title: { marginTop: 15, marginBottom: 5, marginHorizontal: 10 },
  empty: { justifyContent: 'flex-start' },
  gap: { height: 20 },
  end: { height: uiConstants.FOOTER_MARGIN_BOTTOM_ONBOARDING + 10 },
});
