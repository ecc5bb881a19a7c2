import type { ListRecord } from '@/core/records/community';
import { editModes } from '@/core/vocabulary/interface';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';

/** Adds to a list; the prompt that asks for it in the feed has then done its work. */
export const openItemEditor = (list: ListRecord, filterByCommunityId?: string) =>
  navigationService.navigate(screenNames.AddListItem, {
    mode: editModes.CREATE,
    list,
    postToHideOnSubmit: list.activationId ?? list.id,
    filterByCommunityId,
  });
