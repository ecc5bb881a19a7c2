import { shallowEqual } from 'react-redux';

import { useAppSelector } from '@/store/hooks';
import { constructDenormalizedData, denormalize } from '@/store/normalisation/denormalize';

/** The record that an element of a list stands for, with what it shares; the caller knows its kind. */
export function useDenormalizedData<Displayed = object>(dataProp: unknown): Displayed {
  const parts = useAppSelector(state => denormalize({ dataProp, state }), shallowEqual);
  return constructDenormalizedData<Displayed>(parts);
}
