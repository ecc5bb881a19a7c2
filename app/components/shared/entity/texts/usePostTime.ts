import { useNow } from '@/components/kit/hooks/useNow';
import { useUser } from '@/components/kit/hooks/useUser';
import type { PostRecord } from '@/core/records/post';
import { useTexts } from '@/i18n/useTexts';

import { getPostTimeText } from './postTexts';

/** How old a post is, for as long as it is looked at. */
export function usePostTime({ eventTime, scheduledDate }: Pick<PostRecord, 'eventTime' | 'scheduledDate'>) {
  const texts = useTexts();
  const user = useUser();
  const now = useNow(eventTime);
  return getPostTimeText({ eventTime, scheduledDate, user }, texts, now);
}
