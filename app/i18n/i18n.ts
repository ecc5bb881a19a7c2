import { once } from '@/core/collections';
import { getCountryImageByCode, getTranslatedName } from '@/core/countries/countries';
import { updateDateNames } from '@/core/dates/dateNames';
import { updateRelativeTimeTexts } from '@/core/dates/relativeTime';
import { getDeviceLocales } from '@/core/device';
import { misc, user } from '@/core/storage/storedItems';
import { isRTL } from '@/core/text/direction';
import { Logger } from '@/telemetry/log/Logger';

import { getLoadedCatalog, loadCatalog } from './catalogs/byLanguage';
import { linkWordBefore } from './linkWord';
import { isLocaleKey, languageInitials, languageNames, matchLocale, selectableLanguages } from './locales';
import { findText, getLanguage, relativeTimeTexts, type TextOptions } from './messages';

let currentLocale = 'en';
let localeChanges = 0;
const localeListeners = new Set<() => void>();

const getLocale = () => currentLocale;

const subscribe = (listener: () => void) => {
  localeListeners.add(listener);
  return () => void localeListeners.delete(listener);
};

/**
 * Any value is taken: one that no catalog serves reads in English. A language that must be fetched first leaves the old
 * one on screen until it has come, and for good when it can't; a newer choice stands above it.
 */
const setLocale = async (locale?: string | null) => {
  const chosen = locale || 'en';
  const language = getLanguage(chosen);
  localeChanges += 1;
  const change = localeChanges;
  if (!getLoadedCatalog(language)) {
    try {
      await loadCatalog(language);
    } catch (error) {
      Logger.error(`The language "${chosen}" was not loaded: ${error}`);
      return;
    }
    if (change !== localeChanges) return;
  }
  currentLocale = chosen;
  updateRelativeTimeTexts(relativeTimeTexts(currentLocale));
  updateDateNames(language);
  localeListeners.forEach(listener => listener());
};

// A failed write has been reported by the stored item; the new language holds for this run all the same.
const inBackground = (write: Promise<unknown>) => void write.catch(() => {});

/** The choice made before sign-in. */
const changeLocalization = ({ locale }: { locale?: string | null }) => {
  if (!isLocaleKey(locale)) return;
  inBackground(misc.update({ language: locale }));
  void setLocale(locale);
};

/** The signed-in member's choice. */
const changeUserLocalization = ({ locale }: { locale?: string | null }) => {
  if (!isLocaleKey(locale)) return;
  inBackground(user.updateSettings({ language: locale }));
  void setLocale(locale);
};

/** Storage answers late; a language chosen meanwhile is newer and stays. */
const conditionalyApplyPersistLanguage = async () => {
  const changesBefore = localeChanges;
  try {
    const [device, member] = await Promise.all([misc.get(), user.get()]);
    const stored = member?.settings?.language || device?.language;
    if (stored && localeChanges === changesBefore) await setLocale(stored);
  } catch {
    // The stored item has reported it; the device's language stays.
  }
};

let started: Promise<unknown> = Promise.resolve();

const init = () => {
  const device = setLocale(matchLocale(getDeviceLocales()));
  started = Promise.all([device, conditionalyApplyPersistLanguage()]);
};

/** Resolves when the app speaks the member's language, or can't. */
const whenStarted = () => started;

const t = (key: string, options?: TextOptions) => findText(currentLocale, key, options);

const p = (count: number | string, key: string, options?: TextOptions) =>
  t(key, { ...options, count: options?.count ?? (count || 0) });

/** Without a text: whether the interface itself reads right to left, which only Hebrew does. */
const isRtl = (text?: unknown) => (typeof text === 'string' ? isRTL(text) : currentLocale === 'he');

const getLinkWordPlaceholder = ({ linkTo, forceLanguage }: { linkTo?: string; forceLanguage?: string }) =>
  linkTo ? linkWordBefore(linkTo, forceLanguage || currentLocale) : undefined;

const getTranslatedCountryName = (country: { countryCode?: number; countryName?: string }) =>
  getTranslatedName({ ...country, language: currentLocale });

const getSystemUnitTranslation = (unit: string, imperial?: boolean) =>
  t(`shared.${imperial ? 'imperial_units' : 'metric_units'}.${unit}`);

const languageDescriptors = once(() =>
  selectableLanguages.map(([id, flagCountryCode]) => ({
    id,
    text: languageNames[id],
    icon: getCountryImageByCode(flagCountryCode),
  })),
);

/** Every text that the member sees is asked for here. */
export const i18n = {
  init,
  whenStarted,
  t,
  p,
  getLocale,
  setLocale,
  subscribe,
  changeLocalization,
  changeUserLocalization,
  conditionalyApplyPersistLanguage,
  isRtl,
  getLanguageName: (code: string) => languageNames[code],
  getLanguageInitials: (code: string) => languageInitials[code] ?? code,
  getTranslatedCountryName,
  getLinkWordPlaceholder,
  getSystemUnitTranslation,
  languageNames,
  languageInitials,
  get languagesDescriptorArray() {
    return languageDescriptors();
  },
};
