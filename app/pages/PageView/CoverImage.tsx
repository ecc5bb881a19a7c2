import { StyleSheet, View } from 'react-native';

import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { Spinner } from '@/components/kit/states/Spinner';
import { Image } from '@/components/media/Image';
import { useCoverChange } from '@/components/media/useCoverChange';
import { HeaderRoundButton } from '@/components/shared/headers/HeaderRoundButton';
import images from '@/core/images';
import type { PageRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { editImages } from '@/store/actions/pageActions';
import { useAppDispatch } from '@/store/hooks';

type Props = Pick<PageRecord, 'media'> & { pageId: string; isOwner: boolean };

/** A page's picture, which its owner can change. */
export function CoverImage({ media, pageId, isOwner }: Props) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const isRightToLeft = useIsRightToLeft();
  const { changeCover, isSaving } = useCoverChange({
    entityType: entityTypes.PAGE,
    save: ({ mediaUrl, extraInfo }) => dispatch(editImages({ pageId, mediaUrl, extraInfo })),
  });
  const update = t('page.view.cover_image.update_button');

  if (!media?.url) {
    return (
      <View style={styles.cover}>
        <Image source={isOwner ? images.page.imagePlaceholder : images.page.globePlaceholder} style={styles.picture} />
        {isOwner && (
          <NewTextButton
            width={190}
            busy={isSaving}
            iconName="camera"
            iconWeight="solid"
            iconStyle={styles.green}
            customColor={vardumColors.green10}
            onPress={changeCover}
            style={styles.update}
            textStyle={[styles.green, styles.bold]}
            testID="updateCover">
            {update}
          </NewTextButton>
        )}
      </View>
    );
  }
  return (
    <View style={styles.cover}>
      <Image
        showCredits
        source={{ uri: media.url }}
        extraInfo={media.extraInfo ?? undefined}
        creditsMarginBottom={14}
        style={styles.picture}
      />
      {isOwner && (
        <HeaderRoundButton
          name="camera"
          iconSize={18}
          aria-label={update}
          onPress={changeCover}
          style={[styles.camera, isRightToLeft ? styles.onLeft : styles.onRight]}
          testID="updateCover"
        />
      )}
      {isSaving && <Spinner center color={vardumColors.white} />}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { height: 280 },
  picture: { width: '100%', height: '100%' },
  update: { position: 'absolute', bottom: 40, alignSelf: 'center' },
  green: { color: vardumColors.green },
  bold: { fontWeight: 'bold' },
  camera: { position: 'absolute', bottom: 15 },
  onLeft: { left: 15 },
  onRight: { right: 15 },
});
