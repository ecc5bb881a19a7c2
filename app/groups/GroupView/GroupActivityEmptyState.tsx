import { StyleSheet, View } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons';
import { Text } from '@/components/kit/texts/Text';
import { isGroupMember } from '@/core/groupRoles';
import { vardumColors } from '@/core/tokens';
import { groupPrivacyType } from '@/core/vocabulary/groups';
import { useTexts } from '@/i18n/useTexts';

type Props = {
  /** The viewer's role in the group. */
  memberType?: string | null;
  /** The group's privacy. */
  groupType?: string;
};

/** Stands where a group has nothing to show, or not to this viewer. */
export function GroupActivityEmptyState({ memberType, groupType }: Props) {
  const { t } = useTexts();
  const isMember = isGroupMember(memberType);
  const isShut = !isMember && groupType === groupPrivacyType.PRIVATE;
  const kind = isMember ? 'member' : isShut ? 'private_group' : 'public_group';
  return (
    <View style={styles.ground}>
      {isShut && <AwesomeIcon name="ban" weight="solid" size={70} color={vardumColors.b80} />}
      <Text medium center size={22} lineHeight={30} color={vardumColors.b30}>
        {t(`groups.view.activity_empty_states.${kind}.header`)}
      </Text>
      <Text center size={15} lineHeight={20} color={vardumColors.b60}>
        {t(`groups.view.activity_empty_states.${kind}.text`)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: {
    flexGrow: 1,
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 50,
    paddingVertical: 65,
    backgroundColor: vardumColors.paleGreyTwo,
  },
});
