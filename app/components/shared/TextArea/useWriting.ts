import { useEffect, useEffectEvent, useRef, useState, type RefObject } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

import { clearMentionsList } from '@/store/actions/mentionActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { followChange, placeChosenMention, type Written } from './followText';
import { selectionAfter } from './selectionAfter';
import { isCursorOnMention, isPlaced, type Selection } from '../mentions/mentionRanges';

type Options = {
  input: RefObject<TextInput | null>;
  value: string;
  onChange: (text: string) => void;
  withMentions: boolean;
  clearMentions: boolean;
};

const cursorAt = (position: number): Selection => ({ start: position, end: position });

/** Follows what the member writes: where, and with `withMentions` whom the text names. */
export function useWriting({ input, value, onChange, withMentions, clearMentions }: Options) {
  const dispatch = useAppDispatch();
  const mentions = useAppSelector(state => state.mentions.mentionsList);
  const isTypingMention = useAppSelector(state => state.mentions.searchMentions.query !== null);
  const [isOnMention, setIsOnMention] = useState(false);
  // Only while the text has changed by itself: the cursor would go to its end. A browser begins before the text.
  const [movedCursor, moveCursor] = useState<Selection | undefined>(() => (value ? cursorAt(value.length) : undefined));
  const selection = useRef(cursorAt(value.length));
  const changedSelection = useRef<Selection>(undefined);
  const writtenTo = useRef(value.length);

  const write = ({ text, cursorPosition }: Written, isAsTyped: boolean) => {
    selection.current = cursorAt(cursorPosition);
    writtenTo.current = cursorPosition;
    moveCursor(isAsTyped ? undefined : selection.current);
    onChange(text);
  };

  const begin = useEffectEvent(() => {
    if (withMentions && clearMentions) dispatch(clearMentionsList());
  });
  useEffect(() => begin(), []);

  const chosen = withMentions ? mentions.at(-1) : undefined;
  const placeChosen = useEffectEvent(() => {
    // The press on the choice may have taken the focus.
    input.current?.focus();
    write(dispatch(placeChosenMention({ text: value, cursorPosition: writtenTo.current })), false);
  });
  useEffect(() => {
    if (chosen && chosen.endIndex === undefined) placeChosen();
  }, [chosen]);

  const inputProps = {
    value,
    selection: movedCursor,
    onChange: event => {
      changedSelection.current = selectionAfter(event);
    },
    onChangeText: newText => {
      const selectionAfterChange = changedSelection.current ?? cursorAt(newText.length);
      const change = { oldText: value, newText, selectionBeforeChange: selection.current, selectionAfterChange };
      const asTyped = { text: newText, cursorPosition: selectionAfterChange.end };
      const written = withMentions || !clearMentions ? dispatch(followChange(change, withMentions)) : asTyped;
      write(written, written.text === newText);
    },
    onSelectionChange: ({ nativeEvent }) => {
      selection.current = nativeEvent.selection;
      moveCursor(undefined);
      setIsOnMention(isCursorOnMention(nativeEvent.selection, mentions));
    },
  } satisfies TextInputProps;

  return {
    inputProps,
    mentions: withMentions ? mentions.filter(isPlaced) : [],
    /** The keyboard would correct names. */
    isNaming: withMentions && (isTypingMention || isOnMention),
    isAtEnd: () => selection.current.end >= value.length,
  };
}
