import { useEffect, useEffectEvent, useRef } from 'react';

import type { PageRecord } from '@/core/records/community';
import { entityTypes } from '@/core/vocabulary/content';
import { editModes } from '@/core/vocabulary/interface';
import { getPage } from '@/store/actions/pageActions';
import { useAppDispatch } from '@/store/hooks';

import { canOfferDeal } from './changePage';
import type { DealEditorProps } from './dealSteps';
import type { PostEditorForm } from '../contract';
import { publisherKind } from '../postTo/postToValues';

/** Whoever has looked at another type meanwhile finds the deal as they left it. */
export const isTakenOver = ({ page, pageId }: PostEditorForm) => pageId !== undefined && page?.id === pageId;

/** Whoever opens a new deal may name the page that offers it; the deal takes over what is known of that page. */
export function useDealPage(props: DealEditorProps, onTakenOver: () => void) {
  const { form, publishAs, attachedMedia, updateForm, updateTemplateData } = props;
  const dispatch = useAppDispatch();
  const { page, pageId } = form;
  const takenOver = useRef(isTakenOver(form) ? pageId : undefined);

  const takeLoaded = useEffectEvent((loaded: PageRecord) => {
    // The member may have chosen another one meanwhile.
    if (!page) updateForm(canOfferDeal(loaded) ? { page: loaded } : { pageId: undefined });
  });
  const begin = useEffectEvent(() => {
    if (props.mode === editModes.EDIT || isTakenOver(form)) return undefined;
    if (publisherKind(publishAs) === entityTypes.PAGE) updateForm({ page: publishAs });
    else if (!page && pageId) return dispatch(getPage({ pageId }));
    return undefined;
  });
  useEffect(() => {
    // A failed request is reported by itself, and the member names the page.
    begin()?.then(
      ({ page: loaded }) => takeLoaded(loaded),
      () => undefined,
    );
  }, []);

  /** The page's picture gives way to the member's own, and goes with the page. */
  const takeMedia = ({ media }: Partial<PageRecord>) => {
    if (!attachedMedia.some(({ uploadId }) => uploadId)) return props.setMedia({ media });
    const index = attachedMedia.findIndex(({ uploadId }) => !uploadId);
    if (index >= 0) props.onRemoveMedia({ index });
  };
  const takeOver = useEffectEvent(() => {
    if (!page?.id || page.id === takenOver.current) return;
    takenOver.current = page.id;
    const { tags, address, googlePlaceId, phones, website } = page;
    takeMedia(page);
    updateTemplateData({ phones, website });
    updateForm({ pageId: page.id, tags: tags ?? [], location: { value: address?.fullAddress, googlePlaceId } });
    onTakenOver();
  });
  const shownId = page?.id;
  useEffect(() => takeOver(), [shownId]);
}
