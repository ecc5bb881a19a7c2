import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

import { hasNativeDriver } from '@/components/kit/layout/nativeDriver';
import { originTypes } from '@/core/vocabulary/analytics';
import { screenNames } from '@/core/vocabulary/routes';
import { keyboard } from '@/platform/keyboard/keyboard';
import { analytics } from '@/telemetry/analytics';

const analyticsNames = {
  form: 'NoNationality',
  submitted_waiting_list_form: 'AddToWaitingList',
  suggested_nationalities: 'SuggestedNationalities',
};

export type Scene = keyof typeof analyticsNames;

export const isScene = (name: unknown): name is Scene =>
  typeof name === 'string' && Object.hasOwn(analyticsNames, name);

const fade = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, { toValue, duration: 250, useNativeDriver: hasNativeDriver });

/** One screen shows one scene after another; the old one fades before the new one comes, piece by piece. */
export function useScenes(initialScene: Scene) {
  const [shown, setShown] = useState({ scene: initialScene });
  const requestedScene = useRef(initialScene);
  const [opacities] = useState(() => ({
    icon: new Animated.Value(0),
    title: new Animated.Value(0),
    form: new Animated.Value(0),
    content: new Animated.Value(0),
  }));
  const { icon, title, form, content } = opacities;

  const running = useRef<Animated.CompositeAnimation>(undefined);
  const interval = useRef(250);
  useEffect(() => {
    const entrance = Animated.stagger(interval.current, [
      fade(icon, 1),
      fade(title, 1),
      Animated.parallel([fade(form, 1), fade(content, 1)]),
    ]);
    running.current = entrance;
    interval.current = 150;
    entrance.start();
    return () => entrance.stop();
  }, [shown, icon, title, form, content]);

  const openScene = (next: Scene) => {
    if (next === requestedScene.current) return;
    requestedScene.current = next;
    keyboard.dismiss();
    // An animation that is overtaken would stop the new one as well.
    running.current?.stop();
    const flags = next === 'suggested_nationalities' ? [fade(icon, 0)] : []; // which have none above them
    const exit = Animated.sequence([
      ...flags,
      Animated.parallel([title, form, content].map(opacity => fade(opacity, 0))),
    ]);
    running.current = exit;
    exit.start(({ finished }) => {
      if (!finished) return;
      setShown({ scene: next });
      analytics.viewEvents
        .screenView({
          screenName: analyticsNames[next],
          origin: screenNames.NoNationality,
          originType: originTypes.ONBOARDING,
        })
        .dispatch();
    });
  };

  return { ...shown, openScene, opacities };
}
