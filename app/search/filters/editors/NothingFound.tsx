import { StyleSheet } from 'react-native';

import { Spinner } from '@/components/kit/states/Spinner';
import { EmptySearch } from '@/components/shared/EmptySearch';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { FailedSearch } from '../../results/FailedSearch';

type Props = {
  isSearching?: boolean;
  hasFailed?: boolean;
  query: string;
  /** While nothing is asked for. */
  invitation?: string;
};

/** Stands in the place of options that aren't there: yet, or at all. */
export function NothingFound({ isSearching = false, hasFailed = false, query, invitation }: Props) {
  const { t } = useTexts();
  if (isSearching) return <Spinner color={vardumColors.secondaryBlack} style={styles.spinner} />;
  if (hasFailed) return <FailedSearch />;
  const text = query ? t('search_address.not_found', { query }) : invitation;
  return text ? <EmptySearch text={text} /> : null;
}

const styles = StyleSheet.create({ spinner: { marginVertical: 40 } });
