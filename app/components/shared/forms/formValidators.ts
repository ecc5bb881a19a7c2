import { escapeRegExp } from '@/core/collections';
import { appConfig } from '@/core/config/appConfig';
import { i18n } from '@/i18n/i18n';

export type ValidationResult = {
  isValid: boolean;
  /** Empty when valid. */
  errorText: string;
};

export type Validator = (text: string) => ValidationResult;

/** The social network's sign-in hands out relay addresses at this domain, where nobody can be reached for long. */
const relayDomain = `facebook.${new URL(appConfig.web.url).hostname}`;

export const regexs = {
  email:
    /^([^\s<>()[\]\\.,;:@"]+(\.[^\s<>()[\]\\.,;:@"]+)*|".+")@(\[\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}\]|([a-zA-Z\d-]+\.)+[a-zA-Z]{2,})$/,
  isFacebookEmail: new RegExp(`@${escapeRegExp(relayDomain)}`),
  /** Finds an address at the beginning of any line. */
  url: /^(https?:\/\/)?(www\.)?[a-z\d]+([-.][a-z\d]+)*\.[a-z]{2,3}(:\d{1,5})?(\/\S*)?/im,
  time: /(0?\d|1\d):?[0-5]\d\s?[ap]m/i,
  isNumberWithAllowedDecimal: /^\d+\.?\d{0,2}$/,
};

type Complaint = 'email' | 'url' | 'time' | 'max_length' | 'min_length' | 'max_words' | 'min_words';

/** Without a text of the caller's own, the text is asked for when it shows: the language may have changed since. */
const check =
  (isValid: (text: string) => boolean, complaint: Complaint, errorText?: string, count?: number): Validator =>
  text =>
    isValid(text)
      ? { isValid: true, errorText: '' }
      : { isValid: false, errorText: errorText || i18n.t(`common.form.invalid.${complaint}`, { count }) };

const countWords = (text: string) => text.trim().split(/\s+/).length;

/** Makes the checks of a form's fields. */
export const formValidators = {
  email: (errorText?: string) =>
    check(text => !text || (regexs.email.test(text) && !regexs.isFacebookEmail.test(text)), 'email', errorText),
  url: (errorText?: string) => check(text => !text || regexs.url.test(text), 'url', errorText),
  time: (errorText?: string) => check(text => !text || regexs.time.test(text), 'time', errorText),
  maxLength: (max: number, errorText?: string) => check(text => text.length <= max, 'max_length', errorText, max),
  minLength: (min: number, errorText?: string) => check(text => text.length >= min, 'min_length', errorText, min),
  maxWords: (max: number, errorText?: string) => check(text => countWords(text) <= max, 'max_words', errorText, max),
  minWords: (min: number, errorText?: string) => check(text => countWords(text) >= min, 'min_words', errorText, min),
};
