import type { i18n } from '@/i18n/i18n';

/** A text of its own for some counts ("0", "1"), and one with the count for all others. */
export const pluralTranslateWithZero = (
  count: number,
  keyBase: string,
  { t }: Pick<typeof i18n, 't'>,
  params?: Record<string, unknown>,
) => t(`${keyBase}.${count}`, { ...params, defaultValue: t(`${keyBase}.default`, { count, ...params }) });
