import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { GenericEmptyState } from '@/components/kit/states/emptyStates/GenericEmptyState';
import { EmptySearch } from '@/components/shared/EmptySearch';
import { OptionsSelector } from '@/components/shared/entity/options/OptionsSelector';
import { FailedLoading } from '@/components/shared/FailedLoading';
import { findImage } from '@/core/images';
import { addSpaceOnCapitalsAndCapitalize } from '@/core/text/casing';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { MAX_SEARCH_TERM } from '@/shell/navigation/appConstants';
import { useAppSelector } from '@/store/hooks';

import { SolutionSections } from '../SolutionSections';
import { RecentSearchTermRow } from './RecentSearchTermRow';
import { SectionHeader } from './SectionHeader';

export type SuggestionSettings = {
  isWithSolutionsTags?: boolean;
  isWithPopularTags?: boolean;
  isWithSavedTerms?: boolean;
  /** Drawn above all others. */
  SuggestedComponent?: ComponentType;
};

type Props = SuggestionSettings & {
  /** What alone is searched: a board, or "profile" for people. */
  kind?: string;
  /** The last search has come to nothing: it is run once more. */
  onRetry?: () => void;
  searchFor: (term: string) => void;
};

/** What a member may look for, until a search begins. */
export function Suggestions({
  isWithSolutionsTags = true,
  isWithPopularTags = false,
  isWithSavedTerms = true,
  SuggestedComponent,
  kind,
  onRetry,
  searchFor,
}: Props) {
  const { t } = useTexts();
  const terms = useAppSelector(({ search }) => search.searchTerms).slice(0, MAX_SEARCH_TERM);
  const popularTags = useUser()?.community?.popularTags ?? [];
  // A link may name a kind that has no search of its own.
  const invitation = kind && t(`search.empty_states.${kind}.header`, { defaultValue: '' });
  const hasPopularTags = !invitation && isWithPopularTags && popularTags.length > 0;
  const hasSolutions = !invitation && isWithSolutionsTags;
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={!hasSolutions && terms.length === 0 && styles.filling}>
      {onRetry && <FailedLoading onRetry={onRetry} style={styles.failure} />}
      {SuggestedComponent && <SuggestedComponent />}
      {isWithSavedTerms && (terms.length > 0 || !(hasPopularTags || onRetry)) && (
        <View>
          <SectionHeader>{t('search.suggestions_recent')}</SectionHeader>
          {terms.map(term => (
            <RecentSearchTermRow key={term} term={term} onPress={searchFor} />
          ))}
          {terms.length === 0 && <EmptySearch text={t('search.empty_state')} />}
        </View>
      )}
      {hasPopularTags && (
        <View>
          <SectionHeader>{t('search.suggestions_popular')}</SectionHeader>
          <OptionsSelector
            infiniteScroll={false}
            optionsList={popularTags}
            translationPath="shared.tags"
            selectOption={index => searchFor(addSpaceOnCapitalsAndCapitalize(popularTags[index]))}
            optionStyle={styles.tag}
            textStyle={styles.tagText}
            style={styles.tags}
          />
        </View>
      )}
      {hasSolutions && (
        <View style={styles.solutions}>
          <SolutionSections />
        </View>
      )}
      {invitation && (
        <GenericEmptyState
          image={findImage(`city.${kind}`)}
          imageStyle={styles.picture}
          headerText={invitation}
          bodyText={t(`search.empty_states.${kind}.body`)}
          style={terms.length === 0 && styles.filling}
        />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  filling: { flexGrow: 1 },
  failure: { flexGrow: 0 },
  tags: { marginTop: 15, paddingHorizontal: 15, backgroundColor: undefined },
  tag: { borderColor: vardumColors.green, backgroundColor: vardumColors.green },
  tagText: { color: vardumColors.white, fontWeight: 'bold' },
  solutions: { marginTop: 20 },
  picture: { width: 100, height: 100, marginBottom: 20 },
});
