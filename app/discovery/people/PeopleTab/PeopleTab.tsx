import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { GenericEmptyState } from '@/components/kit/states/emptyStates/GenericEmptyState';
import { UserEntityLoadingState } from '@/components/shared/entity/people/loadingStates';
import { UserEntityComponent } from '@/components/shared/entity/people/UserEntityComponent';
import { Lobby } from '@/components/shared/lobby/Lobby';
import type { FilterValues } from '@/core/records/filter';
import { vardumColors } from '@/core/tokens';
import { originTypes } from '@/core/vocabulary/analytics';
import { entityTypes } from '@/core/vocabulary/content';
import { filterValues } from '@/core/vocabulary/filters';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { FiltersExpandable } from '@/search/filters';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useAppSelector } from '@/store/hooks';
import { slotPath } from '@/store/slots/paths';

import { InviteBanner } from './InviteBanner';
import { describePeople, getKinds } from './peopleSearch';
import { readFilters } from './readFilters';
import { useReferralProgram } from '../useReferralProgram';

/** Members to get to know, and the search for others. */
export function PeopleTab({ route }: Pick<ScreenProps<'Discover'>, 'route'>) {
  const { t } = useTexts();
  const { initialFilters } = route.params;
  // An administrator who looks at another nationality group has no community there.
  const isVisiting = useAppSelector(({ general }) => Boolean(general.selectedNationalityGroup.id));
  const [filters, setFilters] = useState(() => (isVisiting ? EVERYWHERE : readFilters(initialFilters)));
  const [opened, setOpened] = useState(initialFilters);
  // A tab stays when it is opened anew, with other filters.
  if (opened !== initialFilters) {
    setOpened(initialFilters);
    if (!isVisiting) setFilters(readFilters(initialFilters));
  }
  const nationalityGroup = useUser()?.nationalityGroup;
  const requestCount = useAppSelector(({ friendships }) => friendships.friendRequestsNumber);
  const kinds = getKinds(filters, nationalityGroup);
  const program = useReferralProgram();

  return (
    <View style={styles.screen} testID="peopleTab">
      <Lobby
        {...describePeople(filters)}
        head={
          <InviteBanner
            isReferralProgramActive={program.isShown}
            maxRedeem={(program.maxUsers ?? 10) * (program.sumPerUser ?? 5)}
            currencyCode={program.currencyCode}
          />
        }
        filters={filters}
        onFilter={setFilters}
        foldsAt={145}
        renderBar={bar => (
          <FiltersExpandable
            {...bar}
            filterDefinitions={requestCount ? [{ ...friendRequests, counter: requestCount }, ...kinds] : kinds}
            hoodsParams={hoodsParams}
            entityType={entityTypes.USER}
            screenName={screenNames.PeopleTab}
            isWithAllCommunities
          />
        )}
        ListItemComponent={UserEntityComponent}
        listItemProps={{ originType: originTypes.DISCOVER, disableLocationNavigation: true }}
        ListLoadingComponent={<UserEntityLoadingState />}
        ListEmptyComponent={
          <GenericEmptyState
            iconName="cat"
            headerText={t('empty_states.users.header')}
            bodyText={t('empty_states.users.body')}
          />
        }
      />
    </View>
  );
}

const EVERYWHERE: FilterValues = { community: { id: filterValues.ALL } };

const friendRequests = {
  name: 'friendRequests',
  onPress: () => navigationService.navigate(screenNames.FriendRequests),
};

const hoodsParams = {
  reducerStatePath: slotPath('users', 'hoods'),
  apiQuery: { domain: 'users', key: 'getHoodsByUsers' },
} as const;

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo } });
