import { appConfig } from '@/core/config/appConfig';
import { logSearchFailure, searchClient } from '@/store/requests/searchClient';

type Answer = { data?: { translations?: { translatedText: string }[] } };

/** More than the service takes at once stays untranslated. */
const LONGEST = 4999;

const halfCharacterAtEnd = /[\uD800-\uDBFF]$/;

/** Never fails: it answers nothing instead. */
async function translateToEnglish(text: string) {
  const { url, apiKey } = appConfig.providers.googleTranslateAPI;
  const params = { q: text.slice(0, LONGEST).replace(halfCharacterAtEnd, ''), target: 'en', key: apiKey };
  try {
    const { data, status } = await searchClient.post<Answer>(url, undefined, { params });
    return (status === 200 && data.data?.translations) || [];
  } catch (err) {
    logSearchFailure('google translate failed', err);
    return [];
  }
}

/** The outside translation service. */
export const translationClient = { translateToEnglish };
