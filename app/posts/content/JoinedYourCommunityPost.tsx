import { ScrollView, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { sideways } from '@/components/kit/layout/sideways';
import { mirrored } from '@/components/kit/layout/TurningRow';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { Text } from '@/components/kit/texts/Text';
import { TruncatedMultiLineName } from '@/components/kit/texts/TruncatedMultiLineName';
import { Image } from '@/components/media/Image';
import { EntityAction } from '@/components/shared/entity/action/EntityAction';
import { openNewMembers } from '@/components/shared/entity/action/openNewMembers';
import { openProfile } from '@/components/shared/entity/actors';
import images from '@/core/images';
import type { MemberRecord } from '@/core/records/member';
import type { PostRecord } from '@/core/records/post';
import { isRTL } from '@/core/text/direction';
import { commonStyles, vardumColors } from '@/core/tokens';
import { componentNamesForAnalytics } from '@/core/vocabulary/analytics';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectIsAppAdmin } from '@/store/selectors/member';

import { cardFrame } from '../cardFrame';
import { PostFooter } from '../footer/PostFooter';
import { PostActionSheetButton } from '../menu/PostActionSheetButton';

type Props = { data: PostRecord; isPostPage?: boolean; originType?: string };

/** As many faces as the strip has room for; the last one gives way to the button that shows all. */
const TILES = 10;

/** Greets the members who have joined the community in the last days. */
export function JoinedYourCommunityPost({ data: post, isPostPage = false, originType }: Props) {
  const isAdmin = useAppSelector(selectIsAppAdmin);
  const { title, text } = post.payload ?? {};
  const { data: members = [], totalCount = members.length } = post.newUsers ?? {};
  const hasMore = totalCount > TILES;
  const turn = mirrored(isRTL(title));
  return (
    <View style={cardFrame(isPostPage)}>
      <Image source={images.communityJoined.post} resizeMode="stretch" style={styles.background} />
      <Text bold center size={24} lineHeight={30} role="heading" style={styles.title}>
        {title}
      </Text>
      <Text center size={18} lineHeight={24} style={styles.text}>
        {text}
      </Text>
      <ScrollView {...sideways} style={turn} contentContainerStyle={styles.strip}>
        {members.slice(0, hasMore ? TILES - 1 : TILES).map(member => (
          <View key={member.id} style={turn}>
            <Newcomer member={member} />
          </View>
        ))}
        {hasMore && (
          <View style={turn}>
            <ViewAll post={post} />
          </View>
        )}
      </ScrollView>
      <EntityAction
        data={post}
        contentType={postTypes.PASSIVE_POST}
        entityType={entityTypes.POST}
        isPostPage={isPostPage}
        originType={originType}
      />
      <PostFooter post={post} originType={originType} componentName={componentNamesForAnalytics.FOOTER} />
      {isAdmin && <PostActionSheetButton post={post} isPostPage={isPostPage} iconColor="b30" style={styles.menu} />}
    </View>
  );
}

const Newcomer = ({ member }: { member: MemberRecord }) => (
  <Touchable activeOpacity={1} aria-label={member.name} onPress={() => openProfile(member)} style={styles.tile}>
    <Avatar
      linkable={false}
      withInitials={false}
      name={member.name}
      thumbnail={member.media?.thumbnail}
      themeColor={member.themeColor}
      imageStyle={styles.face}
    />
    <Image source={images.people.avatar_mask} resizeMode="stretch" style={[styles.face, styles.mask]} />
    <TruncatedMultiLineName
      bold
      name={member.name}
      size={13}
      lineHeight={16}
      color={vardumColors.white}
      style={styles.name}
    />
  </Touchable>
);

function ViewAll({ post }: { post: PostRecord }) {
  const { t } = useTexts();
  return (
    <Touchable onPress={() => openNewMembers(post)} style={[styles.tile, styles.all]}>
      <AwesomeIcon name="eye" weight="solid" size={28} color={vardumColors.azure} />
      <Text bold center color={vardumColors.azure}>
        {t('posts.community_joined.view_all')}
      </Text>
    </Touchable>
  );
}

const tile = { width: 90, height: 110, borderRadius: 15 };

const styles = StyleSheet.create({
  background: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', borderRadius: 15 },
  title: { marginTop: 25, marginHorizontal: 40 },
  text: { marginTop: 5, marginHorizontal: 20 },
  strip: { gap: 10, paddingHorizontal: 10, paddingVertical: 15 },
  tile: { ...tile, ...commonStyles.tinyShadow },
  face: tile,
  mask: { position: 'absolute' },
  name: { position: 'absolute', left: 8, right: 8, bottom: 8 },
  all: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    borderWidth: 1,
    borderColor: vardumColors.b95,
    backgroundColor: vardumColors.white,
  },
  menu: { position: 'absolute', top: 10, left: 10 },
});
