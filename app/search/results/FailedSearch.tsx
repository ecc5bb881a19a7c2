import type { StyleProp, ViewStyle } from 'react-native';

import { EmptySearch } from '@/components/shared/EmptySearch';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';

/** Stands where a search's results would, when the search has failed: its slot then holds null in their place. */
export function FailedSearch({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTexts();
  const isOnline = useAppSelector(({ general }) => general.isOnline);
  const cause = isOnline ? 'default' : 'connection';
  return <EmptySearch text={t(`error_boundaries.${cause}.title`)} style={style} />;
}
