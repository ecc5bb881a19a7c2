/** By alpha-2 codes: what a language calls a country, and then what else its speakers may type. */
type CountryNames = Partial<Record<string, readonly string[]>>;

/** The files are written by `npm run country-names`. */
const files: Partial<Record<string, () => Promise<{ names: CountryNames }>>> = {
  ar: () => import('./names/ar'),
  de: () => import('./names/de'),
  fil: () => import('./names/fil'),
  hi: () => import('./names/hi'),
  ja: () => import('./names/ja'),
  ko: () => import('./names/ko'),
  ml: () => import('./names/ml'),
  pl: () => import('./names/pl'),
  pt: () => import('./names/pt'),
  ru: () => import('./names/ru'),
  th: () => import('./names/th'),
  ur: () => import('./names/ur'),
  zh: () => import('./names/zh'),
};

const loaded = new Map<string, CountryNames>();

/** The table of countries itself speaks English, Hebrew, French and Spanish, for which there is nothing to load. */
export async function loadCountryNames(language: string) {
  const load = loaded.has(language) ? undefined : files[language];
  if (load) loaded.set(language, (await load()).names);
}

export const getNamesIn = (language: string, alpha2: string) => loaded.get(language)?.[alpha2] ?? [];

/** The names in each language that has been spoken so far. */
export const getLoadedNames = (alpha2: string) => [...loaded.values()].map(names => names[alpha2] ?? []);
