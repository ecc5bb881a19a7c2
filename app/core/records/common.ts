/** [longitude, latitude] */
export type Coordinates = [number, number];

export type MediaRecord = {
  url?: string;
  thumbnail?: string;
  type?: 'image' | 'video' | '';
  ratio?: number;
  /** Whom a stock photo is owed to. */
  extraInfo?: object | null;
};

/** The short form of whoever acts: a member or a page. */
export type ActorRecord = { id: string; name?: string; thumbnail?: string; themeColor?: string };

export type AddressRecord = {
  placeName?: string;
  fullAddress?: string;
  addressLine2?: string;
  city?: string;
  state?: string;
  zipCode?: string;
  coordinates?: Coordinates;
};

/** A link whose page the server has read. */
export type LinkRecord = {
  id?: string;
  url?: string;
  host?: string;
  scrapeDate?: string;
  info?: { title?: string; description?: string; ratio?: number; type?: string };
};

/** Where normalisation has put an entity: the table by `schema`, the record by `id`. */
export type EntityReference = { id: string | Record<string, unknown>; schema: 'post' | 'list' | 'group' | 'event' };

/** One element of a mixed list. */
export type ItemEntry<Entity = unknown> = { entityId: string; entityType: string; entity: Entity };
