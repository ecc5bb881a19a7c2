import { useState } from 'react';

import { useUser } from '@/components/kit/hooks/useUser';
import type { PageEditorForm } from '@/components/shared/PageEditor';
import type { ListRecord } from '@/core/records/community';
import { activationTypes } from '@/core/vocabulary/activations';
import { entityTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import type { ParamsOf } from '@/shell/navigation/screenProps';
import { addHiddenPost } from '@/shell/session/hiddenItems';
import { addItemToList } from '@/store/actions/listActions';
import { editPage } from '@/store/actions/pageActions';
import { ErrorModal } from '@/store/ErrorModal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { apiCommand } from '@/store/requests/apiCommand';
import { apiQuery } from '@/store/requests/apiQuery';
import { selectPage } from '@/store/selectors/entities';

type Options = { list: ListRecord; form: PageEditorForm; params?: ParamsOf<'AddListItem'> };

/** Adds what the form holds to the list, unless the list has it already. */
export function useNewItem({ list, form, params = {} }: Options) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const user = useUser();
  const ownedByYou = useAppSelector(state => selectPage(state, form.pageId)?.ownedByYou);
  const preview = useAppSelector(({ urlScraping }) => urlScraping.data);
  const [addedItemId, setAddedItemId] = useState<string>();
  const listId = list.id;

  /** Tells the member, too. */
  const isInList = async (pageId?: string) => {
    if (!pageId) return false;
    const query = { domain: 'lists', key: 'isListHasPageItem', params: { listId, pageId } } as const;
    const { data: isPresent } = (await dispatch(apiQuery({ query }))).data;
    if (isPresent) ErrorModal.showAlert(t('list.error.title'), t('list.error.body'), t('list.error.button'));
    return isPresent;
  };

  /** The server takes a website that the member has written as its preview, which may not have come yet. */
  const readWebsite = async () => {
    const { url, pageId } = form;
    if (!url || pageId) return undefined;
    if (preview?.url === url) return preview;
    try {
      return (await dispatch(apiCommand('scraping.scrapeUrl', { url }))).data.data;
    } catch {
      // A website that can't be read, which has been reported, keeps nobody from adding the place.
      return undefined;
    }
  };

  /** Answers whether it was added. */
  const add = async () => {
    const { pageId, spokenLanguages } = form;
    if (await isInList(pageId)) return false;
    if (pageId && ownedByYou && spokenLanguages?.length) await dispatch(editPage({ pageId, spokenLanguages }));

    const website = await readWebsite();
    const { postToHideOnSubmit, activationType, filterByCommunityId } = params;
    const item = await dispatch(
      addItemToList({
        data: {
          listId,
          title: form.title,
          description: form.text,
          mediaUrl: form.mediaUrl,
          extraMediaInfo: form.extraInfo,
          isUserMedia: form.isUserMedia,
          pageId,
          isAddressGooglePlaceId: form.isAddressGooglePlaceId,
          googlePlaceId: form.googlePlaceId,
          phoneNumber: form.phoneNumber,
          publisherId: user?.id,
          publisherType: entityTypes.USER,
          tags: form.tags ?? [],
          filterByCommunityId,
          scrapedUrlId: website?.scrapedUrlId,
        },
        analyticsData: {
          isPassive: Boolean(postToHideOnSubmit),
          listName: list.name,
          creatorName: user?.name,
          creatorId: user?.id,
        },
        isActivation: activationType === activationTypes.ACTION,
      }),
    );
    setAddedItemId(item.id);
    if (postToHideOnSubmit) void dispatch(addHiddenPost(postToHideOnSubmit));
    return true;
  };

  return { isInList, add, addedItemId };
}
