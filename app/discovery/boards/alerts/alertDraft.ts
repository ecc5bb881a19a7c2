import type { UserPresetRecord } from '@/core/records/member';
import { entityTypes, postSubTypes } from '@/core/vocabulary/content';
import { filterValues } from '@/core/vocabulary/filters';

import type { AlertDraft } from './alertParams';
import type { BoardFilters } from '../boardParams';

/** The member's alert for a board: there is one at most. */
export const findAlert = (presets: readonly UserPresetRecord[], postType: string) =>
  presets.find(({ filters }) => filters?.postType === postType);

const notCommunities: readonly string[] = Object.values(filterValues);

/** A new alert is about what the board shows. */
export function draftAlert(postType: string, { community, tags }: BoardFilters): AlertDraft {
  const isOne = community?.id !== undefined && !notCommunities.includes(community.id);
  const communities = isOne ? [{ ...community, id: community.id ?? '' }] : [];
  return {
    notificationTypes: ['email', 'push'],
    filters: {
      entityType: entityTypes.POST,
      postType,
      postSubType: postSubTypes.OFFERING,
      communities,
      communityIds: communities.map(({ id }) => id),
      tags: tags ?? [],
    },
  };
}

/** Two labels share a line up to this length. */
const ROOM = 18;

/** As many categories as there is room for, and how many more there are. */
export function summarize(labels: readonly string[], more: string) {
  const two = labels.slice(0, 2);
  const shown = two.join('').length < ROOM ? two : two.slice(0, 1);
  const rest = labels.length - shown.length;
  return shown.join(', ') + (rest > 0 ? ` +${rest} ${more}` : '');
}

/** What statistics tell of an alert. */
export const describeForAnalytics = (alertType: string, { notificationTypes, filters }: AlertDraft) => ({
  alertType,
  notificationTypes,
  community: filters?.communities?.[0],
  tags: filters?.tags,
});
