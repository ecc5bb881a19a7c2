import { Pressable, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useUser } from '@/components/kit/hooks/useUser';
import { DashedBorder } from '@/components/kit/layout/DashedBorder';
import { ItemErrorBoundary } from '@/components/kit/states/ItemErrorBoundary';
import { Text } from '@/components/kit/texts/Text';
import { parseNamePlaceholder } from '@/components/shared/entity/texts/parseNamePlaceholder';
import { HtmlText } from '@/components/shared/richText/HtmlText';
import images from '@/core/images';
import type { PostRecord } from '@/core/records/post';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { componentNamesForAnalytics } from '@/core/vocabulary/analytics';
import { listPermissions, itemsSortTypes } from '@/core/vocabulary/lists';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { analytics } from '@/telemetry/analytics';

import { ListPollItem } from './ListPollItem';
import { getSharedPoll } from './sharedPoll';
import { usePollItems } from './usePollItems';
import { cardFrame } from '../cardFrame';
import { PostFooter } from '../footer/PostFooter';
import { ItemCtaHeader } from '../header/ItemCtaHeader';
import { PostActionSheetButton } from '../menu/PostActionSheetButton';

type Props = {
  data: PostRecord;
  isPostPage?: boolean;
  /** All of them when absent. */
  maxVisibleItems?: number;
  originType?: string;
};

/** A post that lets members vote in the list that it shares. */
export function PollPost({ data: post, isPostPage = false, maxVisibleItems = Infinity, originType }: Props) {
  const { t } = useTexts();
  const user = useUser();
  const list = getSharedPoll(post);
  const items = usePollItems(post, isPostPage);
  if (!list) return null;

  const { id: listId, name, description, creator, hasPermissions, media, totalItems = 0 } = list;
  const mayEdit = creator?.id === user?.id || hasPermissions?.includes(listPermissions.EDIT);
  const shown = items.slice(0, maxVisibleItems);
  const lastIndex = Math.min(maxVisibleItems, totalItems) - 1;

  const openList = () =>
    navigationService.navigate(screenNames.ListView, { entityId: listId, initialSortBy: itemsSortTypes.VOTERS });
  const viewMore = () => {
    analytics.actionEvents.listClickViewMore({ listId, listName: name }).dispatch();
    openList();
  };

  return (
    <View style={cardFrame(isPostPage)} testID="pollPost">
      <Pressable accessible={false} onPress={openList}>
        <ItemCtaHeader
          isTitleBold
          isPostPage={isPostPage}
          withCreatorAvatar={false}
          mediaUrl={media?.url}
          mediaSource={images.common.gradientGreenWithVardumLogo}
        />
        <Text bold center size={28} lineHeight={32} role="heading" style={styles.name}>
          {parseNamePlaceholder(list, user)}
        </Text>
        <DashedBorder />
        <HtmlText
          value={post.payload?.text || description || ''}
          lineHeight={24}
          textStyle={styles.text}
          wrapperStyle={styles.description}
        />
        {mayEdit && (
          <PostActionSheetButton
            post={post}
            isPostPage={isPostPage}
            iconColor="white"
            style={[styles.menu, isRTL(name) ? styles.left : styles.right]}
          />
        )}
      </Pressable>
      <View style={styles.items}>
        {shown.map((item, index) => (
          <ItemErrorBoundary key={item.id} boundaryName="ListItemEntitySuggestedItem">
            <ListPollItem animateEnter={!isPostPage} item={item} list={list} isLast={index === lastIndex} />
          </ItemErrorBoundary>
        ))}
        {totalItems > maxVisibleItems && (
          <Touchable onPress={viewMore} style={styles.more}>
            <Text center size={16} lineHeight={20} color={vardumColors.azure}>
              {t('posts.list_poll.see_more')}
            </Text>
          </Touchable>
        )}
      </View>
      <DashedBorder />
      <PostFooter post={post} originType={originType} componentName={componentNamesForAnalytics.FOOTER} />
    </View>
  );
}

const styles = StyleSheet.create({
  name: { marginTop: 10, marginBottom: 15, marginHorizontal: 15 },
  description: { marginVertical: 15, marginHorizontal: 15 },
  text: { fontSize: 18, lineHeight: 24, textAlign: 'center' },
  menu: { position: 'absolute', top: 10 },
  left: { left: 10 },
  right: { right: 10 },
  items: { paddingHorizontal: 15, paddingBottom: 15 },
  more: { alignSelf: 'center', marginTop: 15 },
});
