import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { Checkbox } from '@/components/kit/inputs/Checkbox';
import { SwitchWithText } from '@/components/kit/inputs/SwitchWithText';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { FormTitle } from '@/components/shared/forms/FormTitle';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { groupPrivacyType, type GroupPrivacyType } from '@/core/vocabulary/groups';
import { useTexts } from '@/i18n/useTexts';

type Props = {
  privacyType: GroupPrivacyType;
  hideMemberList: boolean;
  onTogglePrivacy: () => void;
  onToggleMemberList: () => void;
};

const { PUBLIC, PRIVATE } = groupPrivacyType;

/** Whether a group is open to everybody, and if not, whether others see who is in it. */
export function PrivacySection({ privacyType, hideMemberList, onTogglePrivacy, onToggleMemberList }: Props) {
  const { t } = useTexts();
  const text = (key: string) => t(`groups.edit.group_type.${key}`);
  return (
    <View style={styles.section}>
      <FormTitle>{text('header')}</FormTitle>
      <Choice
        title={text('public_group_checkbox')}
        explanation={text('public_group_checkbox_label')}
        isChosen={privacyType === PUBLIC}
        onPress={onTogglePrivacy}
      />
      <Choice
        isLocked
        title={text('private_group_checkbox')}
        explanation={text('private_group_checkbox_label')}
        isChosen={privacyType === PRIVATE}
        onPress={onTogglePrivacy}
      />
      {privacyType === PRIVATE && (
        <SwitchWithText
          header={t('groups.edit.hide_members_list.label')}
          subHeader={t('groups.edit.hide_members_list.text')}
          active={!hideMemberList}
          onChange={onToggleMemberList}
          textColor={vardumColors.b30}
        />
      )}
    </View>
  );
}

type ChoiceProps = { title: string; explanation: string; isChosen: boolean; isLocked?: boolean; onPress: () => void };

function Choice({ title, explanation, isChosen, isLocked = false, onPress }: ChoiceProps) {
  const row = turnedRow(isRTL(title));
  return (
    <View style={[row, styles.choice]}>
      <Checkbox size="small" aria-label={title} value={isChosen} onChange={onPress} />
      <Touchable accessible={false} activeOpacity={1} onPress={onPress} style={styles.texts}>
        <View style={[row, styles.title]}>
          <Text medium alignLocale size={16} lineHeight={20} color={vardumColors.b30}>
            {title}
          </Text>
          {isLocked && <AwesomeIcon name="lock" weight="solid" size={14} color={vardumColors.b60} />}
        </View>
        <Text alignLocale size={13} lineHeight={18} color={vardumColors.b60}>
          {explanation}
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 15 },
  choice: { alignItems: 'flex-start', gap: 12 },
  texts: { flex: 1, gap: 3 },
  title: { gap: 8 },
});
