import { Spinner } from '@/components/kit/states/Spinner';
import { SimpleHeader } from '@/components/shared/headers/SimpleHeader';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useAppSelector } from '@/store/hooks';
import { selectMemberId } from '@/store/selectors/member';

import { useOwnProfile } from '../useOwnProfile';
import { EditForm } from './EditForm';

/** Members edit their own profile. Whoever comes before it has loaded waits here. */
export function EditProfile({ route: { key, params } }: ScreenProps<'EditProfile'>) {
  const userId = useAppSelector(selectMemberId);
  const form = { focusField: textOf(params.focusField), onClose: () => navigationService.goBack({ key }) };
  if (params.data?.name) return <EditForm {...form} profile={params.data} />;
  return userId ? <LoadedForm {...form} userId={userId} /> : null;
}

type LoadedProps = { userId: string; focusField?: string; onClose: () => void };

function LoadedForm({ userId, ...form }: LoadedProps) {
  const { t } = useTexts();
  const profile = useOwnProfile(userId);
  if (profile) return <EditForm {...form} profile={profile} />;
  return (
    <>
      <SimpleHeader title={t('common.buttons.edit_profile')} cancelAction={form.onClose} />
      <Spinner />
    </>
  );
}
