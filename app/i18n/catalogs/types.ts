import { type en } from './en';
import { type SharedCatalog } from './shared/en';
import { type unitsByLanguage } from './units';

/** One text that depends on a count, by the plural categories of its language. */
export type PluralTexts = { other: string } & Partial<Record<'zero' | 'one' | 'two' | 'few' | 'many', string>>;

type Translated<Node> = Node extends string
  ? string
  : Node extends readonly string[]
    ? readonly string[]
    : Node extends { one: string; other: string }
      ? PluralTexts
      : { [Key in keyof Node]?: Translated<Node[Key]> };

/** Several languages bend the words after a number more often than English. */
type CountedTexts<Node> = {
  [Key in keyof Node]?: Node[Key] extends string ? string | PluralTexts : CountedTexts<Node[Key]>;
};

/** French has a text that English lacks. */
type FrenchOnly = { page?: { view?: { rate_us?: string } } };

/** The interface texts of one language: the English tree, or the part of it that is translated. */
export type UiCatalog = Translated<Omit<typeof en, 'dates'>> & { dates?: CountedTexts<typeof en.dates> } & FrenchOnly;

/** What one language's file holds: the interface, and the names of what members share. */
export type Translation = UiCatalog & { shared: SharedCatalog };

/** Everything that one language says. */
export type LocaleCatalog = Translation & { shared: (typeof unitsByLanguage)['en'] };
