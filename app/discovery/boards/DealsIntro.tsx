import { DealsIntroModal } from '@/posts/deals/DealsIntroModal';
import { updateHasViewedDeals } from '@/store/actions/generalActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** Shown to each member once. As long as the device hasn't said whether it was, it isn't. */
export function DealsIntro() {
  const dispatch = useAppDispatch();
  const isNew = useAppSelector(({ general }) => general.hasViewedDeals === false);
  return isNew && <DealsIntroModal isVisible onClose={() => dispatch(updateHasViewedDeals(true))} />;
}
