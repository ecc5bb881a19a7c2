import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { pressWithSpace } from '@/components/kit/buttons/pressWithSpace';
import { useUser } from '@/components/kit/hooks/useUser';
import { AwesomeIcon } from '@/components/kit/icons';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { InsiderBadge } from '@/components/kit/pictures/InsiderBadge';
import { Text } from '@/components/kit/texts/Text';
import type { MemberRecord } from '@/core/records/member';
import { getTopUserRole } from '@/core/roles';
import { getUserCurrentlyLiveIn } from '@/core/text/homePlace';
import { vardumColors } from '@/core/tokens';
import { friendshipStatusType } from '@/core/vocabulary/codes';
import { componentNamesForAnalytics } from '@/core/vocabulary/interactions';
import { getYearsAgo } from '@/i18n/timesSince';
import { useTexts } from '@/i18n/useTexts';

type Props = {
  member: MemberRecord;
  isChosen: boolean;
  toggle: () => void;
};

const { REQUEST_SENT, REJECTED } = friendshipStatusType;

/** Somebody whom a newcomer may know, to be asked for friendship or not. */
export function SuggestedMember({ member, isChosen, toggle }: Props) {
  const ownUser = useUser();
  const { t, p } = useTexts();
  const { name, media, themeColor, roles, numOfMutualFriends = 0, journey, friendshipStatus } = member;
  const role = getTopUserRole(roles);
  const isInvited = isChosen || friendshipStatus === REQUEST_SENT || friendshipStatus === REJECTED;

  const place = getUserCurrentlyLiveIn({ user: member, ownUser });
  const arrivalDate = getYearsAgo(journey?.arrivedDate);
  const details = [
    { icon: 'map-marker-alt', text: place },
    {
      icon: 'user-friends',
      text: numOfMutualFriends > 0 && p(numOfMutualFriends, 'user_entity_component.mutual_friends'),
    },
    { icon: 'plane', text: arrivalDate && t('user_entity_component.arrival_date', { arrivalDate }) },
  ].filter(({ text }) => text);

  return (
    <View style={styles.card}>
      <Avatar
        size="large1"
        linkable={false}
        name={name}
        themeColor={themeColor}
        thumbnail={media?.thumbnail}
        style={styles.avatar}
        imageStyle={styles.avatar}
      />
      <View style={styles.column}>
        <View style={styles.header}>
          <View style={styles.titles}>
            <Text bold size={18} lineHeight={20} numberOfLines={2} color={vardumColors.b30}>
              {name}
            </Text>
            {role && (
              <InsiderBadge
                type={role}
                size={11}
                iconSize={11}
                originEntity={componentNamesForAnalytics.PEOPLE_TAB}
                style={styles.badge}
              />
            )}
          </View>
          <IconButton
            {...pressWithSpace(toggle)}
            isAwesomeIcon
            size="large"
            weight="solid"
            name={isInvited ? 'user-clock' : 'user-plus'}
            iconSize={15}
            iconColor={isInvited ? 'white' : 'green'}
            role="checkbox"
            aria-checked={isInvited}
            aria-label={name}
            onPress={toggle}
            style={[styles.toggle, isInvited && styles.invited]}
          />
        </View>
        {details.slice(0, 2).map(({ icon, text }) => (
          <View key={icon} style={styles.detail}>
            <AwesomeIcon name={icon} weight="solid" size={10} color={vardumColors.b70} style={styles.icon} />
            <Text size={13} numberOfLines={1} color={vardumColors.b30} style={styles.text}>
              {text}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 15,
    marginHorizontal: 15,
    padding: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: vardumColors.b70,
    backgroundColor: vardumColors.white,
  },
  avatar: { width: 100, height: 120, borderRadius: 10 },
  column: { flex: 1, gap: 4 },
  header: { flexDirection: 'row', gap: 10, marginBottom: 4 },
  titles: { flex: 1, gap: 6 },
  badge: { marginLeft: -15 },
  toggle: { borderWidth: 1, borderRadius: 20, borderColor: vardumColors.green },
  invited: { backgroundColor: vardumColors.green },
  detail: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 12, textAlign: 'center' },
  text: { flex: 1 },
});
