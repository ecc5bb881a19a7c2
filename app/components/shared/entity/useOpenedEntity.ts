import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useState } from 'react';

import { useNews } from '@/components/kit/hooks/useNews';
import { isLost, onRefusal } from '@/store/requests/refusals';
import { SignedOutError } from '@/store/session';

type Options<Entity, Loaded> = {
  /** What the store has of it: undefined while it is unknown, null once it was deleted here. */
  known?: Entity | null;
  /** The store never has it in part: without a connection, the screen lives on what is known. */
  isKnownWhole?: boolean;
  load: () => Promise<Loaded>;
  /** Once, with what the server has answered: the place for the view event. */
  onOpened?: (loaded: Loaded) => void;
};

/**
 * The entity that a screen is opened for: what is known of it at once, and all of it after a moment. While it loads
 * anew the screen keeps what it has. When a command is refused, it loads anew by itself, so that the screen offers what
 * the member still may do. The error boundary around the screen shows what can't be loaded, or was deleted meanwhile.
 */
export function useOpenedEntity<Entity, Loaded = Entity>({
  known,
  isKnownWhole = false,
  load,
  onOpened,
}: Options<Entity, Loaded>) {
  const navigation = use(NavigationContext);
  const [shown, setShown] = useState(known);
  const [failure, setFailure] = useState<{ error: unknown }>();
  if (known && known !== shown) setShown(known);

  const open = useEffectEvent(() => {
    load().then(onOpened, (error: unknown) => {
      const isBearable = error instanceof SignedOutError || (isKnownWhole && known && !isLost(error));
      if (!isBearable) setFailure({ error });
    });
  });
  useEffect(() => open(), []);

  const reload = async () => {
    await load().catch((error: unknown) => {
      if (isLost(error)) setFailure({ error });
    });
  };
  const reloadAfterRefusal = useEffectEvent(() => {
    if (navigation?.isFocused() ?? true) void reload();
  });
  useEffect(() => onRefusal(() => reloadAfterRefusal()), []);
  useNews(() => void reload());

  // Whoever deletes it on this very screen is led away by it.
  const findGone = useEffectEvent(() => {
    if (known === null && shown) setFailure({ error: new Error('404: it was deleted meanwhile') });
  });
  useEffect(() => navigation?.addListener('focus', () => findGone()), [navigation]);

  if (failure) throw failure.error;
  return { entity: known ?? shown ?? undefined, reload };
}
