import type { PageSuggestion } from '@/components/shared/entity/pages/SuggestionItem';
import type { PageEditorForm } from '@/components/shared/PageEditor';
import type { PageRecord } from '@/core/records/community';

/**
 * What choosing something changes in the form. The same choice again leaves what was filled in meanwhile. `tags` are
 * those that every item of a list begins with.
 */
export function takeSuggestion(item: PageSuggestion, form: PageEditorForm, tags: string[] = []): PageEditorForm {
  const { isNewPage, title, mediaUrl, location, pageId, googlePlaceId } = item;
  // A new page isn't where the place is that was chosen before it.
  const isPlaceLeft = isNewPage && !form.isNewPage && Boolean(form.googlePlaceId);
  if (!item.id && pageId === form.pageId && title === form.title && !isPlaceLeft) return { isNewPage };
  return {
    isNewPage,
    pageId,
    title,
    mediaUrl,
    location: location ? { value: location } : null,
    googlePlaceId,
    tags,
    text: '',
    url: '',
    phoneNumber: '',
    extraInfo: undefined,
    isUserMedia: undefined,
    isAddressGooglePlaceId: undefined,
    spokenLanguages: undefined,
  };
}

/** How a page that exists can be reached. */
export const readContacts = ({ phones, website }: PageRecord) => ({
  phoneNumber: phones?.[0]?.number ?? '',
  url: website,
});

/** What is known of a page that exists. */
export const readPage = (page: PageRecord): PageEditorForm => ({
  ...readContacts(page),
  ...(page.media?.url && { mediaUrl: page.media.url }),
  tags: page.tags,
});
