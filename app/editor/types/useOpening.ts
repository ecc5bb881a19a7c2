import { useEffect, useEffectEvent } from 'react';

import { editModes } from '@/core/vocabulary/interface';

import type { TypeEditorProps } from '../contract';

/** Takes a step once the fields of a type show. */
export function useOpening(open: () => void) {
  const begin = useEffectEvent(open);
  useEffect(() => begin(), []);
}

/** Fills in what a type can't do without. A post that is stored under this type keeps what it has, or lacks. */
export function useBeginning({ mode, form, postData }: TypeEditorProps, fill: () => void) {
  const isStored = mode === editModes.EDIT && form.postType === postData.postType;
  useOpening(() => {
    if (!isStored) fill();
  });
}
