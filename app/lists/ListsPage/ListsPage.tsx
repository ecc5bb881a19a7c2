import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { GenericListEmptyState } from '@/components/kit/states/emptyStates/GenericListEmptyState';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { EntityCompactView } from '@/components/shared/entity/compact/EntityCompactView';
import { EntityListsView } from '@/components/shared/entity/lists/EntityListsView';
import { EntitiesLoadingState } from '@/components/shared/entity/people/loadingStates';
import { Header } from '@/components/shared/headers/Header';
import { HeaderCreateButton } from '@/components/shared/headers/HeaderCreateButton';
import { compact } from '@/core/collections';
import type { ItemEntry } from '@/core/records/common';
import { shouldRestrictPostTypes } from '@/core/roles';
import { vardumColors } from '@/core/tokens';
import { originTypes } from '@/core/vocabulary/analytics';
import { entityTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { OwnCard } from '@/feed/suggestedItems/OwnCard';
import { useTexts } from '@/i18n/useTexts';
import { getTagName } from '@/search/filters/getTagName';
import { navigationService } from '@/shell/navigation/navigationService';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useAppSelector } from '@/store/hooks';
import { selectTopics } from '@/store/selectors/member';
import { slotPath } from '@/store/slots/paths';

const createList = () => navigationService.navigate(screenNames.PostEditor, { postType: entityTypes.LIST });

/** All lists: those that the member has saved above, then the others, about one topic or about all. */
export function ListsPage({ route }: ScreenProps<'ListsPage'>) {
  const texts = useTexts();
  const { t } = texts;
  const user = useUser();
  const count = useAppSelector(({ lists }) => lists.data?.totalCount ?? 0);
  const topicTags = compact((useAppSelector(selectTopics) ?? []).map(({ tags }) => tags?.[0]));
  const [tags, setTags] = useState(() => textOf(route.params?.tags) || undefined);

  const title =
    count > 0 ? t('list.list_of_lists.screen_header.other', { count }) : t('list.list_of_lists.screen_header.one');
  return (
    <View style={styles.screen}>
      <Header
        hasBackButton
        title={title}
        rightComponent={
          !shouldRestrictPostTypes(user ?? undefined) && (
            <HeaderCreateButton
              text={t('list.list_of_lists.create_button')}
              onPress={createList}
              testID="createListBtn"
            />
          )
        }
      />
      <EntityListsView
        topSectionSubHeaderProps={{ leftText: t('list.list_of_lists.top_sub_header') }}
        topSectionListProps={{
          reducerStatePath: slotPath('lists', 'savedLists'),
          apiQuery: { domain: 'lists', key: 'getSavedLists', params: { userId: user?.id ?? '' } },
          EntityComponent: SavedList,
        }}
        bottomSectionSubHeaderProps={{ leftText: t('list.list_of_lists.bottom_sub_header') }}
        optionsSelectorProps={{
          options: topicTags.map(tag => getTagName(texts, tag)),
          showOptionAll: true,
          selectedOptionIndex: tags === undefined ? -1 : topicTags.indexOf(tags),
          updateParentSelectedOption: ({ index }) => setTags(topicTags[index]),
        }}
        bottomSectionListProps={{
          reducerStatePath: slotPath('lists', 'data'),
          apiQuery: { domain: 'lists', key: 'getLists', params: { contextId: textOf(route.params?.contextId), tags } },
          ListItemComponent: EntityCompactView,
          listItemProps: { entityType: entityTypes.LIST, originType: originTypes.POST_RESULT, isWithActorBar: true },
          listEmptyState: (
            <GenericListEmptyState
              type={entityTypes.LIST}
              headerText={t('empty_states.list.header')}
              bodyText={t('empty_states.list.body')}
            />
          ),
          listLoadingComponent: <EntitiesLoadingState type={EntitiesLoadingState.COMPONENT_TYPE.COMPACT} />,
        }}
      />
    </View>
  );
}

const SavedList = ({ data, index }: ListItemProps<ItemEntry>) => (
  <OwnCard data={data.entity} index={index} entityType={entityTypes.LIST} />
);

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo } });
