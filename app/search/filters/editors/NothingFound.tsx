import { StyleSheet } from 'react-native';

import { Spinner } from '@/components/kit/states/Spinner';
import { EmptySearch } from '@/components/shared/EmptySearch';
import { FailedLoading } from '@/components/shared/FailedLoading';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

type Props = {
  isSearching?: boolean;
  /** After a failure. */
  onRetry?: () => void;
  query: string;
  /** While nothing is asked for. */
  invitation?: string;
};

/** Stands in the place of options that aren't there: yet, or at all. */
export function NothingFound({ isSearching = false, onRetry, query, invitation }: Props) {
  const { t } = useTexts();
  if (isSearching) return <Spinner color={vardumColors.secondaryBlack} style={styles.spinner} />;
  if (onRetry) return <FailedLoading onRetry={onRetry} />;
  const text = query ? t('search_address.not_found', { query }) : invitation;
  return text ? <EmptySearch text={text} /> : null;
}

const styles = StyleSheet.create({ spinner: { marginVertical: 40 } });
