import { apiQuery } from '@/store/requests/apiQuery';
import type { AppThunk } from '@/store/thunk';

import type { MediaItem } from './mediaItem';

/** All pictures and videos of a post, of which lists hold the first few. */
export const fetchPostGallery =
  (postId: string): AppThunk<Promise<MediaItem[]>> =>
  async dispatch => {
    const { data } = await dispatch(apiQuery({ query: { domain: 'posts', key: 'getPost', params: { postId } } }));
    return data.data.post.payload?.mediaGallery ?? [];
  };
