import type { StyleProp, ViewStyle } from 'react-native';

import { vardumColors } from '@/core/tokens';

import { RoundSaveButton } from './RoundSaveButton';
import type { ActedEntity } from './types';
import { useSaving } from './useSaving';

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
      <RoundSaveButton {...{ isSaved, themeColor }} onPress={toggleSaved} style={[{ width: 40, height: 40 }, style]} />
      {saveModal}
    </>
  );
}
