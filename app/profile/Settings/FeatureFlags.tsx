import { useTexts } from '@/i18n/useTexts';
import { changeFeatureFlag } from '@/shell/session/featureFlags';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { SettingSwitch } from '../SettingsSection/SettingSwitch';

/** Rows by their texts, and the flag that each one switches. */
const flagRows = [
  ['deals', 'canViewDeals'],
  ['referral_program', 'enableReferralProgram'],
  ['feeds_for_admins', 'feedsForAdmins'],
  ['disable_rich_text_editor', 'disableRichTextEditor'],
] as const;

/** What administrators switch on for themselves, on this device alone. */
export function FeatureFlags() {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const flags = useAppSelector(({ auth }) => auth.featureFlags);
  return flagRows.map(([key, flag]) => (
    <SettingSwitch
      key={key}
      title={t(`profile.settings.feature_flags.${key}`)}
      hint={t(`profile.settings.feature_flags.${key}_hint`, { defaultValue: '' })}
      value={flags[flag]}
      onChange={flagState => dispatch(changeFeatureFlag({ flag, flagState }))}
      testID={key}
    />
  ));
}
