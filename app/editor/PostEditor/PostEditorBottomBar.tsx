import { StyleSheet, View } from 'react-native';

import { EditorBar, EditorBarButton } from '@/components/shared/attachedMedia/EditorBar';
import { vardumColors } from '@/core/tokens';
import { postTypes } from '@/core/vocabulary/content';
import { mediaTypes, type MediaType } from '@/core/vocabulary/media';
import { SearchMentionsResults } from '@/search/results/SearchMentionsResults';
import { useAppSelector } from '@/store/hooks';

type Props = {
  postType?: string;
  withImages: boolean;
  withVideos: boolean;
  withSchedule: boolean;
  /** Offers whom the text may mean after an "@". */
  withMentions?: boolean;
  isScheduledPost: boolean;
  onAddMedia: (type: MediaType) => void;
  onAddSchedule: () => void;
};

const typesWithoutButtons: (string | undefined)[] = [postTypes.GUIDE, postTypes.JOB];

/** Under the text: pictures, videos and the date, or the members who may be meant. */
export function PostEditorBottomBar({ withMentions = true, postType, onAddMedia, onAddSchedule, ...props }: Props) {
  const isNaming = useAppSelector(
    ({ mentions: { searchMentions } }) => Boolean(searchMentions.results?.length) || searchMentions.isSearching,
  );
  if (withMentions && isNaming)
    return (
      <View style={styles.mentions}>
        <SearchMentionsResults />
      </View>
    );
  if (typesWithoutButtons.includes(postType)) return null;
  return (
    <EditorBar>
      {props.withImages && <EditorBarButton name="camera" onPress={() => onAddMedia(mediaTypes.IMAGE)} />}
      {props.withVideos && <EditorBarButton name="video" onPress={() => onAddMedia(mediaTypes.VIDEO)} />}
      {props.withSchedule && (
        <EditorBarButton name="clock" color={props.isScheduledPost ? 'azure' : undefined} onPress={onAddSchedule} />
      )}
    </EditorBar>
  );
}

const styles = StyleSheet.create({
  mentions: { flexShrink: 1, justifyContent: 'flex-end', height: 213, backgroundColor: vardumColors.white },
});
