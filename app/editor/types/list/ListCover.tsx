import { View } from 'react-native';

import { useMissingField } from '@/components/kit/inputs/missingFields';
import { CoverField } from '@/components/shared/cover/CoverField';
import { entityTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';

import type { EditorMediaItem, MediaEditorProps } from '../../contract';

type Props = Pick<MediaEditorProps, 'setMedia'> & {
  cover?: EditorMediaItem;
  hidePicker: () => void;
  isMissing: boolean;
};

/** The picture of the list, or the place to give one. */
export function ListCover({ cover, setMedia, hidePicker, isMissing }: Props) {
  const { t } = useTexts();
  return (
    <View ref={useMissingField(isMissing)}>
      <CoverField
        mediaUrl={cover?.url}
        extraInfo={cover?.extraInfo}
        onChange={({ mediaUrl, extraInfo }) => setMedia({ media: { url: mediaUrl, extraInfo } })}
        entityType={entityTypes.LIST}
        placeholder={t('post_editor.list.add_image')}
        updateText={t('post_editor.list.update_image_button')}
        hasError={isMissing}
        onPress={hidePicker}
        testID="updateListCover"
      />
    </View>
  );
}
