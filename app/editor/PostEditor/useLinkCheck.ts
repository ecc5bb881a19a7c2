import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { postTypes } from '@/core/vocabulary/content';
import { editModes } from '@/core/vocabulary/interface';
import { cancelScraping, clearScraping, restoreScraping, scrapeUrl } from '@/store/actions/linkPreviewActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { findLink } from './findLink';
import type { OpenedEditor } from './openEditor';
import { getPlainText, type Written } from './sentText';
import { isLinkShown } from '../types/shownFields';

const PAUSE = 1000;

/** What an edited post has already. A share shows what it shares instead. */
const getLink = ({ mode, form, postData }: OpenedEditor) =>
  mode === editModes.EDIT && form.postType !== postTypes.SHARE ? postData.link?.url : undefined;

/** Shows what the first link of the text leads to, once the member stops typing. */
export function useLinkCheck({ opened, postType }: { opened: OpenedEditor; postType?: string }) {
  const dispatch = useAppDispatch();
  const preview = useAppSelector(({ urlScraping }) => urlScraping);
  /** What the last type with a preview was left with, and its text's link: null while that was still looked up. */
  const hidden = useRef<{ preview: typeof preview; link?: string | null }>(undefined);
  const [unchecked, setUnchecked] = useState<{ text: string }>();
  const link = getLink(opened);
  const [first] = useState(() => link && findLink(dispatch(getPlainText(opened.form))));
  // A preview that is deleted here doesn't come back with the next letter.
  const known = useRef(first);

  useEffect(() => {
    if (link) void dispatch(scrapeUrl({ url: link }));
    else dispatch(cancelScraping());
    return () => void dispatch(cancelScraping());
  }, [dispatch, link]);

  const check = useEffectEvent((written: string) => {
    const found = findLink(written);
    if (postType === postTypes.SHARE || found === known.current) return;
    known.current = found;
    if (found) void dispatch(scrapeUrl({ url: found }));
    else dispatch(clearScraping());
  });
  useEffect(() => {
    if (!unchecked) return;
    const timer = setTimeout(() => {
      check(unchecked.text);
      setUnchecked(undefined);
    }, PAUSE);
    return () => clearTimeout(timer);
  }, [unchecked]);

  /** It isn't known yet what will go with the post. */
  const isCheckingLink = unchecked !== undefined || preview.scraping;

  return {
    isCheckingLink,
    checkLink: (written: string) => setUnchecked({ text: written }),
    /** A type of post may show no preview. It comes back with one that does, unless the member had deleted it. */
    changeType: (written: Written) => {
      const [wasShown, isShown] = [postType, written.postType].map(isLinkShown);
      if (wasShown && isShown) return;
      const text = dispatch(getPlainText(written));
      const found = findLink(text);
      if (wasShown) {
        hidden.current = { preview, link: isCheckingLink ? null : found };
        if (preview.scraping) known.current = undefined;
      }
      // The link goes with the preview, unless the post had it under this very type.
      const isCleared = written.postType !== opened.form.postType;
      dispatch(restoreScraping(isShown ? hidden.current?.preview : { isCleared }));
      setUnchecked(isShown && found !== hidden.current?.link ? { text } : undefined);
    },
  };
}
