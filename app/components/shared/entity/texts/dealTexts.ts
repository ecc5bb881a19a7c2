import { getFormattedDateAndTime } from '@/core/dates/formats';
import { type DateValue } from '@/core/dates/formatter';
import { dateAndTimeFormats } from '@/core/vocabulary/dates';
import { dealOfferTypes } from '@/core/vocabulary/deals';
import type { Texts } from '@/i18n/useTexts';

import { formatAmount } from './amounts';

export type DealOffer = {
  /** One of `dealOfferTypes`. */
  type?: string;
  /** The percentage, the amount off or the new price. */
  value?: number | string;
};

type Ribbon = {
  price?: number | string | null;
  offer?: DealOffer | null;
  currencyCode?: string;
  /** The old price in words, in place of striking it through. */
  textOnly?: boolean;
};

/** What a deal offers, in the few words of its ribbon, with inline tags. */
export function convertOfferToTranslatedString({ price, offer, currencyCode, textOnly = false }: Ribbon, { t }: Texts) {
  const value = offer?.value;
  const amount = formatAmount(value, currencyCode);
  switch (offer?.type) {
    case dealOfferTypes.FREE:
      return t('deals.ribbon_text.free');
    case dealOfferTypes.IN_PERCENTAGE:
      return t('deals.ribbon_text.inPercentage', { value });
    case dealOfferTypes.IN_UNITS:
      return t('deals.ribbon_text.inUnits', { value: amount });
    case dealOfferTypes.FIXED_PRICE:
      return t(`deals.ribbon_text.fixedPrice${textOnly ? 'TextOnly' : ''}`, {
        oldValue: formatAmount(price, currencyCode),
        newValue: amount,
      });
    default:
      return '';
  }
}

type Expiry = { dateTime?: DateValue; daysLeft?: number; active?: boolean };

/** How long a deal still holds, with inline tags, and whether it has ended or will within a week. */
export function getDaysLeftValues({ dateTime, daysLeft = Infinity, active }: Expiry, { t }: Texts) {
  const soon = (value: string) => ({ value, isLessThanAWeek: true });
  if (!active || daysLeft < 1) return soon(t('deals.expiry_date.expired'));
  if (daysLeft === 1) return soon(t('deals.expiry_date.one_day'));
  if (daysLeft < 8) return soon(t('deals.expiry_date.days', { days: daysLeft }));
  const date = getFormattedDateAndTime(dateTime, dateAndTimeFormats.dealExpiry);
  return { value: date && t('deals.expiry_date.date', { date }), isLessThanAWeek: false };
}

/** "01 May, 2026" */
export const getDealDateFormatted = (date?: DateValue) =>
  getFormattedDateAndTime(date, dateAndTimeFormats.dayMonthYear);

export const getStartAndEndTimeFormatted = (start?: DateValue, end?: DateValue) =>
  `${getDealDateFormatted(start)} - ${getDealDateFormatted(end)}`;
