import { escapeRegExp } from '@/core/collections';
import { appConfig } from '@/core/config/appConfig';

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

const check =
  (isValid: (text: string) => boolean, errorText: string): Validator =>
  text =>
    isValid(text) ? { isValid: true, errorText: '' } : { isValid: false, errorText };

const countWords = (text: string) => text.trim().split(/\s+/).length;

/** Makes the checks of a form's fields. The messages are the same in every language; a caller can pass its own. */
export const formValidators = {
  email: (errorText?: string) =>
    check(
      text => !text || (regexs.email.test(text) && !regexs.isFacebookEmail.test(text)),
      errorText || 'Please enter a valid Email',
    ),
  url: (errorText?: string) => check(text => !text || regexs.url.test(text), errorText || 'Please enter a valid url'),
  time: (errorText?: string) =>
    check(text => !text || regexs.time.test(text), errorText || 'Please enter a valid time'),
  maxLength: (max: number, errorText?: string) => check(text => text.length <= max, errorText || `Max. ${max} chars`),
  minLength: (min: number, errorText?: string) => check(text => text.length >= min, errorText || `Min. ${min} chars`),
  maxWords: (max: number, errorText?: string) =>
    check(text => countWords(text) <= max, errorText || `Max ${max} words`),
  minWords: (min: number, errorText?: string) =>
    check(text => countWords(text) >= min, errorText || `Minimum ${min} words`),
};
