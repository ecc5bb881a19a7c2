import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDenormalizedData } from '@/components/kit/hooks/useDenormalizedData';
import { EmptyList } from '@/components/kit/states/emptyStates/EmptyList';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { EntityCompactView } from '@/components/shared/entity/compact/EntityCompactView';
import {
  EntityActionButton,
  EntityImageHeader,
  EntityListsView,
  EntityListsViewSubheader,
  EntityMediaHeader,
} from '@/components/shared/entity/lists';
import { EntitiesLoadingState } from '@/components/shared/entity/people/loadingStates';
import { UserRelatedEntityCard } from '@/components/shared/entity/rows/UserRelatedEntityCard';
import images from '@/core/images';
import type { GroupRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { slotPath } from '@/store/slots/paths';

import type { Examples } from '../examples';

const themes = ['family', 'health', 'travel', 'legal', 'lifestyle'];

function ImageHeader({ title, sentence, word }: { title: string; sentence: string; word: string }) {
  const [index, setIndex] = useState(-1);
  return (
    <EntityImageHeader
      image={images.neighborhood.default}
      title={title}
      subTitle={sentence}
      optionsList={themes}
      color={vardumColors.marigold}
      chosenIndex={index}
      selectOptionAction={setIndex}
      createAction={() => {}}
      createBtnText={word}
    />
  );
}

function GroupInStrip({ data }: ListItemProps) {
  const { name, media } = useDenormalizedData<GroupRecord>(data);
  return <UserRelatedEntityCard text={name} imageSrc={media?.thumbnail} />;
}

function Groups({ title, word }: { title: string; word: string }) {
  const [index, setIndex] = useState(-1);
  return (
    <EntityListsView
      componentColor={vardumColors.golden}
      createEntityButton={{ text: word, action: () => {} }}
      topSectionSubHeaderProps={{ leftText: title }}
      topSectionListProps={{
        apiQuery: { domain: 'groups', key: 'getUserGroupsOrFeaturedGroups' },
        reducerStatePath: slotPath('groups', 'myGroups'),
        EntityComponent: GroupInStrip,
        normalizedSchema: 'GROUPS',
      }}
      bottomSectionSubHeaderProps={{ leftText: title, badge: 7 }}
      optionsSelectorProps={{
        options: themes,
        showOptionAll: true,
        selectedOptionIndex: index,
        updateParentSelectedOption: choice => setIndex(choice.index),
      }}
      bottomSectionListProps={{
        apiQuery: { domain: 'groups', key: 'getSuggested', params: { tags: themes[index] } },
        reducerStatePath: slotPath('groups', 'suggestedGroups'),
        ListItemComponent: EntityCompactView,
        listItemProps: { entityType: 'group' },
        normalizedSchema: 'GROUPS',
        listLoadingComponent: <EntitiesLoadingState type="compact" />,
        listEmptyState: <EmptyList title={word} iconName="search-big" />,
      }}
    />
  );
}

export const examples: Examples = {
  'Titles of sections': ({ title, word }) => (
    <View style={styles.wide}>
      <EntityListsViewSubheader leftText={title} badge={12} badgeColor={vardumColors.golden} />
      <EntityListsViewSubheader
        leftText={title}
        rightButtonText={word}
        rightButtonColor={vardumColors.azure}
        rightButtonIconName="angle-right"
        rightButtonIconSize={16}
      />
    </View>
  ),
  'A picture above the list': words => (
    <View style={styles.wide}>
      <ImageHeader {...words} />
    </View>
  ),
  'A picture beside the title': ({ word, sentence }) => (
    <View style={styles.wide}>
      <EntityMediaHeader title={word} subtitle={sentence} image={images.city.event} />
    </View>
  ),
  'A whole screen: own groups, options and others': words => (
    <View style={styles.screen}>
      <Groups {...words} />
    </View>
  ),
  'To add one more': ({ word }) => <EntityActionButton text={word} color={vardumColors.blueberry} />,
};

const styles = StyleSheet.create({
  wide: { marginHorizontal: -15 },
  screen: { height: 700, marginHorizontal: -15 },
});
