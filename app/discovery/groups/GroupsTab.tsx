import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { GenericListEmptyState } from '@/components/kit/states/emptyStates/GenericListEmptyState';
import { EntityCompactView } from '@/components/shared/entity/compact/EntityCompactView';
import { EntityListsView } from '@/components/shared/entity/lists/EntityListsView';
import { EntitiesLoadingState } from '@/components/shared/entity/people/loadingStates';
import { Header } from '@/components/shared/headers/Header';
import { HeaderCreateButton } from '@/components/shared/headers/HeaderCreateButton';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { screenGroupNames } from '@/core/vocabulary/routes';
import { featuredTypes } from '@/core/vocabulary/suggestions';
import { useTexts } from '@/i18n/useTexts';
import { getTagName } from '@/search/filters/getTagName';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { getSuggestedGroupsTags } from '@/store/actions/groupActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { slotPath } from '@/store/slots/paths';

import { OwnGroup } from './OwnGroup';
import { readTags } from '../readTags';

const createGroup = () => navigationService.navigate(screenGroupNames.CREATE_GROUP_MODAL);

/** All groups: the member's own above, then those that are suggested, of one theme or of all. */
export function GroupsTab({ route }: ScreenProps<'Groups'>) {
  const { t } = useTexts();
  const [theme] = readTags(route.params.tags);
  return (
    <View style={styles.screen}>
      <Header
        hasBackButton
        rightComponent={
          <HeaderCreateButton text={t('groups.create_button')} onPress={createGroup} testID="createGroupBtn" />
        }
      />
      {/* A tab stays when it is opened anew, with another theme. */}
      <GroupsLobby key={theme} firstTheme={theme} />
    </View>
  );
}

function GroupsLobby({ firstTheme }: { firstTheme?: string }) {
  const texts = useTexts();
  const { t } = texts;
  const dispatch = useAppDispatch();
  const userId = useUser()?.id ?? '';
  const tags = useAppSelector(({ groups }) => groups.suggestedGroupsTags.data) ?? noTags;
  const [theme, setTheme] = useState(firstTheme);

  useEffect(() => {
    // Without themes the lobby does its work all the same; the failure has been reported.
    dispatch(getSuggestedGroupsTags()).catch(() => {});
  }, [dispatch]);

  return (
    <EntityListsView
      componentColor={vardumColors.golden}
      topSectionSubHeaderProps={{ leftText: t('groups.sub_tabs.sub_tab_2') }}
      topSectionListProps={{
        reducerStatePath: slotPath('groups', 'myGroups'),
        apiQuery: { domain: 'groups', key: 'getManagedAndRecent', params: { userId } },
        normalizedSchema: 'GROUPS',
        EntityComponent: OwnGroup,
      }}
      bottomSectionSubHeaderProps={{ leftText: t('groups.sub_tabs.sub_tab_1') }}
      optionsSelectorProps={{
        options: tags.map(tag => getTagName(texts, tag)),
        showOptionAll: true,
        optionAllCustomName: t('themes.suggested'),
        selectedOptionIndex: theme === undefined ? -1 : tags.indexOf(theme),
        updateParentSelectedOption: ({ index }) => setTheme(tags[index]),
      }}
      bottomSectionListProps={{
        reducerStatePath: slotPath('groups', 'suggestedGroups'),
        apiQuery: {
          domain: 'groups',
          key: 'getSuggested',
          params: { theme, featuredIn: theme ? undefined : featuredTypes.ENTITY_LOBBY },
        },
        normalizedSchema: 'GROUPS',
        ListItemComponent: EntityCompactView,
        listItemProps: { entityType: entityTypes.GROUP },
        listEmptyState: (
          <GenericListEmptyState
            type={entityTypes.GROUP}
            headerText={t('empty_states.group.header')}
            bodyText={t('empty_states.group.body')}
          />
        ),
        listLoadingComponent: <EntitiesLoadingState type={EntitiesLoadingState.COMPONENT_TYPE.COMPACT} />,
      }}
    />
  );
}

const noTags: string[] = [];

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo } });
