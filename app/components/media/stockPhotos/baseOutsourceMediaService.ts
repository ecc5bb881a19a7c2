import type { StockPhotoRecord } from '@/core/records/stockPhoto';
import { apiDefaults } from '@/core/tokens/apiDefaults';
import { mediaSourceTypes } from '@/core/vocabulary/media';
import { hasMore } from '@/store/slots/infiniteScrollSlots';

import { unsplashService } from './unsplashService';
import { getCreditsData, type MediaExtraInfo } from '../photoCredits';

const PHOTOS_PER_PAGE = 32;

const services: Partial<Record<string, typeof unsplashService>> = { [mediaSourceTypes.UNSPLASH]: unsplashService };

/** `source` says where the photos come from; an unknown one has none. */
type From = { source: string };

type OnePhoto = From & { image: StockPhotoRecord };

/** The photos that members may use in place of their own, from wherever they come. */
export const baseOutsourceMediaService = {
  /** One page, as paged lists take it. */
  async getImages({
    source,
    query,
    page = apiDefaults.pagination.startPage,
  }: From & { query?: string; page?: number }) {
    const paging = { page, perPage: PHOTOS_PER_PAGE };
    const { data } = (await services[source]?.getImages({ query, ...paging })) ?? { data: { data: [] } };
    return { data: { ...data, hasMore: hasMore(data, paging) } };
  },

  triggerDownload: ({ source, image }: OnePhoto) => void services[source]?.triggerDownload({ image }),

  /** What is kept with the photo. */
  getMediaInfo({ source, image }: OnePhoto): MediaExtraInfo {
    const info = services[source]?.getMediaInfo({ image });
    return info ? { source, ...info } : {};
  },

  getCreditsData,

  /** The kinds of posts and entities that may have these photos. */
  getSupportedEntityTypes: ({ source }: From) => services[source]?.getSupportedEntityTypes() ?? [],
};
