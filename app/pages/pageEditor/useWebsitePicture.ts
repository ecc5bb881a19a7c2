import { useEffect, useEffectEvent, useRef } from 'react';

import type { PageEditorProps } from '@/components/shared/PageEditor';
import { clearScraping, scrapeUrl } from '@/store/actions/linkPreviewActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { isPageCreationFlow } from './submitRules';

/** A page without a picture takes that of its website. Answers what to do when the member has written an address. */
export function useWebsitePicture({ type, form, updateForm }: PageEditorProps) {
  const dispatch = useAppDispatch();
  const preview = useAppSelector(({ urlScraping }) => urlScraping.data);
  const lastAsked = useRef<string>(undefined);

  const takePicture = useEffectEvent(() => {
    const mediaUrl = preview?.image?.url;
    // The preview may be that of another editor's link.
    if (mediaUrl && lastAsked.current && !form.mediaUrl) updateForm({ mediaUrl });
  });
  useEffect(() => takePicture(), [preview?.url]);

  return (url: string) => {
    if (isPageCreationFlow(type)) return;
    if (url && url !== lastAsked.current) {
      lastAsked.current = url;
      void dispatch(scrapeUrl({ url }));
    } else if (!url && preview) dispatch(clearScraping());
  };
}
