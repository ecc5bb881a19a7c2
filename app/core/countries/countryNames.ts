/** By alpha-2 codes: what a language calls a country, and then what else its speakers may type. */
type CountryNames = Partial<Record<string, readonly string[]>>;

/** The files are written by `npm run country-names`. */
const files: Partial<Record<string, () => Promise<{ default: CountryNames }>>> = {
  ar: () => import('./names/ar.json'),
  de: () => import('./names/de.json'),
  fil: () => import('./names/fil.json'),
  hi: () => import('./names/hi.json'),
  ja: () => import('./names/ja.json'),
  ko: () => import('./names/ko.json'),
  ml: () => import('./names/ml.json'),
  pl: () => import('./names/pl.json'),
  pt: () => import('./names/pt.json'),
  ru: () => import('./names/ru.json'),
  th: () => import('./names/th.json'),
  ur: () => import('./names/ur.json'),
  zh: () => import('./names/zh.json'),
};

const loaded = new Map<string, CountryNames>();

/** The table of countries itself speaks English, Hebrew, French and Spanish, for which there is nothing to load. */
export async function loadCountryNames(language: string) {
  const load = loaded.has(language) ? undefined : files[language];
  if (load) loaded.set(language, (await load()).default);
}

export const getNamesIn = (language: string, alpha2: string) => loaded.get(language)?.[alpha2] ?? [];

/** The names in each language that has been spoken so far. */
export const getLoadedNames = (alpha2: string) => [...loaded.values()].map(names => names[alpha2] ?? []);
