import type { UserSettings } from '@/core/records/member';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { getSettings } from '@/store/selectors/settings';

import { useChangeSettings } from './useChangeSettings';
import { SettingSwitch } from '../SettingsSection/SettingSwitch';

type Section = 'notifications' | 'emailNotifications';
type Name<In extends Section> = keyof NonNullable<UserSettings[In]>;

/** Each kind of message with the name of its texts. */
const notificationSwitchDescriptor: [Name<'notifications'>, string][] = [
  ['likes', 'likes'],
  ['comments', 'comments'],
  ['friendRequests', 'friend_requests'],
  ['ongoingUpdates', 'ongoing_updates'],
  ['messages', 'messages'],
  ['groups', 'group_updates'],
  ['lists', 'list_updates'],
  ['tipRequests', 'tipRequest_updates'],
  ['inactivePosts', 'inactive_posts'],
  ['reviews', 'reviews'],
];

const emailSwitchDescriptor: [Name<'emailNotifications'>, string][] = [
  ['friendRequests', 'friend_requests'],
  ['unreadMessages', 'messages'],
  ['inactivePosts', 'inactive_posts'],
];

type RowProps = { section: Section; name: string; textKey: string };

function MessageSwitch({ section, name, textKey }: RowProps) {
  const { t } = useTexts();
  const changeSettings = useChangeSettings();
  const value = useAppSelector(state => new Map(Object.entries(getSettings(state)[section] ?? {})).get(name));
  const key = `profile.settings.${section}.${textKey}`;
  return (
    <SettingSwitch
      title={t(`${key}.label`, { defaultValue: t(key) })}
      hint={t(`${key}.description`, { defaultValue: '' })}
      value={value}
      onChange={next => changeSettings({ [section]: { [name]: next } })}
      testID={`${section}.${name}`}
    />
  );
}

const sectionOf = (section: Section, rows: [string, string][]) =>
  function SwitchSection() {
    return rows.map(([name, textKey]) => <MessageSwitch key={name} {...{ section, name, textKey }} />);
  };

export const NotificationsSection = sectionOf('notifications', notificationSwitchDescriptor);
export const EmailNotificationsSection = sectionOf('emailNotifications', emailSwitchDescriptor);
