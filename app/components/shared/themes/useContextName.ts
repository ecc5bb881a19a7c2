import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectTopics } from '@/store/selectors/member';

import { getTopicName } from './themeLooks';

/** What the place of a post is called: a topic is one too, and has its name in the member's language. */
export function useContextName(context?: { id?: string | number; name?: string } | null) {
  const texts = useTexts();
  const topic = useAppSelector(selectTopics)?.find(each => each.id === context?.id);
  return topic ? getTopicName(topic, texts) : context?.name;
}
