import { StyleSheet, View } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons';
import { SelectionsList } from '@/components/kit/inputs/SelectionsList';
import { vardumColors } from '@/core/tokens';
import { dealOfferTypes } from '@/core/vocabulary/deals';
import { useTexts } from '@/i18n/useTexts';

import { dealDurationDefinitions, dealOfferDefinitions, dealRedeemDefinitions } from './dealDefinitions';
import { DealOfferInput } from './DealOfferInput';
import type { OfferDraft } from './offerDraft';

type Props = {
  type: keyof typeof definitions;
  /** What is chosen; its owner passes the changed one back. */
  field: OfferDraft;
  onChange: (field: OfferDraft) => void;
  /** Of the amounts of offers. */
  currencyCode?: string;
};

const definitions = {
  redeem: dealRedeemDefinitions,
  offer: dealOfferDefinitions,
  duration: dealDurationDefinitions,
};

/** One choice of the deals editor: where a deal is redeemed, what it offers or how long it holds. */
export function DealsSelectionField({ type, field, onChange, currencyCode }: Props) {
  const texts = useTexts();
  const tile = type === 'offer' ? { side: 45, glyph: 22 } : { side: 60, glyph: 24 };
  const rows = definitions[type]({ active: field.type, currencyCode }, texts).map(({ iconName, ...row }) => ({
    ...row,
    renderIcon: iconName === undefined ? undefined : () => <IconTile name={iconName} {...tile} />,
    renderBottomComponent:
      type === 'offer' && row.active && row.type !== dealOfferTypes.FREE
        ? () => <DealOfferInput draft={field} currencyCode={currencyCode} onSetOffer={onChange} />
        : undefined,
  }));
  return (
    <SelectionsList
      definitions={rows}
      selectedCheckboxBackgroundColor={vardumColors.lightIndigo}
      // The chosen one keeps its amounts.
      onSelect={row => onChange(row.active ? field : { type: row.type })}
    />
  );
}

const IconTile = ({ name, side, glyph }: { name: string; side: number; glyph: number }) => (
  <View style={[styles.tile, { width: side, height: side }]}>
    <AwesomeIcon name={name} weight="solid" size={glyph} color={vardumColors.lightIndigo} />
  </View>
);

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: vardumColors.lightIndigo10,
  },
});
