import type { StyleProp, ViewStyle } from 'react-native';

import { EmptySearch } from '@/components/shared/EmptySearch';
import { i18n } from '@/i18n/i18n';
import { useAppSelector } from '@/store/hooks';

/** Stands where a search's results would, when the search has failed: its slot then holds null in their place. */
export function FailedSearch({ style }: { style?: StyleProp<ViewStyle> }) {
  const isOnline = useAppSelector(({ general }) => general.isOnline);
  const cause = isOnline ? 'default' : 'connection';
  return <EmptySearch text={i18n.t(`error_boundaries.${cause}.title`)} style={style} />;
}
