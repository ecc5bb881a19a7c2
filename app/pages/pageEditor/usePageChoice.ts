import { useRef } from 'react';

import { useIsOpen } from '@/components/kit/hooks/useIsOpen';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import type { PageSuggestion } from '@/components/shared/entity/pages/SuggestionItem';
import { pageEditorTypes, type PageEditorProps } from '@/components/shared/PageEditor';
import { getPage } from '@/store/actions/pageActions';
import { useAppDispatch } from '@/store/hooks';
import { placesService } from '@/store/requests/placesService';

import { readPage, takeSuggestion } from './pageChoice';

/** Fills the form with what is known of the page or place that the member chooses. */
export function usePageChoice(props: PageEditorProps, onChosen: () => void) {
  const { type, form, updateForm, onSelectExistingPage } = props;
  const dispatch = useAppDispatch();
  /** Those of the list, for which an item is chosen. */
  const listTags = useRef<string[]>(undefined);

  // Whoever leaves while a page still loads has changed their mind.
  const isOpen = useIsOpen();

  /** Nothing when the host has taken the page. */
  async function learnAbout({ pageId, googlePlaceId, mediaUrl }: PageSuggestion) {
    if (pageId) {
      const { page } = await dispatch(getPage({ pageId, resetData: false }));
      const isTaken = isOpen.current && (await onSelectExistingPage?.(page));
      return isTaken ? undefined : readPage(page);
    }
    if (!googlePlaceId) return {};
    const [place, photo] = await Promise.all([
      placesService.getPlaceDetails({ googlePlaceId }),
      mediaUrl ? placesService.findPublicPhoto(mediaUrl) : undefined,
    ]);
    return { phoneNumber: place?.formatted_phone_number ?? '', url: place?.website ?? '', mediaUrl: photo };
  }

  const { submit, isBusy } = useSubmit(async (item: PageSuggestion) => {
    if (type === pageEditorTypes.LIST_ITEM) listTags.current ??= form.tags ?? undefined;
    const known = await learnAbout(item);
    if (!known || !isOpen.current) return;
    updateForm({ ...takeSuggestion(item, form, listTags.current), ...known });
    onChosen();
  });
  return { choose: submit, isChoosing: isBusy };
}
