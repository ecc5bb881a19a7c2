import { originTypes } from '@/core/vocabulary/analytics';
import { screenNamesByEntityType } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import { analytics } from '@/telemetry/analytics';

/** Where a card stands, as analytics tells it. */
export type CarouselPlace = {
  entityType: string;
  /** From 0. */
  itemNumber?: number;
  carouselId?: string;
  carouselType?: string;
  originType?: string;
  /** A click is told. */
  fireAnalyticsEvents?: boolean;
  extraAnalyticsData?: Record<string, unknown>;
};

export type OpenedEntity = { id: string; groupType?: string };

export type OpenOptions = { showKeyboard?: boolean; shouldScrollToFirstComment?: boolean };

export function openCarouselItem(
  { id: entityId, groupType }: OpenedEntity,
  { entityType, itemNumber = 0, fireAnalyticsEvents, extraAnalyticsData, ...place }: CarouselPlace,
  { showKeyboard = false, ...options }: OpenOptions = {},
) {
  if (fireAnalyticsEvents) {
    const { carouselId, carouselType, originType } = place;
    const carousel = { carouselId, carouselType, originType, index: itemNumber + 1 };
    analytics.actionEvents.carouselItemClick({ ...carousel, entityId, entityType, extraAnalyticsData }).dispatch();
  }
  const screenName = screenNamesByEntityType[entityType];
  const params = { entityId, originType: originTypes.SUGGESTED, groupType, extraData: extraAnalyticsData };
  if (screenName) navigationService.openAnyRoute(screenName, { ...params, showKeyboard, ...options });
}
