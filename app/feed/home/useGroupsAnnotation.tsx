import { useEffect, useEffectEvent, useState, type RefObject } from 'react';

import { useIsOnShow } from '@/components/kit/hooks/useIsOnShow';
import { annotationTypes } from '@/core/vocabulary/interface';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { closeAnnotationsModal, showAnnotationsModal, updateAnnotations } from '@/store/actions/generalActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { GroupsCarouselAnnotation } from './groups/GroupsCarouselAnnotation';
import type { HomeGroupsCarouselRef } from './groups/HomeGroupsCarousel';

/** The screen comes to rest before anything lies over it. */
const REST = 2000;

/** A carousel that hasn't appeared by then has failed, and must not keep the member from the rest. */
const PATIENCE = 4000;

/** Shows each member, once, that there are groups. As long as that is due, the screen should take no touches. */
export function useGroupsAnnotation(carousel: RefObject<HomeGroupsCarouselRef | null>) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const isOnShow = useIsOnShow();
  const hasSeen = useAppSelector(({ general }) => general.annotations.welcome ?? false);
  const isBeingWelcomed = useAppSelector(({ auth }) => Boolean(auth.newUser));
  const [phase, setPhase] = useState<'due' | 'started' | 'shown' | 'over'>(hasSeen ? 'over' : 'due');

  const end = () => {
    setPhase('over');
    dispatch(updateAnnotations({ welcome: true }));
  };

  const show = useEffectEvent(() => {
    const view = carousel.current?.refView;
    if (!view) return end();
    if (!isOnShow) return setPhase('over');
    view.measureInWindow((_left, componentTop) => {
      const annotation = {
        annotationType: annotationTypes.GROUPS,
        screenName: screenNames.HomeTab,
        origin: screenNames.HomeTab,
        renderComponent: () => <GroupsCarouselAnnotation />,
        componentTop,
        bannerProps: {
          title: t('annotations.home_groups_carousel.title'),
          text: t('annotations.home_groups_carousel.text'),
          delay: 200,
          onClose: end,
        },
      };
      dispatch(showAnnotationsModal(annotation));
      setPhase('shown');
    });
  });

  useEffect(() => {
    if (phase === 'shown' || phase === 'over' || (phase === 'due' && isBeingWelcomed)) return;
    const timer = phase === 'due' ? setTimeout(() => setPhase('over'), PATIENCE) : setTimeout(() => show(), REST);
    return () => clearTimeout(timer);
  }, [phase, isBeingWelcomed]);

  const cover = useEffectEvent(() => carousel.current?.showOverlay(true));
  const leave = useEffectEvent(() => {
    carousel.current?.showOverlay(false);
    dispatch(closeAnnotationsModal());
    setPhase('over');
  });
  // A link may open another screen, over which the hint would point to nothing.
  const isShown = phase === 'shown' && isOnShow;
  useEffect(() => {
    if (!isShown) return;
    // Only the copy moves then.
    const timer = setTimeout(() => cover(), 100);
    return () => {
      clearTimeout(timer);
      leave();
    };
  }, [isShown]);

  return {
    isWaiting: phase !== 'over',
    /** Once the member has been welcomed and the groups are on the screen. */
    start: () => setPhase(current => (current === 'due' ? 'started' : current)),
  };
}
