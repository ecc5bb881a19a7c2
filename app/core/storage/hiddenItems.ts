import { pickBy } from '@/core/collections';

import { StorageItem } from './StorageItem';

/** Ids of the pinned posts that the member hid, the latest last. */
export class HiddenPinnedItems extends StorageItem<string[]> {
  add(postId: string) {
    return this.change(ids => [...(ids ?? []).filter(id => id !== postId), postId]);
  }

  async has(postId: string) {
    return (await this.get())?.includes(postId) ?? false;
  }
}

/** Hidden for good, or until a time in milliseconds. */
type Hidden = true | { expiration?: number };

/** Hidden posts and activations by id. */
export class HiddenPosts extends StorageItem<Record<string, Hidden>> {
  checkAndRemoveExpired() {
    const now = Date.now();
    return this.change(posts => {
      const hidden = pickBy(posts, post => post === true || !post.expiration || post.expiration >= now);
      return posts && Object.keys(hidden).length < Object.keys(posts).length ? hidden : undefined;
    });
  }
}
