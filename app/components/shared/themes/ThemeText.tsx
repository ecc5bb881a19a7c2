import { memo } from 'react';

import { useUser } from '@/components/kit/hooks/useUser';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { getThemeTagTranslation } from './themeLooks';

type Props = { theme: string; onPress: (pressed: { theme: string }) => void };

/** A collection's name as a link in a line of text. */
export const ThemeText = memo(function ThemeText({ theme, onPress }: Props) {
  const texts = useTexts();
  const community = useUser()?.community;
  return (
    <Text size={13} lineHeight={18} color={vardumColors.b70} role="link" onPress={() => onPress({ theme })}>
      {getThemeTagTranslation({ theme, community }, texts)}
    </Text>
  );
});
