import { Fragment } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { sideways } from '@/components/kit/layout/sideways';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';

import { openTheme } from './openTheme';
import { ThemeChip } from './ThemeChip';
import { ThemeText } from './ThemeText';

const viewTypes = { CHIP: 'chip', TEXT: 'text' } as const;

type Props = {
  themes: readonly string[];
  /** The collections open on what the member has saved there. */
  isShowSaved?: boolean;
  originType?: string;
  chipSize?: 'small' | 'medium';
  viewType?: (typeof viewTypes)[keyof typeof viewTypes];
  /** Before a collection opens. */
  preNavAction?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Some collections in a row; a press opens one. */
export function ThemesChipsList({
  themes,
  isShowSaved,
  originType,
  chipSize,
  viewType = viewTypes.CHIP,
  preNavAction,
  style,
}: Props) {
  const open = ({ theme }: { theme: string }) => {
    preNavAction?.();
    openTheme({ theme, originType, isShowSaved });
  };

  return (
    <ScrollView {...sideways} contentContainerStyle={[viewType === viewTypes.CHIP && styles.chips, style]}>
      {themes.map((theme, index) =>
        viewType === viewTypes.CHIP ? (
          <ThemeChip key={theme} withArrow theme={theme} size={chipSize} onPress={open} />
        ) : (
          <Fragment key={theme}>
            {index > 0 && (
              <Text bolder size={13} lineHeight={18} color={vardumColors.b70}>
                {' • '}
              </Text>
            )}
            <ThemeText theme={theme} onPress={open} />
          </Fragment>
        ),
      )}
    </ScrollView>
  );
}

ThemesChipsList.viewTypes = viewTypes;

const styles = StyleSheet.create({ chips: { gap: 10 } });
