import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { useGlyphName } from '@/components/kit/icons/useGlyphName';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { vardumColors } from '@/core/tokens';

import { HintBubble } from './HintBubble';

export type LabelSize = 'small' | 'normal';

type Props = {
  children: string;
  size: LabelSize;
  hasError: boolean;
  isRightToLeft: boolean;
  hint?: ReactNode;
  isHintVisible: boolean;
  onPressHint: () => void;
};

/** The words above a field, and the icon that explains it. */
export function FieldLabel({ children, size, hasError, isRightToLeft, hint, isHintVisible, onPressHint }: Props) {
  const { color, ...font } = looks[size];
  const hintName = useGlyphName(HINT_GLYPH);
  return (
    <View style={[turnedRow(isRightToLeft), styles.row, size === 'normal' && styles.normal]}>
      <TranslatedText alignLocale {...font} color={hasError ? vardumColors.red : color} style={styles.label}>
        {children}
      </TranslatedText>
      {hint !== undefined && (
        <>
          <Touchable onPress={onPressHint} aria-label={hintName} aria-expanded={isHintVisible}>
            <AwesomeIcon
              name={HINT_GLYPH}
              weight={isHintVisible ? 'solid' : 'light'}
              size={18}
              color={vardumColors.b30}
            />
          </Touchable>
          <HintBubble isVisible={isHintVisible} isRightToLeft={isRightToLeft}>
            {hint}
          </HintBubble>
        </>
      )}
    </View>
  );
}

const HINT_GLYPH = 'info-circle';

const looks = {
  small: { size: 14, lineHeight: 20, color: vardumColors.realBlack30 },
  normal: { size: 22, lineHeight: 22, color: vardumColors.b30 },
};

const styles = StyleSheet.create({
  row: { gap: 10, zIndex: 1 },
  normal: { marginBottom: 5 },
  label: { flex: 1 },
});
