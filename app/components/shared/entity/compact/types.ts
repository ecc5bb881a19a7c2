import type { EventRecord, GroupRecord, ListRecord, PageRecord } from '@/core/records/community';
import type { PostRecord } from '@/core/records/post';

import type { Actor } from '../actors';

/** What a compact card reads of its entity: a post, or another with its own fields in place of a post's. */
export type CompactEntity = Omit<PostRecord, 'inHood'> &
  Partial<
    Pick<
      GroupRecord,
      'name' | 'media' | 'groupType' | 'memberType' | 'membersCount' | 'privacyType' | 'rules' | 'description'
    >
  > &
  Pick<EventRecord, 'startTime' | 'hostType' | 'userRSVP'> &
  Pick<PageRecord, 'about' | 'address' | 'roles' | 'followed'> &
  Pick<ListRecord, 'totalItems' | 'nationalityGroupId' | 'filtersBy' | 'isSaved'> & {
    creator?: Actor;
    hosts?: Actor[];
    location?: PageRecord['address'];
    /** How many there are in each neighbourhood. */
    inHood?: { neighborhoodId: string; numOfItems?: number }[];
  };

/** The neighbourhood whose things a screen lists. */
export type HoodContext = { id?: string; name?: string };
