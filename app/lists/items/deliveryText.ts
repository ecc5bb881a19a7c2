import type { Texts } from '@/i18n/useTexts';

/** Halves stay, and nothing takes no time at all. */
const customRound = (time: number) => (time % 1 === 0.5 ? time : Math.round(time) || 1);

/** How long money is under way: "1.5 hours", "3 days". */
export function getDeliveryText(minutes: number, { t }: Texts) {
  const hours = customRound(minutes / 60);
  return hours > 24
    ? t('list.item.view.offer.deliveryEstimate.days', { time: customRound(hours / 24) })
    : t('list.item.view.offer.deliveryEstimate.hours', { time: hours });
}
