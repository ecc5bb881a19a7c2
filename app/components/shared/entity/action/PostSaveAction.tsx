import type { StyleProp, ViewStyle } from 'react-native';

import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import type { ActedEntity } from './types';
import { useSaving } from './useSaving';
import { HeaderRoundButton } from '../../headers/HeaderRoundButton';

type Props = {
  data: ActedEntity & { entityType?: string };
  /** Of what is saved. */
  themeColor?: string;
  originType?: string;
  componentName?: string;
  style?: StyleProp<ViewStyle>;
};

/** The round save button in the corner of deals, guides and lists. */
export function PostSaveAction({ data, themeColor = vardumColors.green, originType, componentName, style }: Props) {
  const { t } = useTexts();
  const { isSaved, toggleSaved, saveModal } = useSaving({
    data,
    entityType: data.entityType,
    contentType: data.payload?.postType ?? data.entityType,
    originType,
    componentName,
    savedIn: componentName,
  });
  return (
    <>
      <HeaderRoundButton
        name="z-save-fill"
        iconSize={16}
        activeOpacity={isSaved ? 1 : 0.9}
        aria-label={t(`list.display_component.${isSaved ? 'saved_button' : 'save_button'}`)}
        onPress={toggleSaved}
        style={[{ width: 40, height: 40 }, isSaved && { backgroundColor: themeColor }, style]}
      />
      {saveModal}
    </>
  );
}
