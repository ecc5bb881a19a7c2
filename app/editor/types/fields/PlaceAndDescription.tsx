import { StyleSheet, View } from 'react-native';

import { PostEditorPreviewSection } from '@/components/shared/attachedMedia/PostEditorPreviewSection';
import { useTexts } from '@/i18n/useTexts';

import { ActiveSwitch } from './ActiveSwitch';
import { DescriptionInput } from './DescriptionInput';
import { PlaceField } from './PlaceField';
import type { MediaEditorProps, TypeEditorProps } from '../../contract';

type Props = TypeEditorProps &
  MediaEditorProps & {
    textsOf: 'give_take' | 'real_estate';
    isMissing: (field: 'place' | 'text') => boolean;
    descriptionTestID: string;
  };

/** What ends the editors of things and homes: where it is, what it is like, and pictures of it. */
export function PlaceAndDescription({ textsOf, isMissing, descriptionTestID, ...props }: Props) {
  const { isShowCountryPicker, CountryPickerComponent, attachedMedia, onRemoveMedia, onRetryMedia } = props;
  const { t } = useTexts();
  const placeholder = (name: string) => t(`post_editor.${textsOf}.placeholders.${name}`);
  return (
    <>
      <View style={styles.fields}>
        <PlaceField {...props} placeholder={placeholder('location')} isMissing={isMissing('place')} />
        {isShowCountryPicker && <CountryPickerComponent />}
        <ActiveSwitch {...props} />
        <DescriptionInput
          {...props}
          placeholder={placeholder('mandatory_description')}
          isMissing={isMissing('text')}
          testID={descriptionTestID}
        />
      </View>
      <PostEditorPreviewSection
        attachedMedia={attachedMedia}
        onRemoveMedia={onRemoveMedia}
        onRetryMedia={onRetryMedia}
      />
    </>
  );
}

const styles = StyleSheet.create({ fields: { paddingHorizontal: 15 } });
