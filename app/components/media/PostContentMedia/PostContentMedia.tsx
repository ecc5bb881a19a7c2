import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppDispatch } from '@/store/hooks';

import { LinkPreview, type PreviewedLink } from './LinkPreview';
import { getImageHeight, getSingleHeight, getWideScale } from './mediaHeights';
import { MediaTiles } from './MediaTiles';
import { EntityImagePlaceholder } from '../EntityImagePlaceholder';
import { fetchPostGallery } from '../fetchPostGallery';
import { Image } from '../Image';
import { isPlayable, isVideo, type MediaItem } from '../mediaItem';

type Props = {
  /** As many as the card carries. */
  mediaGallery?: MediaItem[];
  /** How many the post has. */
  totalMediaItems?: number;
  /** The kind of post or entity that the card shows. */
  contentType?: string;
  postType?: string;
  /** Shows in place of pictures. */
  link?: PreviewedLink | null;
  /** The card stands inside a post that shares it. */
  isSharedPostEntity?: boolean;
  isPostPage?: boolean;
  isWithDefaultPlaceholderImage?: boolean;
  postId?: string;
  /** In place of opening the gallery. */
  navigationAction?: () => void;
};

const TILES = 3;

const entitiesWithOnePicture: (string | undefined)[] = [
  entityTypes.EVENT,
  entityTypes.PAGE,
  entityTypes.GROUP,
  entityTypes.LIST_ITEM,
];

const noMedia: MediaItem[] = [];

/** The pictures and videos of a post's card, or what stands there when it has none. */
export function PostContentMedia({
  mediaGallery = noMedia,
  totalMediaItems = mediaGallery.length,
  contentType,
  postType,
  link,
  isSharedPostEntity = false,
  isPostPage = false,
  isWithDefaultPlaceholderImage = false,
  postId = '',
  navigationAction,
}: Props) {
  const dispatch = useAppDispatch();

  // A new gallery, as after a refresh, gives pictures that couldn't be loaded another chance.
  const [{ given, medias }, setGallery] = useState({ given: mediaGallery, medias: mediaGallery });
  if (given !== mediaGallery) setGallery({ given: mediaGallery, medias: mediaGallery });
  const markAsFailed = ({ url }: MediaItem) =>
    setGallery(gallery => ({
      ...gallery,
      medias: gallery.medias.map(media => (media.url === url ? { ...media, err: 'failed' } : media)),
    }));

  const place = { postType, isPostPage };
  const width = useWindowDimensions().width - (isPostPage ? 0 : 20) - (isSharedPostEntity ? 22 : 0);
  const height = Math.round(getImageHeight(place) * getWideScale(width));
  const heightFor = (ratio?: number) => getSingleHeight({ ...place, width, ratio });

  const { submit: openGallery } = useSubmit(async (index: number) => {
    const isWhole = totalMediaItems <= TILES || totalMediaItems === medias.length;
    // Without the net, what the card holds is better than nothing.
    const all = isWhole ? medias : await dispatch(fetchPostGallery(postId)).catch(() => medias);
    const params = { medias: all, initialSlide: index, transition: { fade: true } };
    navigationService.navigate(screenNames.MediaGalleryModal, params);
  });
  const pressTile = (index: number) => {
    if (navigationAction) return navigationAction();
    if (index === TILES - 1 && totalMediaItems > TILES) {
      return navigationService.navigate(screenNames.Medias, { medias, totalMediaItems, postId });
    }
    const media = medias[index];
    if (media && (!isVideo(media) || isPlayable(media))) void openGallery(index);
  };

  const [first] = medias;
  if (first && entitiesWithOnePicture.includes(contentType)) {
    return <Image source={{ uri: first.url }} style={{ width, height: heightFor(first.ratio) }} />;
  }
  if (first) {
    return (
      <MediaTiles
        medias={medias}
        total={totalMediaItems}
        width={width}
        height={height}
        singleHeight={heightFor(first.ratio)}
        isDeal={postType === postTypes.DEAL}
        isPostPage={isPostPage}
        onPressTile={pressTile}
        onError={markAsFailed}
      />
    );
  }
  if (link) return <LinkPreview link={link} width={width} getHeight={heightFor} />;
  if (!isWithDefaultPlaceholderImage) return null;
  return (
    <EntityImagePlaceholder
      entityType={contentType}
      size="big"
      resizeMode="contain"
      containerStyle={{ width, height: isPostPage ? 280 : height }}
    />
  );
}

PostContentMedia.getImageHeight = getImageHeight;
