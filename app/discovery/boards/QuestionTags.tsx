import { StyleSheet } from 'react-native';

import type { LobbyBar } from '@/components/shared/lobby/Lobby';
import { commonStyles, vardumColors } from '@/core/tokens';
import { postTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';

import type { BoardFilters } from './boardParams';
import { DistinctTags } from './DistinctTags';

/** Narrows the questions: to those of a tag, and to those that nobody has answered. */
export function QuestionTags({ filters, applyAction }: LobbyBar<BoardFilters>) {
  const { t } = useTexts();
  const isUnanswered = filters.maxComments === '0';
  return (
    <DistinctTags
      showOptionAll
      postType={postTypes.TIP_REQUEST}
      selectedTag={filters.tags?.[0]}
      onChangeTag={tag => applyAction({ ...filters, tags: tag === undefined ? [] : [tag] })}
      renderAdditionalTagsBefore={({ OptionComponent, color }) => (
        <OptionComponent
          active={isUnanswered}
          aria-pressed={isUnanswered}
          color={color}
          onPress={() => applyAction({ ...filters, maxComments: isUnanswered ? undefined : '0' })}
          testID="unansweredFilter">
          {t('common.filters.unanswered')}
        </OptionComponent>
      )}
      wrapperStyle={styles.row}
    />
  );
}

const styles = StyleSheet.create({
  row: { marginBottom: 20, paddingVertical: 3, backgroundColor: vardumColors.white, ...commonStyles.smallShadow },
});
