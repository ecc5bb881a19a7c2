import { misc } from '@/core/storage/storedItems';
import { i18n } from '@/i18n/i18n';

import type { Choice } from './matchNationality';

/** A single group is spoken to in the only language of its people. */
export const getLanguageOfMatch = ({ originCountry, matchedNationalities }: Choice) =>
  matchedNationalities.length === 1 && originCountry.languages.length === 1 ? originCountry.languages[0] : undefined;

/**
 * Follows what the newcomer's way tells of their language. For one that the interface lacks, or none, it speaks as before
 * the first way: that may have been a mistake.
 */
export async function adaptLanguage(language = '') {
  // Without an answer the newcomer may have chosen one.
  const stored = await misc.get().catch(() => ({ isLanguageChosen: true, languageBefore: undefined }));
  const current = i18n.getLocale();
  const languageBefore = stored?.languageBefore ?? current;
  const locale = i18n.languageInitials[language]?.toLowerCase() ?? languageBefore;
  if (stored?.isLanguageChosen || locale === current) return;
  // A failed write has been reported by the stored item.
  misc.update({ languageBefore }).catch(() => {});
  i18n.changeLocalization({ locale });
}

/** By hand: it stays, whatever countries follow and however often the app is started. */
export function chooseLanguage(locale: string) {
  // A failed write has been reported by the stored item.
  misc.update({ isLanguageChosen: true }).catch(() => {});
  i18n.changeLocalization({ locale });
}
