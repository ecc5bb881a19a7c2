import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { EmptyList } from '@/components/kit/states/emptyStates/EmptyList';
import { ErrorDefault } from '@/components/kit/states/errorScreens';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import images from '@/core/images';
import type { StockPhotoRecord } from '@/core/records/stockPhoto';
import { uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { slotPath } from '@/store/slots/paths';

import { baseOutsourceMediaService } from './baseOutsourceMediaService';
import { Image } from '../Image';

type Props = {
  source: string;
  /** Words to search for; without them the source shows what it likes. */
  query: string;
  selectedId?: string;
  onPressPhoto: (photo: StockPhotoRecord) => void;
};

const COLUMNS = 4;

/** The photos of one source, page by page. */
export const StockPhotoGrid = ({ source, query, selectedId, onPressPhoto }: Props) => (
  <InfiniteScroll
    reducerStatePath={slotPath('media', source)}
    apiQuery={{ params: { query } }}
    customFetchAction={({ page }) => baseOutsourceMediaService.getImages({ source, query, page })}
    disableRefresh
    numColumns={COLUMNS}
    ListItemComponent={Cell}
    listItemProps={{ source, selectedId, onPress: onPressPhoto }}
    ListEmptyComponent={<NoPhotos />}
    ListErrorComponent={ErrorDefault}
    contentContainerStyle={styles.photos}
  />
);

function NoPhotos() {
  const { t } = useTexts();
  return (
    <EmptyList
      imageSrc={images.common.empty_state}
      imageStyle={styles.noPhotos}
      title={t('image_picker.modal.no_results')}
      text={t('image_picker.modal.no_results_description')}
      style={styles.noPhotosPage}
    />
  );
}

type CellProps = ListItemProps<StockPhotoRecord> &
  Pick<Props, 'source' | 'selectedId'> & { onPress: Props['onPressPhoto'] };

function Cell({ data: photo, source, selectedId, onPress }: CellProps) {
  const { t } = useTexts();
  const isSelected = photo.id === selectedId;
  const sourceNameLink = t(`image_picker.source_name.${source}`);
  const press = () => {
    keyboard.dismiss();
    onPress(photo);
  };
  return (
    <Touchable
      hitSlop={0}
      activeOpacity={0.75}
      aria-label={t('image_picker.credits', { userNameLink: photo.user.name, sourceNameLink })}
      aria-pressed={isSelected}
      onPress={press}
      onLongPress={press}
      style={styles.cell}>
      <Image source={{ uri: photo.urls.thumb }} style={styles.picture} />
      {isSelected && (
        <View style={styles.frame}>
          <View style={styles.mark}>
            <AwesomeIcon name="check" weight="solid" size={11} color={vardumColors.b30} />
          </View>
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  photos: { paddingBottom: uiConstants.FOOTER_MARGIN_BOTTOM },
  noPhotos: { width: 250, height: 186, marginBottom: 20 },
  noPhotosPage: { paddingTop: 0, paddingBottom: 0, backgroundColor: vardumColors.transparent },
  cell: { aspectRatio: 1, borderWidth: 1, borderColor: vardumColors.white },
  picture: { width: '100%', height: '100%' },
  frame: { position: 'absolute', inset: 0, borderWidth: 4, borderColor: vardumColors.green },
  mark: {
    position: 'absolute',
    right: 2,
    bottom: 2,
    alignItems: 'center',
    justifyContent: 'center',
    width: 18,
    height: 18,
    borderRadius: 9,
    backgroundColor: vardumColors.green,
  },
});
