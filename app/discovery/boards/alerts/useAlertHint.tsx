import { useEffect, useEffectEvent, useState, type RefObject } from 'react';
import type { View } from 'react-native';

import { useIsOnShow } from '@/components/kit/hooks/useIsOnShow';
import { uiConstants } from '@/core/tokens';
import { annotationTypes } from '@/core/vocabulary/interface';
import { boardTypeColors } from '@/core/vocabulary/looks';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { closeAnnotationsModal, showAnnotationsModal, updateAnnotations } from '@/store/actions/generalActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { AlertCard } from './AlertCard';

/** The screen comes to rest before anything lies over it. */
const REST = 1000;

/** By then the copy lies over the card, which must not show below it. */
const COPY_ARRIVAL = 100;

/** How far the banner reaches up to the card. */
const OVERLAP = 10;

/** Explains the card of an alert, once to each member. */
export function useAlertHint(card: RefObject<View | null>, postType: string) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const isOnShow = useIsOnShow();
  const isDue = useAppSelector(({ general }) => !general.annotations.alert);
  const [isLaidOut, setIsLaidOut] = useState(false);
  const [isShown, setIsShown] = useState(false);
  const [isCovered, setIsCovered] = useState(false);

  const show = useEffectEvent(() =>
    card.current?.measureInWindow((_left, componentTop, _width, height) => {
      // Scrolled away: there will be another time.
      if (componentTop < uiConstants.NAVBAR_HEIGHT) return;
      const texts = `alert.${postType}.annotation`;
      const annotation = {
        annotationType: annotationTypes.ALERT,
        screenName: screenNames.CityResults,
        origin: screenNames.CityResults,
        renderComponent: () => <AlertCard isAnnotation postType={postType} />,
        componentTop,
        componentBottom: componentTop + height - OVERLAP,
        bannerProps: {
          type: 'bottom' as const,
          title: t(`${texts}.title`),
          text: t(`${texts}.text`),
          cta: t(`${texts}.cta`),
          ctaStyles: { backgroundColor: boardTypeColors[postType] },
          delay: 200,
          onClose: () => {
            setIsShown(false);
            dispatch(updateAnnotations({ alert: true }));
          },
        },
      };
      dispatch(showAnnotationsModal(annotation));
      setIsShown(true);
    }),
  );
  const isWaiting = isDue && isLaidOut && isOnShow && !isShown;
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => show(), REST);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  const leave = useEffectEvent(() => {
    dispatch(closeAnnotationsModal());
    setIsShown(false);
  });
  // A link may open another screen, over which the hint would point to nothing.
  const isPointing = isShown && isOnShow;
  useEffect(() => {
    if (!isPointing) return;
    const timer = setTimeout(() => setIsCovered(true), COPY_ARRIVAL);
    return () => {
      clearTimeout(timer);
      setIsCovered(false);
      leave();
    };
  }, [isPointing]);

  return { isCovered, start: () => setIsLaidOut(true) };
}
