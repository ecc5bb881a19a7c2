import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { postTypes } from '@/core/vocabulary/content';
import { cancelScraping, clearScraping, scrapeUrl } from '@/store/actions/linkPreviewActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { findLink } from './findLink';

const PAUSE = 1000;

type Options = {
  postType?: string;
  /** The text that is edited, and the link that the post has already. */
  text?: string | null;
  link?: string;
};

/** Shows what the first link of the text leads to, once the member stops typing. */
export function useLinkCheck({ postType, text, link }: Options) {
  const dispatch = useAppDispatch();
  const isFetching = useAppSelector(({ urlScraping }) => urlScraping.scraping);
  const hasPreview = useAppSelector(({ urlScraping }) => Boolean(urlScraping.data));
  const [unchecked, setUnchecked] = useState<{ text: string }>();
  // A preview that the member has deleted doesn't come back with the next letter.
  const known = useRef(link && findLink(text ?? ''));

  useEffect(() => {
    if (link) void dispatch(scrapeUrl({ url: link }));
    else dispatch(cancelScraping());
    return () => void dispatch(cancelScraping());
  }, [dispatch, link]);

  const check = useEffectEvent((written: string) => {
    if (postType === postTypes.SHARE) return;
    const found = findLink(written);
    if (found && found !== known.current) void dispatch(scrapeUrl({ url: found }));
    if (!found && hasPreview) dispatch(clearScraping());
    known.current = found;
  });
  useEffect(() => {
    if (!unchecked) return;
    const timer = setTimeout(() => {
      check(unchecked.text);
      setUnchecked(undefined);
    }, PAUSE);
    return () => clearTimeout(timer);
  }, [unchecked]);

  return {
    checkLink: (written: string) => setUnchecked({ text: written }),
    /** For a type of post that shows no preview. */
    forgetLink: () => {
      setUnchecked(undefined);
      known.current = undefined;
      dispatch(clearScraping());
    },
    /** It isn't known yet what will go with the post. */
    isCheckingLink: unchecked !== undefined || isFetching,
  };
}
