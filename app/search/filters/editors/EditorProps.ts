import type { FilterProps } from '@/components/shared/Filter';
import type { FilterValues } from '@/core/records/filter';

/** What the sheet gives the editor of its kind: what it was opened with, and what is chosen at the moment. */
export type EditorProps = Omit<FilterProps, 'applyFilter' | 'clearFilter' | 'closeFilter'> & {
  chosen: FilterValues;
  color: string;
  /** Merges the fields into what is chosen; `submits` where that is all there is to choose. */
  change: (fields: FilterValues, options?: { submits: boolean }) => void;
};
