import type { SelectionDefinition } from '@/components/kit/inputs/SelectionsList';
import { getCurrencySign } from '@/core/text/numbers';
import { dealDurationTypes, dealOfferTypes, dealRedeemTypes } from '@/core/vocabulary/deals';
import type { Texts } from '@/i18n/useTexts';

/** The choices of a deal's editor. `active` is the type that is chosen. */
type Choice = { active?: string; currencyCode?: string };

type DealDefinition = SelectionDefinition & { iconName?: string };

const redeemIcons = {
  [dealRedeemTypes.STORE]: 'store',
  [dealRedeemTypes.ONLINE]: 'mouse-pointer',
  [dealRedeemTypes.ONLINE_AND_STORE]: 'bags-shopping',
};

export const dealRedeemDefinitions = ({ active }: Choice, { t }: Texts): DealDefinition[] =>
  Object.values(dealRedeemTypes).map(type => ({
    type,
    label: t(`post_editor.deal.redeem.${type}.label`),
    text: t(`post_editor.deal.redeem.${type}.text`),
    iconName: redeemIcons[type],
    active: type === active,
  }));

const offerIcons = {
  [dealOfferTypes.IN_PERCENTAGE]: 'badge-percent',
  [dealOfferTypes.IN_UNITS]: 'sack-dollar',
  [dealOfferTypes.FIXED_PRICE]: 'calculator',
  [dealOfferTypes.FREE]: 'shopping-bag',
};

/** Name and sign of a currency: "Dollar" and "$". Those without a name here go by their code. */
export const getCurrencyTexts = (code = '', { t }: Texts) => ({
  name: t(`common.price_units.${code}.text`, { defaultValue: code }),
  sign: t(`common.price_units.${code}.sign`, { defaultValue: code && getCurrencySign(code) }),
});

export function dealOfferDefinitions({ active, currencyCode }: Choice, texts: Texts): DealDefinition[] {
  const { name, sign } = getCurrencyTexts(currencyCode, texts);
  return Object.values(dealOfferTypes).map(type => ({
    type,
    label: texts.t(`post_editor.deal.offer.${type}.label`, { unit: name }),
    text: texts.t(`post_editor.deal.offer.${type}.text`, { unit: sign }),
    iconName: offerIcons[type],
    active: type === active,
    withSeparator: type !== dealOfferTypes.FREE,
  }));
}

export const dealDurationDefinitions = ({ active }: Choice, { t }: Texts): DealDefinition[] =>
  Object.values(dealDurationTypes).map(type => ({
    type,
    label: t(`post_editor.deal.preview.duration_modal.${type}`),
    active: type === active,
    withSeparator: type !== dealDurationTypes.CUSTOM,
    withoutCheckboxIcon: true,
  }));
