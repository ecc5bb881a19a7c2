import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { InsiderBadge } from '@/components/kit/pictures/InsiderBadge';
import { Text } from '@/components/kit/texts/Text';
import type { JourneyRecord } from '@/core/records/member';
import { getTopUserRole } from '@/core/roles';
import { commonStyles, vardumColors } from '@/core/tokens';
import { componentNamesForAnalytics } from '@/core/vocabulary/analytics';

import { ArrivalLine } from './ArrivalLine';
import { CoverPicture } from './CoverPicture';
import { InstagramGallery } from './InstagramGallery';

type Props = {
  image?: string | null;
  thumbnail?: string | null;
  isViewingOwnProfile: boolean;
  /** There may still be a large picture. */
  isLoading: boolean;
  /** The texts stand on the plain screen. */
  isWithoutBackground: boolean;
  name?: string;
  roles?: readonly string[];
  rolePrefix?: string;
  journey?: JourneyRecord;
  /** Opens the member's gallery at the photo-sharing service. */
  instagramToken?: string | null;
  TopComponent?: ReactNode;
  ButtonsComponent?: ReactNode;
  handleAddImage: () => void;
  navigateToEditProfile: () => void;
};

/** The member's picture, with name, arrival and role on it. */
export function ProfileHeader({
  image,
  thumbnail,
  isViewingOwnProfile,
  isLoading,
  isWithoutBackground,
  name,
  roles,
  rolePrefix,
  journey,
  instagramToken,
  TopComponent,
  ButtonsComponent,
  handleAddImage,
  navigateToEditProfile,
}: Props) {
  const isRightToLeft = useIsRightToLeft();
  const topRole = getTopUserRole(roles);
  return (
    <View style={[styles.block, !isViewingOwnProfile && !image && !(isLoading && thumbnail) && styles.low]}>
      <CoverPicture {...{ name, image, thumbnail, isViewingOwnProfile, handleAddImage }} />
      {TopComponent ?? <View />}
      <View style={styles.lower}>
        <View style={[turnedRow(isRightToLeft), styles.row]}>
          <View style={styles.texts}>
            {/* The picture behind it takes the touches. On Android only a view lets them through, and no text. */}
            <View style={styles.untouched}>
              <Text
                bolder
                size={28}
                lineHeight={32}
                numberOfLines={3}
                role="heading"
                color={isWithoutBackground ? vardumColors.b30 : vardumColors.white}
                style={[styles.name, isRightToLeft && styles.right, !isWithoutBackground && commonStyles.textShadow]}
                testID="profileUserName">
                {name}
              </Text>
            </View>
            <ArrivalLine
              arrivedDate={journey?.arrivedDate}
              {...{ isViewingOwnProfile, isWithoutBackground, navigateToEditProfile }}
            />
            {topRole && (
              <InsiderBadge
                type={topRole}
                rolePrefix={rolePrefix}
                originEntity={componentNamesForAnalytics.USER_PROFILE}
                align={isRightToLeft ? 'right' : undefined}
                style={isRightToLeft ? styles.badgeOnRight : styles.badge}
              />
            )}
          </View>
          {ButtonsComponent ?? <View />}
        </View>
        {(isViewingOwnProfile || Boolean(instagramToken)) && (
          <InstagramGallery token={instagramToken} isDarkPlaceholder={isWithoutBackground} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { justifyContent: 'space-between', height: 480 },
  low: { height: 280 },
  lower: { gap: 15, paddingBottom: 15, pointerEvents: 'box-none' },
  row: {
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: 10,
    paddingHorizontal: 15,
    pointerEvents: 'box-none',
  },
  texts: { flex: 1, gap: 6, pointerEvents: 'box-none' },
  untouched: { pointerEvents: 'none' },
  name: { textAlign: 'left' },
  right: { textAlign: 'right' },
  // It grows out of the edge of the screen.
  badge: { marginLeft: -15 },
  badgeOnRight: { alignSelf: 'flex-end', marginRight: -15 },
});
