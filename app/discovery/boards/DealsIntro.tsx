import { useIsOnShow } from '@/components/kit/hooks/useIsOnShow';
import { DealsIntroModal } from '@/posts/deals/DealsIntroModal';
import { updateHasViewedDeals } from '@/store/actions/generalActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** Shown to each member once. As long as the device hasn't said whether it was, it isn't. */
export function DealsIntro() {
  const dispatch = useAppDispatch();
  // A link may open another screen, over which it would lie.
  const isOnShow = useIsOnShow();
  const isNew = useAppSelector(({ general }) => general.hasViewedDeals === false);
  return isNew && <DealsIntroModal isVisible={isOnShow} onClose={() => dispatch(updateHasViewedDeals(true))} />;
}
