import { StyleSheet } from 'react-native';

import { DashedBorder } from '@/components/kit/layout/DashedBorder';
import { EntityAction } from '@/components/shared/entity/action/EntityAction';
import { componentNamesForAnalytics, originTypes } from '@/core/vocabulary/analytics';

import type { ContentPlace, ShownContent } from './shownContent';

/** What a member can do with what a card shows: write about it, join it, follow it. */
export function ContentAction({
  content,
  isPostPage,
  isInFrame,
  originType,
}: ContentPlace & { content: ShownContent }) {
  const { record, type, entityType, actor, isActive } = content;
  if (!isActive) return null;
  return (
    <>
      {isPostPage && !isInFrame && <DashedBorder style={styles.line} />}
      {originType !== originTypes.POST_EDITOR && (
        <EntityAction
          data={record}
          actor={actor}
          contentType={type}
          entityType={entityType}
          isSharedPostEntity={isInFrame}
          isPostPage={isPostPage}
          originType={originType}
          componentName={componentNamesForAnalytics.FEED_ITEM}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ line: { marginTop: 10 } });
