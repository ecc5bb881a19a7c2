import { useImperativeHandle, type RefObject } from 'react';

import { editModes } from '@/core/vocabulary/interface';
import { useAppSelector } from '@/store/hooks';

import type { MediaEditorProps, TypeEditorHandle, TypeEditorProps } from '../contract';
import { isPostChanged } from '../postChanges';

type Field = RefObject<{ focus: () => void } | null>;

type Rule = {
  /** The type's own rule. */
  isValid: boolean;
  /** Of an edited post, something that the form doesn't tell. */
  isMoved?: boolean;
  /** The fields that the screen may give the focus to. */
  title?: Field;
  text?: Field;
};

/** Whether there is something to send, which is the same for each type: a valid post, and in an edit a changed one. */
export function useSubmitRule(
  { ref, mode, ...written }: TypeEditorProps & Pick<MediaEditorProps, 'attachedMedia'>,
  { isValid, isMoved = false, title, text }: Rule,
) {
  const isChanged = useAppSelector(({ urlScraping }) => isPostChanged(written, urlScraping));
  const isSubmitEnabled = isValid && (mode === editModes.CREATE || isChanged || isMoved);
  useImperativeHandle(ref, (): TypeEditorHandle => ({
    isSubmitEnabled: () => isSubmitEnabled,
    titleInput: title?.current,
    textInput: text?.current,
  }));
  return isSubmitEnabled;
}

/** Blanks alone are no text. */
export const isWritten = (text?: string | null) => Boolean(text?.trim());
