import type { PostRecord } from '@/core/records/post';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';

/** All members who have joined in the days of which a post tells. */
export function openNewMembers({ payload }: Pick<PostRecord, 'payload'>) {
  const { minBetweenDate: minCreatedAt, maxBetweenDate: maxCreatedAt } = payload?.templateData ?? {};
  navigationService.navigate(screenNames.PeopleTab, { initialFilters: { minCreatedAt, maxCreatedAt } });
}
