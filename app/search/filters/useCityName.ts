import { useEffect, useState } from 'react';

import type { ChosenCommunity } from '@/core/records/filter';
import type { SearchHit } from '@/core/records/search';
import { isObjectID } from '@/core/text/serverValues';
import { useAppSelector } from '@/store/hooks';
import { supersetSearchService } from '@/store/requests/supersetSearchService';
import { selectNationalityGroup } from '@/store/selectors/member';

/** The city of a chosen community. Whoever chooses one knows it; a link brings the id alone. */
export function useCityName({ id, name, cityName }: ChosenCommunity): string | undefined {
  const nationalityGroupId = useAppSelector(selectNationalityGroup)?.id;
  const [hits, setHits] = useState<SearchHit[]>([]);
  const isUnknown = isObjectID(id) && !cityName && !name;
  useEffect(() => {
    if (!isUnknown) return undefined;
    let isOpen = true;
    // Never fails.
    void supersetSearchService
      .searchCommunities({ query: '', nationalityGroupId, perPage: 100 })
      .then(answer => isOpen && setHits(answer.hits ?? []));
    return () => {
      isOpen = false;
    };
  }, [isUnknown, nationalityGroupId]);
  return cityName ?? hits.find(hit => hit.objectID === id)?.cityName ?? undefined;
}
