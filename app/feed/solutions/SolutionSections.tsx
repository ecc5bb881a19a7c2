import { useEffect, useEffectEvent } from 'react';

import { useIsOnShow } from '@/components/kit/hooks/useIsOnShow';
import { Spinner } from '@/components/kit/states/Spinner';
import { FailedLoading } from '@/components/shared/FailedLoading';
import { vardumColors } from '@/core/tokens';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { apiQuery } from '@/store/requests/apiQuery';
import { slotPath } from '@/store/slots/paths';

import { SolutionSectionContainer } from './SolutionSectionContainer';

const query = { domain: 'solutions', key: 'getSections' } as const;

/** The directory of what newcomers may need, as the server arranges it. It is loaded once. */
export function SolutionSections() {
  const dispatch = useAppDispatch();
  const slot = useAppSelector(({ solutions }) => solutions.sections);

  const load = () => {
    // A failure is in the logs.
    dispatch(apiQuery({ query, reducerStatePath: slotPath('solutions', 'sections') })).catch(() => {});
  };
  const loadOnce = useEffectEvent(() => {
    if (!slot?.loaded && !slot?.loading) load();
  });
  // After a failure each visit asks again, also of a tab, which stays.
  const isOnShow = useIsOnShow();
  useEffect(() => {
    if (isOnShow) loadOnce();
  }, [isOnShow]);

  if (!slot || slot.loading) return <Spinner color={vardumColors.green} />;
  if (!slot.loaded) return <FailedLoading onRetry={load} />;
  return slot.data?.map(section => <SolutionSectionContainer key={section.id} {...section} />);
}
