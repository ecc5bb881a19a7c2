import { CoverField } from '@/components/shared/cover/CoverField';
import { entityTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';

import type { PostEditorForm } from '../../contract';

type Props = Pick<PostEditorForm, 'cover'> & {
  onChange: (cover: PostEditorForm['cover']) => void;
  hidePicker: () => void;
  hasError: boolean;
};

/** The picture of the list, or the place to give one. */
export function ListCover({ cover, onChange, hidePicker, hasError }: Props) {
  const { t } = useTexts();
  return (
    <CoverField
      mediaUrl={cover?.url}
      extraInfo={cover?.extraInfo}
      onChange={({ mediaUrl, extraInfo }) => onChange({ url: mediaUrl, extraInfo })}
      entityType={entityTypes.LIST}
      placeholder={t('post_editor.list.add_image')}
      updateText={t('post_editor.list.update_image_button')}
      hasError={hasError}
      onPress={hidePicker}
      testID="updateListCover"
    />
  );
}
