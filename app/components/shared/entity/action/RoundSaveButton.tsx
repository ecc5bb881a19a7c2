import type { StyleProp, ViewStyle } from 'react-native';

import { useTexts } from '@/i18n/useTexts';

import { HeaderRoundButton } from '../../headers/HeaderRoundButton';

type Props = {
  isSaved: boolean;
  /** Of what is saved. */
  themeColor: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Lies over the picture of what it saves. */
export function RoundSaveButton({ isSaved, themeColor, onPress, style }: Props) {
  const { t } = useTexts();
  return (
    <HeaderRoundButton
      name="z-save-fill"
      iconSize={16}
      activeOpacity={isSaved ? 1 : 0.9}
      aria-label={t(`list.display_component.${isSaved ? 'saved_button' : 'save_button'}`)}
      onPress={onPress}
      style={[isSaved && { backgroundColor: themeColor }, style]}
    />
  );
}
