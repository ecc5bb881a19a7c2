import { useState } from 'react';
import { FlatList } from 'react-native';

import { isArraysContainsTheSameElements } from '@/core/collections';
import { filterTypes } from '@/core/vocabulary/filters';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { getUserUpperLevelCountries, selectMember } from '@/store/selectors/member';

import type { EditorProps } from './EditorProps';
import { editorStyles } from './editorStyles';
import { SearchBand } from './SearchBand';
import { toggle } from './toggle';
import { getFilteredResults, translateCountry } from '../../countrySearch';
import { FilterOptionRow } from '../FilterOptionRow';

/** The countries that the member's nationality group comes from. A country of origin is a single one. */
export function CountriesFilter({ filterType, isSingleChoice, chosen, color, change }: EditorProps) {
  const { t, locale } = useTexts();
  const [text, setText] = useState('');
  const countries = getUserUpperLevelCountries({ user: useAppSelector(selectMember) });
  const found = getFilteredResults(countries, text.trim());
  const codes = chosen.contextCountryCode ?? [];
  // Choosing none, or every single one, stands for all.
  const hasAll = filterType !== filterTypes.ORIGIN_COUNTRY;
  const isAll = hasAll && codes.length === 0;

  const choose = (code: number) => {
    const isOnly = (isSingleChoice || !hasAll) && !codes.includes(code);
    const next = isOnly ? [code] : toggle(codes, code);
    const isEvery = isArraysContainsTheSameElements(
      next,
      countries.map(({ countryCode }) => countryCode),
    );
    change({ contextCountryCode: hasAll && isEvery ? [] : next });
  };
  return (
    <>
      <SearchBand value={text} placeholder={t('filters.contextCountryCode.search')} color={color} onChange={setText} />
      <FlatList
        data={found.length > 0 ? found : countries}
        keyExtractor={({ alpha2 }) => alpha2}
        renderItem={({ item, index }) => (
          <FilterOptionRow
            index={hasAll ? index + 1 : index}
            text={translateCountry(item, locale)}
            isActive={isAll || codes.includes(item.countryCode)}
            activeColor={color}
            action={() => choose(item.countryCode)}
          />
        )}
        ListHeaderComponent={
          hasAll ? (
            <FilterOptionRow
              index={0}
              text={t('filters.community.all')}
              isActive={isAll}
              activeColor={color}
              action={() => change({ contextCountryCode: [] })}
            />
          ) : undefined
        }
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={editorStyles.content}
      />
    </>
  );
}
