import { StyleSheet } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { Text } from '@/components/kit/texts/Text';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import type { StoryRecord } from '@/core/records/story';
import { isHebrewOrArabic } from '@/core/text/direction';
import { readPlainText } from '@/core/text/markupTree';
import { vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { storyActions } from '@/core/vocabulary/screenTargets';
import { getStoryEditorParams } from '@/posts/stories/storyEditor';
import { navigationService } from '@/shell/navigation/navigationService';
import { textOf } from '@/shell/navigation/screenProps';
import { openActionSheet } from '@/store/actions/generalActions';
import { deactivateStory, deleteStory } from '@/store/actions/storyActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsSuperAdmin } from '@/store/selectors/member';
import { analytics } from '@/telemetry/analytics';

import { StoryCardView } from './StoryCardView';
import { storyActionSheetDefinition, storyDeleteActionSheetDefinition } from './storySheets';

function openStory({ actionType, screenName = '', screenParams }: StoryRecord) {
  const entityId = textOf(screenParams?.entityId);
  analytics.actionEvents.clickOnStoryAction({ actionType, screenName, entityId }).dispatch();
  const action = actionType === storyActions.NAVIGATE ? storyActions.NAVIGATE : storyActions.CREATE;
  navigationService.navigateToTarget({ action, screenName, screenParams });
}

/** A story at home. A press opens what it is about; super administrators have a menu for it. */
export function StoryCard({ data: story }: ListItemProps<StoryRecord>) {
  const dispatch = useAppDispatch();
  const isSuperAdmin = useAppSelector(selectIsSuperAdmin);
  const isRightToLeft = useIsRightToLeft();
  const { id: storyId, actionType } = story;
  const preText = readPlainText(story.preText);
  const text = readPlainText(story.text);

  const openMenu = () => {
    const remove = () => void dispatch(deleteStory({ storyId }));
    const menu = storyActionSheetDefinition({
      onEdit:
        actionType === storyActions.NAVIGATE
          ? () => navigationService.navigate(screenNames.PostEditor, getStoryEditorParams(story))
          : undefined,
      onDeactivate: () => void dispatch(deactivateStory({ storyId })),
      onDelete: () => dispatch(openActionSheet(storyDeleteActionSheetDefinition({ onDelete: remove }))),
    });
    dispatch(openActionSheet(menu));
  };

  return (
    <StoryCardView
      imageSource={story.media?.url}
      preTextComponent={
        <Text alignLocale size={14} lineHeight={17} numberOfLines={1} color={vardumColors.white}>
          {preText}
        </Text>
      }
      textComponent={
        <Text
          bold
          alignLocale
          size={16}
          lineHeight={20}
          numberOfLines={3}
          color={vardumColors.white}
          style={isHebrewOrArabic(text) && styles.lower}>
          {text}
        </Text>
      }
      onPress={() => openStory(story)}
      onMenuClick={openMenu}
      isSuperAdmin={isSuperAdmin}
      isRightToLeft={isRightToLeft}
      style={!story.media?.url && styles.withoutPicture}
    />
  );
}

const styles = StyleSheet.create({
  lower: { top: 2 },
  withoutPicture: { backgroundColor: vardumColors.cornflowerBlue },
});
