import { i18n } from '@/i18n/i18n';

/** A text of its own for some counts ("0", "1"), and one with the count for all others. */
export const pluralTranslateWithZero = (count: number, keyBase: string, params?: Record<string, unknown>) =>
  i18n.t(`${keyBase}.${count}`, { ...params, defaultValue: i18n.t(`${keyBase}.default`, { count, ...params }) });
