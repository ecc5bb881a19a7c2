import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { ImageBottomRound } from '@/components/kit/pictures/ImageBottomRound';
import { Text } from '@/components/kit/texts/Text';
import type { AuthorRecord } from '@/core/records/common';
import { commonStyles, vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';

const measures = {
  small: { height: 93, avatar: 67, raise: 33 },
  medium: { height: 130, avatar: 95, raise: 63 },
};

type Props = {
  size?: keyof typeof measures;
  mediaUrl?: string;
  /** Where there is no `mediaUrl`. */
  mediaSource?: ImageSourcePropType;
  title?: string;
  subTitle?: string;
  isTitleBold?: boolean;
  withCreatorAvatar?: boolean;
  /** In place of the signed-in member. */
  user?: Pick<AuthorRecord, 'name' | 'media' | 'themeColor'> & { id?: string };
  /** A tap on the avatar opens the profile. */
  canNavigateToProfile?: boolean;
  isPostPage?: boolean;
};

/** The top of a card that invites the member to do something: a picture, with somebody's face on its edge. */
export function ItemCtaHeader({
  size = 'medium',
  mediaUrl,
  mediaSource,
  title,
  subTitle,
  isTitleBold = false,
  withCreatorAvatar = true,
  user,
  canNavigateToProfile = false,
  isPostPage = false,
}: Props) {
  const viewer = useUser();
  const { height, avatar, raise } = measures[size];
  const { id, name, media, themeColor } = user ?? viewer ?? {};
  const picture = mediaUrl ? { mediaUrl } : { source: mediaSource };
  return (
    <View>
      <ImageBottomRound {...picture} height={height} withBorderRadius={!isPostPage} />
      {withCreatorAvatar && (
        <View style={[styles.circle, { width: avatar, height: avatar, borderRadius: avatar, marginTop: -raise }]}>
          <Avatar
            size="large1"
            entityId={id}
            entityType={entityTypes.USER}
            name={name}
            themeColor={themeColor}
            thumbnail={media?.thumbnail}
            linkable={canNavigateToProfile}
            imageStyle={{ width: avatar - 2 * BORDER, height: avatar - 2 * BORDER, borderRadius: avatar }}
          />
        </View>
      )}
      {Boolean(title || subTitle) && (
        <View style={[styles.overPicture, { height }]}>
          <View>
            {Boolean(title) && (
              <Text alignLocale bold={isTitleBold} size={22} lineHeight={34} color={white} style={styles.title}>
                {title}
              </Text>
            )}
            {Boolean(subTitle) && (
              <Text alignLocale size={16} lineHeight={22} color={white} style={styles.subTitle}>
                {subTitle}
              </Text>
            )}
          </View>
        </View>
      )}
    </View>
  );
}

ItemCtaHeader.sizes = { SMALL: 'small', MEDIUM: 'medium' } as const;

const BORDER = 2;

const { white } = vardumColors;

const styles = StyleSheet.create({
  circle: {
    ...commonStyles.shadow,
    alignSelf: 'center',
    borderWidth: BORDER,
    borderColor: white,
    backgroundColor: white,
  },
  overPicture: {
    position: 'absolute',
    left: 15,
    right: 15,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  title: { ...commonStyles.textShadow, maxHeight: 100 },
  subTitle: { height: 30 },
});
