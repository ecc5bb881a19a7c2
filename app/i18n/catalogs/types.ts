import { type en } from './en';
import { type SharedCatalog } from './shared/en';

export type PluralCategory = 'zero' | 'one' | 'two' | 'few' | 'many' | 'other';

/** One text that depends on a count, by the categories of its language. */
export type PluralTexts = Partial<Record<PluralCategory, string>>;

type Translated<Node> = Node extends string
  ? string
  : Node extends readonly string[]
    ? readonly string[]
    : Node extends { one: string; other: string }
      ? PluralTexts
      : { [Key in keyof Node]?: Translated<Node[Key]> };

/** The interface texts of one language: the English tree, or the part of it that is translated. */
export type UiCatalog = Translated<typeof en>;

/** Everything that a language says. */
export type LocaleCatalog = UiCatalog & { shared: Partial<SharedCatalog> };
