import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/kit/pictures/Avatar';
import { InsiderBadge } from '@/components/kit/pictures/InsiderBadge';
import { useContextName } from '@/components/shared/themes/useContextName';
import type { AuthorRecord } from '@/core/records/common';
import { getTopUserRole } from '@/core/roles';
import { componentNamesForAnalytics } from '@/core/vocabulary/analytics';
import { useAppSelector } from '@/store/hooks';
import { selectNeighborhood } from '@/store/selectors/member';

import type { PostHeaderProps } from '../cardProps';
import { ContextStrip } from './ContextStrip';
import { DetailsLine } from './DetailsLine';
import { LocationLine } from './LocationLine';
import { getPlacement } from './placement';
import { TitleLine } from './TitleLine';
import { PostActionSheetButton } from '../menu/PostActionSheetButton';

/** The top of a post's card: whose it is, where it belongs, how old it is, and its menu. It never turns. */
export function PostHeader({
  post,
  showMenuBtn = true,
  actionSheetButton,
  screenContextType,
  activeHomeTab,
  refreshFeed,
  isPostPage,
}: PostHeaderProps) {
  const neighborhood = useAppSelector(selectNeighborhood);
  const contextName = useContextName(post.context);
  const context = post.context && { ...post.context, name: contextName };
  const placement = getPlacement({ ...post, context }, { screenContextType, neighborhood });
  const { actor } = post;
  const menu = { post, activeHomeTab, refreshFeed, isPostPage };
  return (
    <>
      <View style={styles.header}>
        <Avatar
          size="big1"
          entityId={actor?.id}
          entityType={actor?.type}
          name={actor?.name}
          themeColor={actor?.themeColor}
          thumbnail={actor?.media?.thumbnail}
        />
        <View style={styles.texts}>
          <View style={styles.row}>
            <View style={styles.left}>
              <TitleLine post={post} placement={placement} />
            </View>
            {showMenuBtn && (
              <View style={styles.menu}>
                {actionSheetButton ?? <PostActionSheetButton {...menu} iconName="more-horizontal" />}
              </View>
            )}
          </View>
          <View style={styles.row}>
            <View style={styles.left}>
              <LocationLine post={post} />
              <DetailsLine post={post} />
            </View>
            <RoleBadge actor={actor} />
          </View>
        </View>
      </View>
      <ContextStrip post={post} placement={placement} />
    </>
  );
}

function RoleBadge({ actor }: { actor?: AuthorRecord }) {
  const role = getTopUserRole(actor?.roles);
  return (
    role && (
      <InsiderBadge
        breakText
        type={role}
        tag={actor?.tags?.[0]}
        rolePrefix={actor?.rolePrefix}
        align="right"
        // Leaves the line beside it room for the age of the post.
        size={12}
        originEntity={componentNamesForAnalytics.POST}
        style={styles.badge}
      />
    )
  );
}

const PADDING = 15;

const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: 10, padding: PADDING },
  texts: { flex: 1 },
  row: { flexDirection: 'row', gap: 10 },
  left: { flex: 1 },
  // No higher than a line of the title.
  menu: { marginVertical: -5 },
  // Sticks to the edge of the card, clear of the menu; a long word breaks rather than hiding the age of the post.
  badge: { maxWidth: '65%', marginTop: 5, marginRight: -PADDING },
});
