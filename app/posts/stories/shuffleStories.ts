import { orderBy, shuffle } from '@/core/collections';
import type { StoryRecord } from '@/core/records/story';

/** The highest rank first; those of the same rank take turns. */
export const shuffleStoriesWithSameRank = <Story extends Pick<StoryRecord, 'rank'>>(
  stories: readonly Story[],
): Story[] => orderBy(shuffle(stories), ({ rank }) => rank ?? 0, 'desc');
