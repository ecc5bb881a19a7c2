import { View } from 'react-native';

import { commonStyles } from '@/core/tokens';
import { originTypes } from '@/core/vocabulary/analytics';

import { InstagramPassivePostFooter } from './InstagramPassivePostFooter';
import { cardFrame } from '../cardFrame';
import type { PostProps } from '../cardProps';
import { PostContent } from '../content/PostContent';
import { PostHeader } from '../header/PostHeader';

/** Tells that a member has connected a photo service, with the pictures there. */
export const GalleryPost = ({ data: post, originType, testID, ...feed }: PostProps) => (
  <View style={[cardFrame(), originType === originTypes.POST_RESULT && commonStyles.newSmallShadow]} testID={testID}>
    <PostHeader
      post={post}
      screenContextType={feed.screenContextType}
      screenContextId={feed.screenContextId}
      activeHomeTab={feed.activeHomeTab}
      refreshFeed={feed.refreshFeed}
    />
    <PostContent post={post} originType={originType} />
    <InstagramPassivePostFooter data={post} originType={originType} />
  </View>
);
