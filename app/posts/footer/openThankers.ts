import type { PostRecord } from '@/core/records/post';
import { screenNames } from '@/core/vocabulary/routes';
import type { Texts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { postThankersPath } from '@/store/slots/paths';

/** Shows who has thanked for a post. */
export const openThankers = ({ id: postId, likes = 0 }: Pick<PostRecord, 'id' | 'likes'>, { t }: Pick<Texts, 't'>) =>
  navigationService.navigate(screenNames.EntitiesList, {
    query: { domain: 'posts', key: 'thankedBy', params: { postId } },
    reducerStatePath: postThankersPath(postId),
    title: t('entity_lists.thankers', { likes }),
  });
