import { StyleSheet, View } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { AwesomeIcon, Icon } from '@/components/kit/icons';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { EntityImagePlaceholder } from '@/components/media/EntityImagePlaceholder';
import { animationAssets } from '@/core/animationAssets';
import { compact } from '@/core/collections';
import type { NotificationRecord } from '@/core/records/notification';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import {
  notificationPostsEventActions as postActions,
  notificationsEventTypes as types,
  notificationsUsersEventActions as userActions,
} from '@/core/vocabulary/notifications';
import { Animation } from '@/platform/animation/animation';

import { getBadge } from './notificationBadge';

type Props = { notification: NotificationRecord };

/** Whom or what a notification is about, with a sign for what has happened. */
export function NotificationImage({ notification }: Props) {
  const badge = getBadge(notification);
  return (
    <View style={styles.box}>
      <MainPicture notification={notification} />
      {badge && (
        <View style={[styles.badge, { backgroundColor: vardumColors[badge.color] }]}>
          <Icon
            name={badge.icon}
            isAwesomeIcon={!badge.isOwnIcon}
            weight="solid"
            size={badge.size ?? 12}
            color={vardumColors.white}
            style={{ top: badge.top, left: badge.left }}
          />
        </View>
      )}
    </View>
  );
}

const aboutOwnDeals: (string | undefined)[] = [
  postActions.EXPIRING_SOON_DEAL,
  postActions.YOUR_EXPIRING_SOON_DEAL,
  postActions.POST_REACHED_VIEWS,
];

function MainPicture({ notification }: Props) {
  const { eventType, eventAction, actors = [], payload } = notification;
  const neighborhood = useUser()?.journey?.neighborhood;

  if (eventType === types.ALERT) {
    return (
      <View style={[styles.square, styles.alert]}>
        <AwesomeIcon name="briefcase" weight="solid" size={24} color={vardumColors.white} />
      </View>
    );
  }
  if (eventAction === userActions.COMPLETE_YOUR_PROFILE) {
    return (
      <Animation autoPlay source={animationAssets.notifications.complete_your_profile_cta} style={styles.square} />
    );
  }
  if (aboutOwnDeals.includes(eventAction)) {
    return (
      <View style={[styles.square, styles.deal]}>
        <AwesomeIcon name="tag" weight="solid" size={24} color={vardumColors.lightIndigo} />
      </View>
    );
  }
  if (eventAction === postActions.INACTIVE) {
    return (
      <View style={styles.square}>
        <EntityImagePlaceholder
          size="big"
          resizeMode="contain"
          entityType={payload?.entityType}
          postType={payload?.entitySubType}
          containerStyle={styles.clear}
        />
      </View>
    );
  }

  const ofActors = compact(actors.map(({ media }) => media?.thumbnail));
  const ofEvent = actors.length ? ofActors : compact([payload?.media?.thumbnail]);
  const isAboutPlace = eventType === types.NEIGHBORHOODS && neighborhood;
  const [actor] = actors;
  return (
    <Avatar
      size="big1"
      linkable={false}
      entityType={entityTypes.USER}
      entityId={actor?.id}
      name={actor?.name}
      themeColor={actor?.themeColor}
      thumbnails={isAboutPlace ? compact([neighborhood.media?.thumbnail]) : ofEvent}
      placeholder="common.empty_notification"
    />
  );
}

const styles = StyleSheet.create({
  box: { width: 55, height: 55 },
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 55,
    height: 55,
    borderRadius: 10,
    overflow: 'hidden',
  },
  alert: { backgroundColor: vardumColors.azure },
  deal: { backgroundColor: vardumColors.lightIndigo10 },
  clear: { backgroundColor: vardumColors.transparent },
  badge: {
    position: 'absolute',
    right: -8,
    bottom: -8,
    alignItems: 'center',
    justifyContent: 'center',
    width: 25,
    height: 25,
    borderRadius: 13,
  },
});
