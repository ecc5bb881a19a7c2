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
import { shouldRestrictPostTypes } from '@/core/roles';
import { numberWithCommas } from '@/core/text/numbers';
import { vardumColors } from '@/core/tokens';
import { originTypes } from '@/core/vocabulary/analytics';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { uiColorDefinitions } from '@/core/vocabulary/looks';
import { screenNames } from '@/core/vocabulary/routes';
import { OwnCard } from '@/feed/suggestedItems/OwnCard';
import { useTexts } from '@/i18n/useTexts';
import { getTagName } from '@/search/filters/getTagName';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { useAppSelector } from '@/store/hooks';
import { slotPath } from '@/store/slots/paths';

import { readTags } from '../../readTags';
import { useDistinctTags } from '../../useDistinctTags';
import { useBoardPlace } from '../useBoardPlace';

/** All posts of a type, of one tag or of all, below those that the member has saved. In practice these are guides. */
export function PostListsView({ route }: ScreenProps<'PostListsView'>) {
  const { contextId, tags, selectedTheme = tags } = route.params;
  const postType = useNeededParam(route.params.postType, route);
  if (postType === undefined) return null;
  const [firstTag] = readTags(selectedTheme);
  return (
    <View style={styles.screen}>
      <ListHeader postType={postType} />
      <PostList {...{ postType, contextId, firstTag }} />
    </View>
  );
}

const createGuide = () =>
  navigationService.navigate(screenNames.PostEditor, {
    postType: postTypes.GUIDE,
    navigateToPostPage: true,
    isPickerHidden: true,
  });

function ListHeader({ postType }: { postType: string }) {
  const { t } = useTexts();
  const user = useUser();
  const count = useAppSelector(({ auth }) => Number(auth.appTotals?.[postType]));
  const title = t(`post_lists.screen_header.${postType}`);
  return (
    <Header
      hasBackButton
      title={count ? `${title} (${numberWithCommas(count)})` : title}
      rightComponent={
        !shouldRestrictPostTypes(user) && (
          <HeaderCreateButton
            text={t(`city.create_button.${postType}`, { defaults: [{ scope: 'city.create_button.default' }] })}
            onPress={createGuide}
            testID="createPost"
          />
        )
      }
    />
  );
}

type Props = { postType: string; contextId?: string; firstTag?: string };

function PostList({ postType, contextId, firstTag }: Props) {
  const texts = useTexts();
  const { t } = texts;
  const userId = useUser()?.id ?? '';
  const place = useBoardPlace();
  const knownTags = useDistinctTags({ postType, contextId });
  const tags = knownTags ?? noTags;
  const [chosenTag, setChosenTag] = useState(firstTag);
  // A caller may name one that no post has.
  const index = tags.findIndex(tag => tag === chosenTag);
  return (
    <EntityListsView
      componentColor={uiColorDefinitions[postType]}
      topSectionSubHeaderProps={{ leftText: t(`post_lists.top_sub_header.${postType}`) }}
      topSectionListProps={{
        reducerStatePath: slotPath('posts', 'savedPosts'),
        apiQuery: { domain: 'posts', key: 'getSavedPosts', params: { userId, postType, contextId } },
        normalizedSchema: 'POSTS',
        EntityComponent: SavedPost,
      }}
      bottomSectionSubHeaderProps={{ leftText: t(`post_lists.bottom_sub_header.${postType}`) }}
      optionsSelectorProps={{
        options: tags.map(tag => getTagName(texts, tag)),
        showOptionAll: true,
        selectedOptionIndex: index,
        updateParentSelectedOption: choice => setChosenTag(tags[choice.index]),
      }}
      bottomSectionListProps={{
        reducerStatePath: place,
        apiQuery: { domain: 'posts', key: 'getPosts', params: { postType, contextId, tags: tags[index] } },
        disableInitialFetch: firstTag !== undefined && !knownTags,
        normalizedSchema: 'POSTS',
        ListItemComponent: EntityCompactView,
        listItemProps: {
          entityType: entityTypes.POST,
          postType,
          originType: originTypes.POST_RESULT,
          isWithActorBar: postType === postTypes.GUIDE,
        },
        listEmptyState: (
          <GenericListEmptyState
            type={postType}
            headerText={t(`empty_states.${postType}.header`, { defaults: [{ scope: `${anyKind}.header` }] })}
            bodyText={t(`empty_states.${postType}.body`, { defaults: [{ scope: `${anyKind}.text` }] })}
          />
        ),
        listLoadingComponent: <EntitiesLoadingState type={EntitiesLoadingState.COMPONENT_TYPE.COMPACT} />,
      }}
    />
  );
}

const noTags: readonly string[] = [];

/** What an empty board says of posts whose type has no words of its own. */
const anyKind = 'city.city_filtered_results.empty_states.recommendation';

const SavedPost = (row: ListItemProps) => <OwnCard {...row} entityType={entityTypes.POST} />;

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo } });
