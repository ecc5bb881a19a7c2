import type { ActorRecord } from '@/core/records/common';
import type { NationalityGroupRecord, OwnPlace } from '@/core/records/member';
import type { ChatMessage } from '@/platform/hostedChat/types';

import { HiddenPinnedItems, HiddenPosts } from './hiddenItems';
import { MediasItem } from './MediasItem';
import { MiscItem } from './MiscItem';
import { StorageItem } from './StorageItem';
import { UserItem } from './UserItem';

/** All that the app keeps on the device, outside the store. */

export const user = new UserItem('user');

/** The latest search terms by member id. */
export const search = new StorageItem<Record<string, string[]>>('search');

/** The own session of an administrator who acts as the stored member. */
export const administrator = new StorageItem<{ token?: string }>('administrator');

/** The nationality group that an administrator looks at, and where they belong themselves. */
export const viewedGroup = new StorageItem<{ group: Partial<NationalityGroupRecord>; ownPlace: OwnPlace }>(
  'viewedGroup',
);

export const appSettings = new StorageItem<Record<string, unknown>>('appSettings');

/** Feature flags that the member has switched on this device, by name. */
export const flags = new StorageItem<Record<string, boolean>>('flags');

export const hiddenPinnedItems = new HiddenPinnedItems('hiddenPinnedItems');

export const misc = new MiscItem('misc');

export const medias = new MediasItem('medias');

/** Drafts by chat channel. */
export const chat = new StorageItem<Record<string, string>>('chat');

/** Chat messages that haven't arrived, by their ids, each with the `cid` of its conversation. */
export const unsentMessages = new StorageItem<Record<string, Partial<ChatMessage> & { id: string; cid: string }>>(
  'unsentMessages',
);

export const hiddenPosts = new HiddenPosts('hiddenPosts');

/** The member or page that comments were last written as. */
export const commentAs = new StorageItem<ActorRecord & Record<string, unknown>>('postAs');

export const richTextEditorCacheFlag = new StorageItem<Record<string, unknown>>('richTextEditorCacheFlag');

/** The last visit of each group, by member and group. */
export const groups = new StorageItem<{ byUserId?: Record<string, Record<string, string>> }>('groups');
