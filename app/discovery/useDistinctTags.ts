import { useEffect, useState } from 'react';

import { useAppDispatch } from '@/store/hooks';
import { apiQuery } from '@/store/requests/apiQuery';

type Posts = {
  postType?: string;
  /** The group or page in which they stand. */
  contextId?: string;
};

/** The tags that posts of a type have; undefined until they are known. */
export function useDistinctTags({ postType, contextId }: Posts) {
  const dispatch = useAppDispatch();
  const [tags, setTags] = useState<readonly string[]>();
  useEffect(() => {
    const params = { postType, contextId };
    dispatch(apiQuery({ query: { domain: 'posts', key: 'getDistinctTagsByPostTypeAndContext', params } })).then(
      ({ data }) => setTags(data.data),
      // Then the list can't be narrowed; the failure has been reported.
      () => setTags([]),
    );
  }, [dispatch, postType, contextId]);
  return tags;
}
