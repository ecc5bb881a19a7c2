import type { StyleProp, ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useBackOnline } from '@/components/kit/hooks/useBackOnline';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';

import { EmptySearch } from './EmptySearch';

type Props = { onRetry: () => void; style?: StyleProp<ViewStyle> };

/** Stands in the place of what couldn't be loaded. A press on it tries again, and so does the return of the connection. */
export function FailedLoading({ onRetry, style }: Props) {
  const { t } = useTexts();
  const isOnline = useAppSelector(({ general }) => general.isOnline);
  useBackOnline(onRetry);

  const cause = isOnline ? 'default' : 'connection';
  return (
    <Touchable onPress={onRetry} testID="failedLoading">
      <EmptySearch icon="retry" text={t(`error_boundaries.${cause}.title`)} style={style} />
    </Touchable>
  );
}
