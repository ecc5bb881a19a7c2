import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { VardumIcon } from '@/components/kit/icons';
import { Separator } from '@/components/kit/layout/Separator';
import { sideways } from '@/components/kit/layout/sideways';
import { mirrored } from '@/components/kit/layout/TurningRow';
import { ItemErrorBoundary } from '@/components/kit/states/ItemErrorBoundary';
import { PlaceholderRectangle } from '@/components/kit/states/PlaceholderRectangle';
import { Text } from '@/components/kit/texts/Text';
import { EntityListsViewSubheader } from '@/components/shared/entity/lists/EntityListsViewSubheader';
import { UserCarouselItem } from '@/components/shared/entity/people/UserCarouselItem';
import { usePartitionLevel } from '@/components/shared/themes/usePartitionLevel';
import { commonStyles, vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { fetchTop } from '@/store/actions/pagedListActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getSlot, slotPath } from '@/store/slots/paths';

import type { Hood } from './HoodCover';

const MOST = 20;

/** Some of those who live in a neighbourhood, and the way to all of them. */
export function HoodMembers({ hood: { id = '', name = '' } }: { hood: Hood }) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const { width } = useWindowDimensions();
  const level = usePartitionLevel();
  const isRightToLeft = useIsRightToLeft();
  const turn = mirrored(isRightToLeft);
  const isOnline = useAppSelector(({ general }) => general.isOnline);
  const reducerStatePath = slotPath('users', 'around', name);
  const { data: members, totalCount = 0 } = useAppSelector(state => getSlot(state, reducerStatePath)) ?? {};

  const load = useEffectEvent(() => {
    const query = { domain: 'users', key: 'getUsers', params: { neighborhoodsIds: [id], perPage: MOST } } as const;
    // The placeholders stay until the connection is back.
    dispatch(fetchTop({ reducerStatePath, query })).catch(() => {});
  });
  useEffect(() => {
    if (isOnline) load();
  }, [id, isOnline]);

  const say = (key: string) => t(`neighborhood_view.${level}.${key}`, { count: totalCount });
  const showAll = () => navigationService.navigate(screenNames.EntitiesInLocation, { name, neighborhoodId: id });
  return (
    <View style={styles.section}>
      <EntityListsViewSubheader
        leftText={say('users_title')}
        rightButtonText={say('users_total')}
        rightButtonTextSize={13}
        rightButtonColor={vardumColors.skyBlue}
        rightButtonIconName={isRightToLeft ? 'angle-left' : 'angle-right'}
        rightButtonIconSize={13}
        rightButtonAction={showAll}
      />
      {members ? (
        <ScrollView {...sideways} style={turn} contentContainerStyle={styles.line}>
          {members.slice(0, MOST).map(member => (
            <ItemErrorBoundary key={member.id} boundaryName="UserCarouselItem">
              <UserCarouselItem
                id={member.id}
                name={member.name}
                thumbnail={member.media?.thumbnail ?? undefined}
                themeColor={member.themeColor}
                style={turn}
              />
            </ItemErrorBoundary>
          ))}
          <Touchable
            activeOpacity={0.8}
            hitSlop={0}
            onPress={showAll}
            style={[styles.all, turn]}
            testID="viewAllMembers">
            <VardumIcon name="location" size={46} color={vardumColors.skyBlue} />
            <Text bold center size={13} lineHeight={16} color={vardumColors.b30}>
              {say('view_all_card')}
            </Text>
          </Touchable>
        </ScrollView>
      ) : (
        <NeighborhoodUsersEmptyState style={styles.line} />
      )}
      <Separator height={0} style={[styles.separator, { width: width - 30 }]} />
    </View>
  );
}

/** As large as the members who are on their way. */
export const NeighborhoodUsersEmptyState = ({ style }: { style: StyleProp<ViewStyle> }) => (
  <ScrollView {...sideways} contentContainerStyle={style}>
    {[1, 2, 3, 4, 5].map(member => (
      <PlaceholderRectangle key={member} width={90} height={110} borderRadius={15} marginBottom={0} />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  section: { gap: 12, marginTop: 15 },
  line: { alignItems: 'flex-start', minHeight: 130, paddingHorizontal: 15 },
  all: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    width: 90,
    height: 110,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: vardumColors.b90,
    ...commonStyles.shadow,
  },
  separator: { alignSelf: 'center', borderBottomWidth: 0 },
});
