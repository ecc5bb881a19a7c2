import { StyleSheet, View } from 'react-native';

import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { useUser } from '@/components/kit/hooks/useUser';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { Text } from '@/components/kit/texts/Text';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { openProfile } from '@/components/shared/entity/actors';
import { UserDetailRow } from '@/components/shared/entity/people/UserDetailRow';
import type { MemberRecord } from '@/core/records/member';
import { getUserCurrentlyLiveIn } from '@/core/text/homePlace';
import { commonStyles, vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { approveFriendRequest, declineFriendRequest, markAsSeen } from '@/store/actions/friendshipActions';
import { useAppDispatch } from '@/store/hooks';

/** Somebody who would like to be the member's friend. Once answered, the card leaves the list. */
export function FriendshipRequestComponent({ data: requester, index }: ListItemProps<MemberRecord>) {
  const { t, p } = useTexts();
  const dispatch = useAppDispatch();
  const isRightToLeft = useIsRightToLeft();
  const place = getUserCurrentlyLiveIn({ user: requester, ownUser: useUser() });
  const { id: userId, name, media, themeColor, numOfMutualFriends = 0 } = requester;

  const answer = (respond: typeof approveFriendRequest) => () => {
    void dispatch(respond({ userId, name }));
    dispatch(markAsSeen());
  };
  return (
    <Touchable
      accessible={false} // what the card holds is reached one by one
      role="group"
      aria-label={name}
      activeOpacity={1}
      onPress={() => openProfile(requester)}
      style={[turnedRow(isRightToLeft), styles.card, index === 0 && styles.first]}
      testID={`friendRequest_${userId}`}>
      <Avatar
        size="large1"
        linkable={false}
        entityType={entityTypes.USER}
        name={name}
        themeColor={themeColor}
        thumbnail={media?.thumbnail}
        imageStyle={styles.picture}
      />
      <View style={styles.column}>
        <Text
          bold
          size={16}
          lineHeight={20}
          numberOfLines={1}
          color={vardumColors.b30}
          style={isRightToLeft ? styles.right : styles.left}>
          {name}
        </Text>
        {Boolean(place) && <UserDetailRow iconName="map-marker-alt" text={place} isRightToLeft={isRightToLeft} />}
        <UserDetailRow
          iconName="user-friends"
          text={
            numOfMutualFriends > 0
              ? p(numOfMutualFriends, 'people.friendship_request.mutual_friends')
              : t('people.friendship_request.empty_state')
          }
          isRightToLeft={isRightToLeft}
        />
        <View style={styles.buttons}>
          <Answer
            iconName="times"
            background={vardumColors.red10}
            color={vardumColors.red}
            onPress={answer(declineFriendRequest)}
            testID="declineFriendRequest">
            {t('people.friendship_request.decline')}
          </Answer>
          <Answer
            iconName="check"
            background={vardumColors.aquaMarineTwo10}
            color={vardumColors.green}
            onPress={answer(approveFriendRequest)}
            testID="approveFriendRequest">
            {t('people.friendship_request.approve')}
          </Answer>
        </View>
      </View>
    </Touchable>
  );
}

type AnswerProps = {
  children: string;
  iconName: string;
  background: string;
  color: string;
  onPress: () => void;
  testID: string;
};

const Answer = ({ background, color, ...button }: AnswerProps) => (
  <View style={styles.answer}>
    <NewTextButton
      {...button}
      size="small35"
      iconWeight="solid"
      iconSize={13}
      iconStyle={{ color }}
      customColor={background}
      textStyle={{ color }}
    />
  </View>
);

const styles = StyleSheet.create({
  card: {
    ...commonStyles.shadow,
    alignItems: 'flex-start',
    gap: 15,
    marginHorizontal: 15,
    marginBottom: 15,
    padding: 10,
    borderRadius: 10,
  },
  first: { marginTop: 15 },
  picture: { width: 100, borderRadius: 10 },
  column: { flex: 1, gap: 4 },
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 6 },
  // On a narrow phone the two stand one above the other.
  answer: { flexGrow: 1, flexBasis: 0, minWidth: 85 },
});
