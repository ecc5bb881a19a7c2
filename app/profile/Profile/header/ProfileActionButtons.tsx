import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { Icon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { AdminIndicator } from '@/components/shared/AdminIndicator';
import { useFriendship } from '@/components/shared/entity/people/useFriendship';
import type { MemberRecord } from '@/core/records/member';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

type OwnProps = {
  thumbnail?: string | null;
  navigateToEditProfile: () => void;
  handleAddImage: () => void;
};

type FriendshipProps = {
  /** With how the viewer stands with them. */
  member: MemberRecord;
  /** Opens the menu in which friends part. */
  unFriend: () => void;
};

type Props = OwnProps & FriendshipProps & { isViewingOwnProfile: boolean; isProfileLoaded: boolean };

/** The next step, beside the member's name. */
export function ProfileActionButtons({ isViewingOwnProfile, isProfileLoaded, member, unFriend, ...own }: Props) {
  if (isViewingOwnProfile) return isProfileLoaded && <OwnProfileButton {...own} />;
  const isKnown = isProfileLoaded || member.friendshipStatus !== undefined;
  return isKnown && <FriendshipButton {...{ member, unFriend }} />;
}

/** Another picture, or the way to edit the profile while there is none. */
function OwnProfileButton({ thumbnail, navigateToEditProfile, handleAddImage }: OwnProps) {
  const { t } = useTexts();
  return thumbnail ? (
    <Pill
      awesomeIconName="camera"
      label={t('profile.view.image_placeholder')}
      onPress={handleAddImage}
      testID="changeProfilePicture"
    />
  ) : (
    <Pill
      awesomeIconName="pencil-alt"
      label={t('profile.view.action_sheet.edit')}
      onPress={navigateToEditProfile}
      testID="editProfileButton"
    />
  );
}

/** How the two stand, and what can follow. */
function FriendshipButton({ member, unFriend }: FriendshipProps) {
  const { t } = useTexts();
  const { state, request, invite, askToCancel, askToRespond } = useFriendship(member);
  const sent = t('common.buttons.request_sent');

  switch (state) {
    case 'friends':
      return <Pill iconName="friends-" label={t('user_entity_component.friends')} onPress={unFriend} />;
    case 'sent':
      return <Pill text={sent} color={vardumColors.b80} onPress={askToCancel} />;
    case 'rejected':
      return <Pill text={sent} color={vardumColors.b80} />;
    case 'received':
      return <Pill iconName="friends-" text={t('common.buttons.respond')} onPress={askToRespond} />;
    case 'none':
      return request.isOffered ? (
        <View>
          <Pill iconName="add-friend" text={t('user_entity_component.add_button')} onPress={invite} />
          {request.isForAdmins && <AdminIndicator top={-3} start={-3} />}
        </View>
      ) : null;
  }
}

type PillProps = {
  iconName?: string;
  awesomeIconName?: string;
  text?: string;
  /** For a button without a text. */
  label?: string;
  color?: string;
  onPress?: () => void;
  testID?: string;
};

function Pill({
  iconName,
  awesomeIconName,
  text,
  label,
  color = vardumColors.white,
  onPress,
  testID = 'friendshipButton',
}: PillProps) {
  const icon = iconName ?? awesomeIconName;
  return (
    <Touchable
      aria-label={text ?? label}
      disabled={!onPress}
      onPress={onPress}
      style={[turnedRow(isRTL(text)), styles.pill, Boolean(text) && styles.wide]}
      testID={testID}>
      {icon !== undefined && (
        <Icon
          name={icon}
          isAwesomeIcon={awesomeIconName !== undefined}
          weight="solid"
          size={awesomeIconName ? 18 : 25}
          color={vardumColors.white}
        />
      )}
      {text !== undefined && (
        <Text size={15} lineHeight={20} numberOfLines={1} color={color}>
          {text}
        </Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    justifyContent: 'center',
    gap: 7,
    minWidth: 45,
    height: 45,
    borderWidth: 1,
    borderRadius: 45,
    borderColor: vardumColors.white50,
    backgroundColor: vardumColors.realBlack40,
  },
  wide: { paddingHorizontal: 15 },
});
