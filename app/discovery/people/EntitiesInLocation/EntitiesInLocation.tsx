import { StyleSheet, View } from 'react-native';

import { EmptyList } from '@/components/kit/states/emptyStates/EmptyList';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import { UserEntityLoadingState } from '@/components/shared/entity/people/loadingStates';
import { UserEntityComponent } from '@/components/shared/entity/people/UserEntityComponent';
import { isString } from '@/core/collections';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { textOf, type ParamsOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { slotPath } from '@/store/slots/paths';

/** Asks for those who live in a neighbourhood, or who live around a place or come from there. */
function describeMembers({ neighborhoodId, type, coordinates = [] }: ParamsOf<'EntitiesInLocation'>) {
  if (neighborhoodId) {
    return { domain: 'users', key: 'getUsers', params: { neighborhoodsIds: [neighborhoodId] } } as const;
  }
  const [longitude, latitude] = isString(coordinates) ? coordinates.split(',') : coordinates;
  return { domain: 'users', key: 'around', params: { type, latitude, longitude } } as const;
}

/** The members around a place. */
export function EntitiesInLocation({ route }: Pick<ScreenProps<'EntitiesInLocation'>, 'route'>) {
  const { t } = useTexts();
  const { name, neighborhoodId, coordinates } = route.params;
  // A link tells the place alone.
  const place = useNeededParam(textOf(name) ?? textOf(neighborhoodId) ?? textOf(coordinates), route);
  if (place === undefined) return null;
  return (
    <View style={styles.screen} testID="entitiesInLocation">
      <InfiniteScroll
        reducerStatePath={slotPath('users', 'around', place)}
        apiQuery={describeMembers(route.params)}
        ListItemComponent={UserEntityComponent}
        ListLoadingComponent={<UserEntityLoadingState />}
        ListEmptyComponent={
          <EmptyList title={t('neighborhoods.empty_state.header')} text={t('neighborhoods.empty_state.text')} />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo } });
