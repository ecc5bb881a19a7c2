import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons';
import { CheckboxWithText } from '@/components/kit/inputs/CheckboxWithText';
import { SelectionsList } from '@/components/kit/inputs/SelectionsList';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { defaultPrivacyPermissions, friendRequestsPrivacyPermissions } from '@/core/vocabulary/members';
import { useTexts } from '@/i18n/useTexts';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { changeSettings } from '@/store/actions/settingsActions';
import { tellFailure } from '@/store/ErrorModal';
import { useAppDispatch } from '@/store/hooks';
import { analytics } from '@/telemetry/analytics';

import { SectionPage } from '../SettingsSection/SectionPage';
import { usePrivacy } from '../usePrivacy';

const { ALL, MALE, FEMALE, NONE } = friendRequestsPrivacyPermissions;

const BY_GENDER = 'byGender';

const genderPrivacyChoices: string[] = [MALE, FEMALE];

const isGender = (choice: string) => genderPrivacyChoices.includes(choice);

/** Who may send the member friend requests. Each choice is saved at once. */
export function PrivacySettings({ route }: ScreenProps<'PrivacySettings'>) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const { onChangePrivacy } = route.params;
  const privacy = usePrivacy();
  const { friendRequests = [] } = privacy;
  const [isGenderOpen, setIsGenderOpen] = useState(friendRequests.some(isGender));
  const selectedTypes = isGenderOpen ? friendRequests.filter(isGender) : friendRequests;
  const word = (key: string) => t(`profile.settings.privacy_screen.friend_requests.${key}`);

  const save = (choice: string) => {
    const chosen = { ...defaultPrivacyPermissions, ...privacy, friendRequests: [choice] };
    if (typeof onChangePrivacy === 'function') onChangePrivacy([choice]);
    else dispatch(changeSettings({ privacy: chosen }, { onlyChanged: true })).catch(tellFailure);
    analytics.actionEvents.updatePrivacySettings(chosen).dispatch();
  };
  const onCheckboxPress = (choice: string) => {
    setIsGenderOpen(choice === BY_GENDER || isGender(choice));
    if (choice !== BY_GENDER) save(choice);
  };

  const drawGenders = () =>
    isGenderOpen && (
      <View style={[turnedRow(isRTL(word('byGender.choices.male'))), styles.genders]}>
        {genderPrivacyChoices.map(choice => (
          <CheckboxWithText
            key={choice}
            text={word(`byGender.choices.${choice}`)}
            value={selectedTypes.includes(choice)}
            action={() => onCheckboxPress(choice)}
            renderIcon={drawDot}
            checkboxStyle={styles.circle}
            style={styles.gender}
          />
        ))}
      </View>
    );
  const choices = [
    { type: ALL, active: selectedTypes.includes(ALL) },
    { type: BY_GENDER, active: isGenderOpen, renderBottomComponent: drawGenders },
    { type: NONE, active: selectedTypes.includes(NONE) },
  ];
  return (
    <SectionPage title={word('title')} description={word('description')}>
      <View style={styles.list}>
        <SelectionsList
          definitions={choices.map(choice => ({
            ...choice,
            label: word(`${choice.type}.label`),
            text: word(`${choice.type}.description`),
          }))}
          onSelect={({ type }) => onCheckboxPress(type)}
        />
      </View>
    </SectionPage>
  );
}

const drawDot = () => <AwesomeIcon name="circle" weight="solid" size={10} color={vardumColors.white} />;

const styles = StyleSheet.create({
  list: { paddingHorizontal: 15 },
  genders: { gap: 25, paddingBottom: 15 },
  gender: { marginBottom: 0, paddingHorizontal: 0 },
  circle: { borderRadius: 25 },
});
