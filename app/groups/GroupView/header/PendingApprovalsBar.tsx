import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { VardumIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import type { GroupRecord } from '@/core/records/community';
import { isRTL } from '@/core/text/direction';
import { numberWithCommas } from '@/core/text/numbers';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { memberTabs } from '../../ManageGroupMembers/memberTabs';
import { openMembersManagement } from '../../openMembers';

/** Leads administrators to those who want to join. */
export function PendingApprovalsBar({ group }: { group: GroupRecord }) {
  const { t } = useTexts();
  if (!Number(group.pendingCount)) return null;
  const text = t('groups.view.awaiting_approvals');
  const isRightToLeft = isRTL(text);
  return (
    <Touchable
      onPress={() => openMembersManagement(group, memberTabs.AWAITING_APPROVAL)}
      style={[turnedRow(isRightToLeft), styles.bar]}
      testID="pendingApprovalsBar">
      <View style={styles.count}>
        <Text bold size={11} lineHeight={14} color={vardumColors.white}>
          {numberWithCommas(group.pendingCount)}
        </Text>
      </View>
      <Text alignLocale size={15} numberOfLines={1} color={vardumColors.b30} style={styles.text}>
        {text}
      </Text>
      <VardumIcon name="right-arrow" size={14} color={vardumColors.b60} style={isRightToLeft && styles.turned} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: {
    gap: 10,
    width: '100%',
    minHeight: 45,
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: vardumColors.paleGreyTwo,
  },
  count: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 20,
    height: 20,
    paddingHorizontal: 5,
    borderRadius: 10,
    backgroundColor: vardumColors.red,
  },
  text: { flex: 1 },
  turned: { transform: [{ scaleX: -1 }] },
});
