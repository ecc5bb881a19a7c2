import { cloneDeep, shuffle } from '@/core/collections';

/** A copy in random order; its elements are copies too. */
export const shuffleArray = <Element>(list?: readonly Element[] | null): Element[] => shuffle(cloneDeep(list));
