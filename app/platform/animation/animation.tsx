import type { AnimationItem } from 'lottie-web';
import { useEffect, useImperativeHandle, useLayoutEffect, useRef, type Ref } from 'react';
import { View } from 'react-native';

import type { AnimationHandle, AnimationProps } from './types';

type Props = AnimationProps & { ref?: Ref<AnimationHandle> };

/** The player loads with the first animation; what it is told before then it does afterwards. */
export function Animation({
  ref,
  source,
  autoPlay = false,
  loop = false,
  speed = 1,
  resizeMode = 'contain',
  style,
  testID,
  onEnd,
}: Props) {
  const container = useRef<HTMLDivElement>(null);
  const player = useRef<Promise<AnimationItem | undefined>>(undefined);
  const endListener = useRef(onEnd);

  useEffect(() => {
    endListener.current = onEnd;
  }, [onEnd]);

  // Before the handle below is given out: its first order may come at once.
  useLayoutEffect(() => {
    let isMounted = true;
    const created = import('lottie-web/build/player/lottie_light').then(({ default: lottie }) => {
      if (!isMounted || !container.current) return undefined;
      const item = lottie.loadAnimation({
        container: container.current,
        renderer: 'svg',
        animationData: structuredClone(source),
        autoplay: autoPlay,
        loop,
        rendererSettings: { preserveAspectRatio: `xMidYMid ${resizeMode === 'cover' ? 'slice' : 'meet'}` },
      });
      item.setSpeed(speed);
      item.addEventListener('complete', () => endListener.current?.());
      return item;
    });
    player.current = created;
    return () => {
      isMounted = false;
      void created.then(item => item?.destroy());
    };
  }, [source, autoPlay, loop, speed, resizeMode]);

  useImperativeHandle(ref, () => ({
    play: (from = source.ip, to = source.op) => void player.current?.then(item => item?.playSegments([from, to], true)),
    show: frame => void player.current?.then(item => item?.goToAndStop(frame, true)),
  }));

  return (
    <View style={style} testID={testID}>
      <div ref={container} style={{ width: '100%', height: '100%' }} />
    </View>
  );
}
