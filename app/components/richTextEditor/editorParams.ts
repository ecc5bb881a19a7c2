/** What the screen "RichTextEditor" is opened with. */
export type RichTextEditorParams = {
  /** Markup. */
  text?: string | null;
  /** Receives markup, or null for an empty text, and the same without markup. */
  onSubmit?: (content: string | null, plainText: string) => void;
  placeholderText?: string;
  themeColor?: string;
  /** On, unless it is false. */
  withMentions?: boolean;
  /** An empty text is never too short. */
  minCharsCount?: number;
  maxCharsCount?: number;
  title?: string;
};
