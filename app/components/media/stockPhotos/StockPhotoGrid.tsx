import { memo, useEffect, useEffectEvent } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { EmptyList } from '@/components/kit/states/emptyStates/EmptyList';
import { ErrorDefault } from '@/components/kit/states/errorScreens';
import { Spinner } from '@/components/kit/states/Spinner';
import images from '@/core/images';
import type { StockPhotoRecord } from '@/core/records/stockPhoto';
import { uiConstants, vardumColors } from '@/core/tokens';
import { i18n } from '@/i18n/i18n';
import { keyboard } from '@/platform/keyboard/keyboard';
import { fetchBottom, fetchTop } from '@/store/actions/pagedListActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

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
export function StockPhotoGrid({ source, query, selectedId, onPressPhoto }: Props) {
  const dispatch = useAppDispatch();
  const slot = useAppSelector(({ media }) => media[source]);
  const { data: photos, isFetchingTop = false, isFetchingBottom = false, fetchingTopErr } = slot ?? {};

  const list = {
    reducerStatePath: `media.${source}`,
    query: { params: { query } },
    customFetchAction: ({ page }: { page: number }) => baseOutsourceMediaService.getImages({ source, query, page }),
  };
  // The slot keeps a failure.
  const load = () => void dispatch(fetchTop({ ...list, resetData: true })).catch(() => {});
  const loadAnew = useEffectEvent(load);
  useEffect(() => loadAnew(), [source, query]);

  const hasFailed = !isFetchingTop && fetchingTopErr !== undefined;
  return (
    <FlatList
      data={photos}
      extraData={selectedId}
      numColumns={COLUMNS}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <Cell photo={item} source={source} isSelected={item.id === selectedId} onPress={onPressPhoto} />
      )}
      ListEmptyComponent={
        photos ? <NoPhotos /> : hasFailed ? <ErrorDefault onRefresh={load} /> : <Spinner size="large" />
      }
      ListFooterComponent={isFetchingBottom ? <Spinner style={styles.nextPage} /> : undefined}
      onEndReachedThreshold={2}
      onEndReached={() => void dispatch(fetchBottom(list))}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      keyboardDismissMode="on-drag"
      contentContainerStyle={photos?.length ? styles.photos : styles.instead}
    />
  );
}

const NoPhotos = () => (
  <EmptyList
    imageSrc={images.common.empty_state}
    imageStyle={styles.noPhotos}
    title={i18n.t('image_picker.modal.no_results')}
    text={i18n.t('image_picker.modal.no_results_description')}
    style={styles.noPhotosPage}
  />
);

type CellProps = { photo: StockPhotoRecord; source: string; isSelected: boolean; onPress: Props['onPressPhoto'] };

const Cell = memo(function Cell({ photo, source, isSelected, onPress }: CellProps) {
  const sourceNameLink = i18n.t(`image_picker.source_name.${source}`);
  const press = () => {
    keyboard.dismiss();
    onPress(photo);
  };
  return (
    <Touchable
      hitSlop={0}
      activeOpacity={0.75}
      aria-label={i18n.t('image_picker.credits', { userNameLink: photo.user.name, sourceNameLink })}
      aria-selected={isSelected}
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
});

const styles = StyleSheet.create({
  photos: { paddingBottom: uiConstants.FOOTER_MARGIN_BOTTOM },
  instead: { flexGrow: 1 },
  nextPage: { margin: 20 },
  noPhotos: { width: 250, height: 186, marginBottom: 20 },
  noPhotosPage: { paddingTop: 0, paddingBottom: 0, backgroundColor: vardumColors.transparent },
  cell: { width: `${100 / COLUMNS}%`, aspectRatio: 1, borderWidth: 1, borderColor: vardumColors.white },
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
