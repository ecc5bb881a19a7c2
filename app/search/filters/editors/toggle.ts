import { without } from '@/core/collections';

/** The chosen options after a press on one of them. */
export const toggle = <Option>(chosen: readonly Option[], option: Option): Option[] =>
  chosen.includes(option) ? without(chosen, option) : [...chosen, option];
