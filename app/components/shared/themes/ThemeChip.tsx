import { StyleSheet } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { AwesomeIcon } from '@/components/kit/icons';
import { Chip } from '@/components/kit/inputs/Chip';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { getThemeTagTranslation, getThemeUI } from './themeLooks';

type Props = {
  theme: string;
  withArrow?: boolean;
  size?: 'small' | 'medium';
  onPress?: (pressed: { theme: string; themeColor: string }) => void;
};

/** A collection as a chip in its colour. */
export function ThemeChip({ theme, withArrow = false, size = 'medium', onPress }: Props) {
  const texts = useTexts();
  const community = useUser()?.community;
  const name = getThemeTagTranslation({ theme, community }, texts);
  const themeColor = getThemeUI(theme).backgroundColor;
  const isSmall = size === 'small';
  return (
    <Chip
      active
      color={themeColor}
      afterTextComponent={
        withArrow && (
          <AwesomeIcon
            name={isRTL(name) ? 'angle-left' : 'angle-right'}
            weight="solid"
            size={isSmall ? 12 : 15}
            color={vardumColors.white}
          />
        )
      }
      onPress={() => onPress?.({ theme, themeColor })}
      testID="themeChip"
      style={styles.chip}
      textStyle={isSmall ? styles.small : styles.medium}>
      {` ${name} `}
    </Chip>
  );
}

ThemeChip.sizes = { small: 'small', medium: 'medium' } as const;

const styles = StyleSheet.create({
  chip: { gap: 5, height: 34, marginRight: 0, paddingHorizontal: 10 },
  small: { fontSize: 12, lineHeight: 15 },
  medium: { lineHeight: 20 },
});
