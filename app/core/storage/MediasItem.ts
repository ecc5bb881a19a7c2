import { pickBy } from '@/core/collections';
import type { MediaRecord } from '@/core/records/common';

import { StorageItem } from './StorageItem';

const ONE_DAY = 24 * 60 * 60 * 1000;

type CachedGallery = { gallery: MediaRecord[]; lastUpdate: string };

/** Galleries by the digest of the access token that fetched them: others' tokens stay no longer than they are needed. */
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

  async shouldRevokeGallery(key: string) {
    return isStale((await this.getInstagramGalleries())[key]);
  }

  invalidateInstagramGalleries() {
    return this.changeInBackground(medias => {
      const fresh = pickBy(medias?.instagram, cached => !isStale(cached));
      const isUnchanged = Object.keys(fresh).length === Object.keys(medias?.instagram ?? {}).length;
      return isUnchanged ? undefined : { instagram: fresh };
    });
  }

  addInstagramGalleryToCache({ key, gallery }: { key: string; gallery: MediaRecord[] }) {
    const cached = { gallery, lastUpdate: new Date().toISOString() };
    return this.changeInBackground(medias => ({ instagram: { ...medias?.instagram, [key]: cached } }));
  }

  removeInstagramGalleryFromCache(key: string) {
    return this.changeInBackground(medias => ({
      instagram: pickBy(medias?.instagram, (_cached, cachedKey) => cachedKey !== key),
    }));
  }
}
