import { StyleSheet, View } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { UserRelatedEntityCard } from '@/components/shared/entity/rows/UserRelatedEntityCard';
import type { GroupRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { groupType } from '@/core/vocabulary/groups';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppSelector } from '@/store/hooks';

import { hasNewPosts } from './newPosts';

const boldName = { bold: true, size: 14 };

/** A group at home, with a dot while it has new posts. */
export function GroupCarouselCard({ data: group }: ListItemProps<GroupRecord>) {
  const shouldShowPimple = useAppSelector(({ groups }) => hasNewPosts(group, groups.visitedGroups));
  const isRightToLeft = useIsRightToLeft();
  const { id, name, themeColor, media } = group;
  return (
    <View>
      <UserRelatedEntityCard
        isSecondary
        id={id}
        text={name}
        themeColor={themeColor}
        imageSrc={media?.source || media?.url || media?.thumbnail}
        textProps={boldName}
        onPress={() =>
          navigationService.navigate(screenNames.GroupView, {
            entityId: id,
            data: { name, themeColor },
            groupType: groupType.GROUP,
          })
        }
        style={styles.card}
      />
      {shouldShowPimple && (
        <View style={[styles.dot, isRightToLeft ? styles.atLeft : styles.atRight]} testID="newPostsDot" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginLeft: 5, marginRight: 5 },
  dot: {
    position: 'absolute',
    top: 7,
    width: 5,
    height: 5,
    borderRadius: 5,
    backgroundColor: vardumColors.pinkishRed,
  },
  atLeft: { left: 12 },
  atRight: { right: 12 },
});
