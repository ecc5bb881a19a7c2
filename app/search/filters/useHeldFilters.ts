import { useState } from 'react';

import { useIsOnShow } from '@/components/kit/hooks/useIsOnShow';
import type { FilterValues } from '@/core/records/filter';
import type { FilterType } from '@/core/vocabulary/filters';
import type { StoreAction } from '@/store/actionTypes';
import { useAppDispatch } from '@/store/hooks';

import { clearKind } from './filterModel';

export type HeldFiltersProps = {
  /** Held by the screen, so that they outlast the row. */
  filters?: FilterValues;
  /** Without that, the row holds them itself, and begins with these. */
  initialFilters?: FilterValues;
  /** Receives the whole record after every change. */
  applyAction: (values: FilterValues) => void;
  /** Empties the list, before a filter is cleared. A list that is asked for something else does so by itself. */
  resetAction?: () => StoreAction;
};

const NO_FILTERS: FilterValues = {};

/** What a row of chips keeps: the values of its filters, and whose sheet is open. */
export function useHeldFilters(props: HeldFiltersProps) {
  const { initialFilters = NO_FILTERS, applyAction, resetAction } = props;
  const dispatch = useAppDispatch();
  const [ownFilters, setFilters] = useState(initialFilters);
  const filters = props.filters ?? ownFilters;
  const [openKind, setOpenKind] = useState<FilterType>();
  // A link may open another screen, over which the sheet would lie.
  if (!useIsOnShow() && openKind) setOpenKind(undefined);

  const apply = (changed: FilterValues) => {
    const next = { ...filters, ...changed };
    setFilters(next);
    setOpenKind(undefined);
    applyAction(next);
  };
  const clear = (kind: FilterType) => {
    if (resetAction) dispatch(resetAction());
    apply(clearKind(kind));
  };
  const sheet = openKind && {
    filterType: openKind,
    values: filters,
    applyFilter: apply,
    clearFilter: () => clear(openKind),
    closeFilter: () => setOpenKind(undefined),
  };
  return { filters, setFilters, open: setOpenKind, apply, clear, sheet };
}
