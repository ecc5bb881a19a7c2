import { useEffect, useState, type FunctionComponent, type ReactNode } from 'react';

/**
 * A component whose code loads when it is first drawn, and is there at once from then on. A failure goes to the error
 * boundary, and who tries again loads anew. (React would hold back for 300 ms what comes by `lazy`.)
 */
export function loadLater<Props extends object>(load: () => Promise<FunctionComponent<Props>>, meanwhile?: ReactNode) {
  let draw: FunctionComponent<Props> | undefined;

  return function LoadedLater(props: Props) {
    const [Loaded, setLoaded] = useState(() => draw);
    const [failure, setFailure] = useState<{ error: unknown }>();

    useEffect(() => {
      if (Loaded) return undefined;
      let isGone = false;
      load().then(
        component => {
          draw = component;
          if (!isGone) setLoaded(() => component);
        },
        (error: unknown) => !isGone && setFailure({ error }),
      );
      return () => {
        isGone = true;
      };
    }, [Loaded]);

    if (failure) throw failure.error;
    return Loaded ? <Loaded {...props} /> : meanwhile;
  };
}
