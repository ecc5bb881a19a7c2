import type { FilterValues } from '@/core/records/filter';
import type { UserPresetRecord } from '@/core/records/member';
import { postSubTypes, postTypes } from '@/core/vocabulary/content';
import { filterValues } from '@/core/vocabulary/filters';

type AlertFilters = Pick<NonNullable<UserPresetRecord['filters']>, 'communities' | 'tags'>;

/** What a board shows of the posts that an alert is about. Only jobs have alerts. */
export const getAlertFilters = (alertType?: string, { communities, tags }: AlertFilters = {}): FilterValues =>
  alertType === postTypes.JOB
    ? {
        community: communities?.[0] ?? { id: filterValues.ALL },
        tags: tags ?? [],
        postSubType: postSubTypes.OFFERING,
      }
    : {};
