import { appConfig } from '@/core/config/appConfig';
import type { StockPhotoRecord } from '@/core/records/stockPhoto';
import { apiDefaults } from '@/core/tokens/apiDefaults';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import type { ResponseEnvelope } from '@/store/requests/response';
import { searchClient } from '@/store/requests/searchClient';

type PageRequest = { query?: string; page?: number; perPage?: number };

type Page = { data: ResponseEnvelope<StockPhotoRecord[]> };

const { startPage, perPage: defaultPerPage } = apiDefaults.pagination;

/** Photos for some words, or the provider's own choice. */
async function getImages({ query, page = startPage, perPage = defaultPerPage }: PageRequest): Promise<Page> {
  const { api, accessKey } = appConfig.providers.unsplash;
  const params = { client_id: accessKey, page, per_page: perPage };
  if (query) {
    const address = `${api}/search/photos`;
    const { data } = await searchClient.get<{ results: StockPhotoRecord[]; total: number }>(address, {
      params: { query, ...params },
    });
    return { data: { data: data.results, totalCount: data.total } };
  }
  const { data, headers } = await searchClient.get<StockPhotoRecord[]>(`${api}/photos`, { params });
  return { data: { data, totalCount: Number(headers['x-total']) } };
}

/** The provider wants to know which photos are used; nobody waits for it. */
async function triggerDownload({ image }: { image: StockPhotoRecord }) {
  const { api, accessKey } = appConfig.providers.unsplash;
  const address = image.links.download_location;
  try {
    // The address comes from an answer, and the key is for nobody else.
    const isProvider = new URL(address).host === new URL(api).host;
    await searchClient.get(address, { params: isProvider ? { client_id: accessKey } : {} });
  } catch {
    // The photo can be used all the same.
  }
}

const getMediaInfo = ({ image: { user, links, urls } }: { image: StockPhotoRecord }) => ({
  credits: {
    photographerName: user.name,
    photographerLink: user.links.html,
    photoExternalUrl: links.html,
    originalFullUrl: urls.full,
    originalRawurl: urls.raw,
  },
});

/** What stock photos are offered for. */
const supportedEntityTypes: string[] = [
  postTypes.STATUS_UPDATE,
  postTypes.NEWS,
  postTypes.DEAL,
  postTypes.TIP_REQUEST,
  postTypes.PROMOTION,
  postTypes.ACTIVATION,
  postTypes.GUIDE,
  postTypes.GROUP_ANNOUNCEMENT,
  entityTypes.PAGE,
  entityTypes.LIST_ITEM,
  entityTypes.EVENT,
  entityTypes.LIST,
  entityTypes.GROUP,
  entityTypes.ACTIVATION,
  entityTypes.STORY,
];

export const unsplashService = {
  getImages,
  triggerDownload,
  getMediaInfo,
  getSupportedEntityTypes: () => supportedEntityTypes,
};
