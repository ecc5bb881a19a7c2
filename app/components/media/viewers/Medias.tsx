import { useEffect, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { Spinner } from '@/components/kit/states/Spinner';
import { uniqBy } from '@/core/collections';
import { uiConstants } from '@/core/tokens';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { useAppDispatch } from '@/store/hooks';

import { fetchPostGallery } from '../fetchPostGallery';
import { MediaGalleryListItemPreview } from '../gallery/MediaGalleryListItemPreview';
import type { MediaItem } from '../mediaItem';

type Props = ScreenProps<'Medias'>;

const addressOf = ({ url, thumbnail }: MediaItem) => url || thumbnail || '';

/** All pictures and videos of a post, one below the other: first those that its card held, then the rest. */
export function Medias({ route }: Props) {
  const { totalMediaItems = 0, postId = '' } = route.params;
  const held = useNeededParam(route.params.medias, route) ?? [];
  const dispatch = useAppDispatch();
  const [medias, setMedias] = useState(() => held.filter(addressOf));
  const [isFetching, setIsFetching] = useState(totalMediaItems > medias.length);

  useEffect(() => {
    if (!isFetching) return;
    dispatch(fetchPostGallery(postId))
      .then(all => setMedias(shown => uniqBy([...shown, ...all.filter(addressOf)], addressOf)))
      .catch(() => {}) // What the card held stays.
      .finally(() => setIsFetching(false));
  }, [dispatch, isFetching, postId]);

  return (
    <FlatList
      data={medias}
      keyExtractor={addressOf}
      renderItem={({ item, index }) => <MediaGalleryListItemPreview medias={medias} media={item} index={index} />}
      ListFooterComponent={isFetching ? <Spinner /> : undefined}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { gap: 25, paddingBottom: uiConstants.FOOTER_MARGIN_BOTTOM },
});
