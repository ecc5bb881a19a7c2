import { StyleSheet } from 'react-native';

import { useDenormalizedData } from '@/components/kit/hooks/useDenormalizedData';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { EntityCompactView } from '@/components/shared/entity/compact/EntityCompactView';
import type { PostRecord } from '@/core/records/post';
import { originTypes } from '@/core/vocabulary/analytics';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { Post } from '@/posts/Post';

const roundedTypes: readonly (string | undefined)[] = [postTypes.REAL_ESTATE, postTypes.GIVE_TAKE];

const ROW = 'boardItem_';

/** One post of a board. */
export function BoardListItem({ data, index }: ListItemProps<string | PostRecord>) {
  const post = useDenormalizedData<Partial<PostRecord>>(data);
  const postType = post.payload?.postType;
  const originType = originTypes.POST_RESULT;
  if (!isWhole(post)) return null;
  return postType === postTypes.JOB ? (
    <EntityCompactView
      isWithActorBar
      data={data}
      index={index}
      entityType={entityTypes.POST}
      postType={postType}
      originType={originType}
      testIdPrefix={ROW}
      style={styles.rounded}
    />
  ) : (
    <Post
      data={post}
      originType={originType}
      isDealsAlternatePreview={postType === postTypes.DEAL}
      style={roundedTypes.includes(postType) && styles.rounded}
      testID={`${ROW}${post.id}`}
    />
  );
}

/** It may have been deleted meanwhile. */
const isWhole = (post: Partial<PostRecord>): post is PostRecord => post.id !== undefined;

const styles = StyleSheet.create({ rounded: { borderRadius: 10 } });
