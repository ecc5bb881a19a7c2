import { useEffect, useState } from 'react';

import { useAppDispatch } from '@/store/hooks';
import { apiQuery } from '@/store/requests/apiQuery';

const noTags: readonly string[] = [];

type Posts = {
  postType?: string;
  /** The group or page in which they stand. */
  contextId?: string;
};

/** The tags that posts of a type have, once they are known. */
export function useDistinctTags({ postType, contextId }: Posts) {
  const dispatch = useAppDispatch();
  const [tags, setTags] = useState(noTags);
  useEffect(() => {
    const params = { postType, contextId };
    dispatch(apiQuery({ query: { domain: 'posts', key: 'getDistinctTagsByPostTypeAndContext', params } })).then(
      ({ data }) => setTags(data.data),
      // Without them the list can't be narrowed; the failure has been reported.
      () => {},
    );
  }, [dispatch, postType, contextId]);
  return tags;
}
