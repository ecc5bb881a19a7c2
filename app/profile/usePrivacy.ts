import { shallowEqual } from 'react-redux';

import { defaultPrivacyPermissions } from '@/core/vocabulary/members';
import { useAppSelector } from '@/store/hooks';
import { getSettings } from '@/store/selectors/settings';

/** Who may turn to the member, as the member has last chosen. */
export const usePrivacy = () =>
  useAppSelector(state => getSettings(state).privacy, shallowEqual) ?? defaultPrivacyPermissions;
