import { pickBy } from '@/core/collections';

import { StorageItem } from './StorageItem';

const ONE_DAY = 24 * 60 * 60 * 1000;

type CachedGallery = { gallery: unknown[]; lastUpdate: string };

/** Galleries by the access token that fetched them. */
type Galleries = Record<string, CachedGallery>;

const isStale = (cached?: CachedGallery) => !cached || !(Date.now() - Date.parse(cached.lastUpdate) <= ONE_DAY);

/** The galleries of the photo-sharing service, kept for a day. */
export class MediasItem extends StorageItem<{ instagram?: Galleries }> {
  init() {
    // A failed read has been reported; the stale galleries are dropped the next time.
    this.invalidateInstagramGalleries().catch(() => {});
  }

  async getInstagramGalleries() {
    return (await this.get())?.instagram ?? {};
  }

  async shouldRevokeGallery(token: string) {
    return isStale((await this.getInstagramGalleries())[token]);
  }

  invalidateInstagramGalleries() {
    return this.changeInBackground(medias => {
      const fresh = pickBy(medias?.instagram, cached => !isStale(cached));
      const isUnchanged = Object.keys(fresh).length === Object.keys(medias?.instagram ?? {}).length;
      return isUnchanged ? undefined : { instagram: fresh };
    });
  }

  addInstagramGalleryToCache({ token, gallery }: { token: string; gallery: unknown[] }) {
    const cached = { gallery, lastUpdate: new Date().toISOString() };
    return this.changeInBackground(medias => ({ instagram: { ...medias?.instagram, [token]: cached } }));
  }

  removeInstagramGalleryFromCache(token: string) {
    return this.changeInBackground(medias => ({
      instagram: pickBy(medias?.instagram, (_cached, cachedToken) => cachedToken !== token),
    }));
  }
}
