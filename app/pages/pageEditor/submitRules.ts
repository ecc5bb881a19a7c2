import { pageEditorTypes, type PageEditorForm, type PageEditorType } from '@/components/shared/PageEditor';

const { PAGE, DEAL, DEAL_PAGE_CREATION } = pageEditorTypes;

/** In these the member makes a page of their own. */
export const isPageCreationFlow = (type: PageEditorType) => type === PAGE || type === DEAL_PAGE_CREATION;

/** The page is the one that offers a deal. */
export const isForDeal = (type: PageEditorType) => type === DEAL || type === DEAL_PAGE_CREATION;

/** Where the page must be the member's, one that exists can only be claimed. */
export const isClaimNeeded = (type: PageEditorType, { isNewPage, pageId }: PageEditorForm) =>
  !isNewPage && Boolean(pageId) && (isPageCreationFlow(type) || isForDeal(type));

/** The fields that are asked for; of a page that exists, its owner alone fills in one. */
export function getFields(type: PageEditorType, { pageId }: PageEditorForm, ownedByYou = false) {
  return { tags: !pageId, spokenLanguages: !pageId || ownedByYou, about: !pageId && type === PAGE };
}

export type PageField = keyof ReturnType<typeof getFields>;

export function findMissing(type: PageEditorType, form: PageEditorForm, ownedByYou?: boolean): PageField[] {
  const fields = getFields(type, form, ownedByYou);
  return [
    ...(fields.tags && !form.tags?.length ? ['tags' as const] : []),
    ...(fields.spokenLanguages && !form.spokenLanguages?.length ? ['spokenLanguages' as const] : []),
    ...(fields.about && !form.about?.trim() ? ['about' as const] : []),
  ];
}
