import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useAnimation } from '@/components/kit/hooks/useAnimation';
import { TextInput } from '@/components/kit/inputs/TextInput';
import { dropShadow } from '@/components/kit/layout/dropShadow';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { dealOfferTypes } from '@/core/vocabulary/deals';
import { useTexts } from '@/i18n/useTexts';

import { getCurrencyTexts } from './dealDefinitions';
import { takeAmount, type OfferDraft } from './offerDraft';

type Props = {
  draft: OfferDraft;
  currencyCode?: string;
  onSetOffer: (draft: OfferDraft) => void;
};

/** The amounts of an offer: the one, or the old price and the new. */
export function DealOfferInput({ draft, currencyCode, onSetOffer }: Props) {
  const texts = useTexts();
  const keys = `post_editor.deal.offer.${draft.type}`;
  const hint = texts.t(`${keys}.input.hint`, { unit: getCurrencyTexts(currencyCode, texts).sign });

  const draw = (field: 'value' | 'oldValue', price?: string) => (
    <AmountBox
      value={String(draft[field] ?? '')}
      placeholder={texts.t(`${keys}.input.placeholder`, { type: price })}
      hint={hint}
      onChange={typed => {
        const amount = takeAmount(typed, draft.type);
        if (amount !== undefined) onSetOffer({ ...draft, [field]: amount });
      }}
    />
  );
  if (draft.type !== dealOfferTypes.FIXED_PRICE) return <View style={[styles.boxes, styles.row]}>{draw('value')}</View>;
  const old = texts.t(`${keys}.old`);
  return (
    <TurningRow text={old} style={styles.boxes}>
      {draw('oldValue', old)}
      <View style={styles.bar} />
      {draw('value', texts.t(`${keys}.new`))}
    </TurningRow>
  );
}

type BoxProps = { value: string; placeholder: string; hint: string; onChange: (typed: string) => void };

function AmountBox({ value, placeholder, hint, onChange }: BoxProps) {
  const [isFocused, setIsFocused] = useState(false);
  const opacity = useAnimation({ initialValue: 0, value: isFocused ? 1 : 0, duration: 250 });
  return (
    <View style={styles.box}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.glow, { opacity }]} />
      <TextInput
        forceLTR
        height={HEIGHT}
        keyboardType="numeric"
        caretColor={vardumColors.lightIndigo}
        value={value}
        placeholder={placeholder}
        aria-label={placeholder}
        onChange={typed => onChange(typed ?? '')}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        containerStyle={styles.frame}
        inputStyle={styles.field}>
        <Text bold size={16} color={vardumColors.lightIndigo} style={styles.hint}>
          {hint}
        </Text>
      </TextInput>
    </View>
  );
}

const HEIGHT = 45;

const styles = StyleSheet.create({
  boxes: { gap: 10, paddingBottom: 15 },
  row: { flexDirection: 'row' },
  bar: { width: 10, height: 3, backgroundColor: vardumColors.lightIndigo },
  box: { flexGrow: 1, flexBasis: 0 },
  glow: { borderRadius: 10, ...dropShadow(vardumColors.lightIndigo, { opacity: 0.3, offsetY: 5, radius: 10 }) },
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: vardumColors.lightIndigo,
    backgroundColor: vardumColors.white,
  },
  field: { flex: 1, minWidth: 0 },
  hint: { marginRight: 12, pointerEvents: 'none' },
});
