import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { VardumIcon } from '@/components/kit/icons';
import { ImagePlaceholder } from '@/components/kit/pictures/ImagePlaceholder';
import { Text } from '@/components/kit/texts/Text';
import { chooseOnlinePicture } from '@/components/media/chooseOnlinePicture';
import { Image } from '@/components/media/Image';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';

import type { EditorMediaItem, MediaEditorProps } from '../../contract';

type Props = Pick<MediaEditorProps, 'setMedia'> & {
  cover?: EditorMediaItem;
  hidePicker: () => void;
  hasError: boolean;
};

/** The picture of the list, or the place to give one. */
export function ListCover({ cover, setMedia, hidePicker, hasError }: Props) {
  const { t } = useTexts();
  const { submit: choose } = useSubmit(() => {
    hidePicker();
    return chooseOnlinePicture({
      entityType: entityTypes.LIST,
      onChosen: ({ mediaUrl, extraInfo }) => setMedia({ media: { url: mediaUrl, extraInfo } }),
    });
  });

  if (!cover?.url) {
    return (
      <ImagePlaceholder
        size="small"
        iconName="photo"
        iconSize={40}
        color={hasError ? vardumColors.red : undefined}
        text={t('post_editor.list.add_image')}
        textStyle={hasError && styles.errorText}
        onPress={() => void choose()}
        style={hasError && styles.error}
      />
    );
  }
  return (
    <View style={styles.cover}>
      <Image source={{ uri: cover.url }} extraInfo={cover.extraInfo ?? undefined} style={styles.picture} />
      <Touchable onPress={() => void choose()} style={styles.update} testID="updateListCover">
        <VardumIcon name="camera" size={20} color={vardumColors.white} />
        <Text medium size={16} lineHeight={20} color={vardumColors.white}>
          {t('post_editor.list.update_image_button')}
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center', height: 120, overflow: 'hidden', borderRadius: 10 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  update: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    paddingHorizontal: 15,
    borderRadius: 20,
    backgroundColor: vardumColors.realBlack40,
  },
  error: { borderStyle: 'solid', borderColor: vardumColors.red },
  errorText: { color: vardumColors.red },
});
