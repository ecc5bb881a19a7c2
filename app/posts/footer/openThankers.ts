import type { PostRecord } from '@/core/records/post';
import { numberWithCommas } from '@/core/text/numbers';
import { screenNames } from '@/core/vocabulary/routes';
import type { Texts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { postThankersPath } from '@/store/slots/paths';

/** What their number is called where it shows beside a heart alone. */
export const nameThankers = (likes: number, { t }: Pick<Texts, 't'>) =>
  `${t('entity_lists.thankers')}: ${numberWithCommas(likes) || 0}`;

/** Shows who has thanked for a post. */
export const openThankers = ({ id: postId, likes = 0 }: Pick<PostRecord, 'id' | 'likes'>, { t }: Pick<Texts, 't'>) =>
  navigationService.navigate(screenNames.EntitiesList, {
    query: { domain: 'posts', key: 'thankedBy', params: { postId } },
    reducerStatePath: postThankersPath(postId),
    title: t('entity_lists.thankers', { likes }),
  });
