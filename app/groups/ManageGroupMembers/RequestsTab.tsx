import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { EmptyList } from '@/components/kit/states/emptyStates/EmptyList';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { UsersList } from '@/components/shared/users/UsersList';
import images from '@/core/images';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { slotPath } from '@/store/slots/paths';

import type { MemberMarks } from './useMemberMarks';

type Props = { groupId: string; searchTerm: string; marks: MemberMarks };

/** Those who have asked to join, to be let in or not. */
export function RequestsTab({ groupId, searchTerm, marks }: Props) {
  const { t } = useTexts();
  const text = (key: string, values?: object) => t(`groups.edit.manage_group_members.${key}`, { ...values });
  return (
    <UsersList
      reducerStatePath={slotPath('groups', 'pendingMembers', groupId)}
      apiQuery={{ domain: 'groups', key: 'getPendingMembers', params: { groupId, name: searchTerm } }}
      dataMutator={marks.markAll}
      ListEmptyComponent={
        <EmptyList
          title={text('requests.empty_state.header')}
          text={text('requests.empty_state.text')}
          style={styles.empty}
        />
      }
      stateGetters={[marks.isApproved, marks.isRemoved]}
      stateComponents={[
        ({ user }) => <Joined text={text('member_joined', { name: user.name })} />,
        () => <Answer>{text('member_declined')}</Answer>,
      ]}
      renderRightComponent={({ user }) =>
        !marks.isApproved(user) &&
        !marks.isRemoved(user) && (
          <View style={styles.buttons}>
            <IconButton
              {...glyph}
              name="check"
              iconColor="white"
              aria-label={t('people.friendship_request.approve')}
              onPress={() => marks.approve(user)}
              style={[styles.button, styles.approve]}
              testID="approveMemberBtn"
            />
            <IconButton
              {...glyph}
              name="times"
              aria-label={t('people.friendship_request.decline')}
              onPress={() => marks.remove(user)}
              style={[styles.button, styles.decline]}
              testID="declineMemberBtn"
            />
          </View>
        )
      }
    />
  );
}

const glyph = { isAwesomeIcon: true, weight: 'solid', iconSize: 15 } as const;

const Answer = ({ children }: { children: string }) => (
  <Text alignLocale size={15} numberOfLines={2} color={vardumColors.b60} style={styles.text}>
    {children}
  </Text>
);

const Joined = ({ text }: { text: string }) => (
  <TurningRow text={text} style={styles.joined}>
    <Answer>{text}</Answer>
    <Image source={images.emoji.thumbUp} style={styles.thumb} />
  </TurningRow>
);

const styles = StyleSheet.create({
  empty: { paddingTop: 80, paddingBottom: 80, backgroundColor: vardumColors.white },
  buttons: { flexDirection: 'row', gap: 10 },
  button: { borderRadius: 9 },
  approve: { backgroundColor: vardumColors.green },
  decline: { borderWidth: 1, borderColor: vardumColors.b80 },
  joined: { gap: 8 },
  text: { flexShrink: 1 },
  thumb: { width: 20, height: 20 },
});
