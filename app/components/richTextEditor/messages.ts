/** What the editor page tells the app. */
export const messages = {
  EDITOR_INITIALIZED: 'EDITOR_INITIALIZED',
  LOG: 'LOG',
  SELECTION_CHANGE: 'SELECTION_CHANGE',
  CONTENT_CHANGE: 'CONTENT_CHANGE',
} as const;

/** The formats at the cursor. */
export type EditorFormatting = {
  bold?: boolean;
  underline?: boolean;
  list?: 'bullet' | 'ordered';
  /** The level of the line, if it is a heading. */
  header?: number;
};

/** Counted in characters of the text: mentions and pictures have none. */
export type EditorSelection = { index: number; length: number };

export type SelectionReport = {
  formatting: EditorFormatting;
  /** Null while the editor has no focus. */
  selection: EditorSelection | null;
};

export type ContentReport = { html: string; text: string; formatting: EditorFormatting };

/** Each message is one of these as JSON text. */
export type EditorPageMessage =
  | { type: typeof messages.EDITOR_INITIALIZED }
  | { type: typeof messages.LOG; data: string }
  | { type: typeof messages.SELECTION_CHANGE; data: SelectionReport }
  | { type: typeof messages.CONTENT_CHANGE; data: ContentReport & SelectionReport };
