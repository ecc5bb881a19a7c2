import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useAppStateEffect } from '@/components/kit/hooks/useAppStateEffect';
import { chat } from '@/core/storage/storedItems';
import { getStore } from '@/store/publishedStore';
import { watchMember } from '@/store/session';

const PAUSE = 1000;

type Options = {
  /** Looks for what the device holds from the last run. */
  isWanted: boolean;
  onFound: (text: string) => void;
};

/** Keeps what a member hasn't sent yet on the device, for each conversation, also when they leave in the middle. */
export function useStoredDraft(channelId: string, { isWanted, onFound }: Options) {
  const unsaved = useRef<{ text: string; timer: ReturnType<typeof setTimeout> }>(undefined);
  const [hasSignedOut] = useState(() => watchMember(getStore().getState));

  const save = (text: string) => {
    clearTimeout(unsaved.current?.timer);
    unsaved.current = undefined;
    if (!hasSignedOut()) void chat.update({ [channelId]: text });
  };

  const find = useEffectEvent(async () => {
    if (!isWanted) return;
    const drafts = await chat.get().catch(() => null);
    if (drafts?.[channelId]) onFound(drafts[channelId]);
  });
  const saveNow = useEffectEvent(() => {
    if (unsaved.current) save(unsaved.current.text);
  });
  useEffect(() => {
    void find();
    return () => saveNow();
  }, []);
  const { appState } = useAppStateEffect(() => {});
  useEffect(() => {
    if (appState !== 'active') saveNow();
  }, [appState]);

  return {
    saveSoon: (text: string) => {
      clearTimeout(unsaved.current?.timer);
      unsaved.current = { text, timer: setTimeout(() => save(text), PAUSE) };
    },
    forget: () => save(''),
  };
}
