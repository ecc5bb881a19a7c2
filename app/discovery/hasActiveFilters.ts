import { isEqual, isNil } from '@/core/collections';
import type { FilterValues } from '@/core/records/filter';

type Choice = {
  filters: FilterValues;
  /** Those that a screen begins with. */
  filtersObjToExclude?: FilterValues;
  ignoreFilters?: readonly (keyof FilterValues)[];
};

/** Whether the member has made a choice, be it that of no category. */
export const hasActiveFilters = ({ filters, filtersObjToExclude = {}, ignoreFilters = [] }: Choice) => {
  const excluded = new Map<string, unknown>(Object.entries(filtersObjToExclude));
  const ignored: readonly string[] = ignoreFilters;
  return Object.entries(filters).some(
    ([name, value]) => !isNil(value) && !ignored.includes(name) && !isEqual(value, excluded.get(name)),
  );
};
