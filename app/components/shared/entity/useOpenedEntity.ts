import { useEffect, useEffectEvent, useState } from 'react';

type Options<Entity, Loaded> = {
  /** What the store has of it; null once it was deleted here. */
  known?: Entity | null;
  load: () => Promise<Loaded>;
  /** Once, with what the server has answered: the place for the view event. */
  onOpened?: (loaded: Loaded) => void;
};

/**
 * The entity that a screen is opened for: what is known of it at once, and all of it after a moment. A failure goes to
 * the error boundary around the screen.
 */
export function useOpenedEntity<Entity, Loaded = Entity>({ known, load, onOpened }: Options<Entity, Loaded>) {
  const [failure, setFailure] = useState<{ error: unknown }>();

  const reload = () =>
    load().then(
      () => {},
      (error: unknown) => setFailure({ error }),
    );
  const open = useEffectEvent(() => {
    load().then(onOpened, (error: unknown) => setFailure({ error }));
  });
  useEffect(() => open(), []);

  if (failure) throw failure.error;
  return { entity: known ?? undefined, reload };
}
