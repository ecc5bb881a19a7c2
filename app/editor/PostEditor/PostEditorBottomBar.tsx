import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { commonStyles, uiConstants, vardumColors, type ColorName } from '@/core/tokens';
import { mediaTypes, postTypes, type MediaType } from '@/core/vocabulary/content';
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
    <View style={styles.row}>
      {props.withImages && <BarButton name="camera" onPress={() => onAddMedia(mediaTypes.IMAGE)} />}
      {props.withVideos && <BarButton name="video" onPress={() => onAddMedia(mediaTypes.VIDEO)} />}
      {props.withSchedule && (
        <BarButton name="clock" color={props.isScheduledPost ? 'azure' : undefined} onPress={onAddSchedule} />
      )}
    </View>
  );
}

type ButtonProps = { name: string; color?: ColorName; onPress: () => void };

const BarButton = ({ name, color = 'b30', onPress }: ButtonProps) => (
  <IconButton
    isAwesomeIcon
    name={name}
    weight="solid"
    iconSize={22}
    iconColor={color}
    onPress={onPress}
    style={styles.button}
    testID={`postEditor-${name}`}
  />
);

const styles = StyleSheet.create({
  mentions: { justifyContent: 'flex-end', height: 213, backgroundColor: vardumColors.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 70 + uiConstants.FOOTER_MARGIN_BOTTOM,
    paddingHorizontal: 15,
    paddingBottom: uiConstants.FOOTER_MARGIN_BOTTOM,
    backgroundColor: vardumColors.white,
  },
  button: {
    ...commonStyles.smallShadow,
    width: 50,
    height: 50,
    borderWidth: 1,
    borderColor: vardumColors.b90,
    borderRadius: 15,
    backgroundColor: vardumColors.white,
  },
});
