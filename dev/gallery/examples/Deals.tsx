import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { dealOfferTypes } from '@/core/vocabulary/deals';
import {
  DealCreatedAnnotationModal,
  DealEndTimeIndicator,
  DealModal,
  DealPostPageCTA,
  DealsIntroModal,
  DealsSelectionField,
  ExclusiveOfferIndicator,
  GetCouponCodeModal,
  Ribbon,
} from '@/posts/deals';
import type { OfferDraft } from '@/posts/deals/offerDraft';

import type { Examples } from '../examples';

type FieldProps = Pick<Parameters<typeof DealsSelectionField>[0], 'type'> & { chosen?: string };

function Field({ type, chosen }: FieldProps) {
  const [field, setField] = useState<OfferDraft>({ type: chosen });
  return <DealsSelectionField type={type} field={field} currencyCode="EUR" onChange={setField} />;
}

const sheets = ['offer', 'duration', 'coupon', 'created', 'scheduled', 'introduction'] as const;
type Sheet = (typeof sheets)[number];

function Sheets({ name, sentence }: { name: string; sentence: string }) {
  const [shown, setShown] = useState<Sheet>();
  const hide = () => setShown(undefined);
  const header = { headerText: name, currencyCode: 'EUR', onClose: hide };
  return (
    <View style={styles.column}>
      {sheets.map(sheet => (
        <NewTextButton key={sheet} onPress={() => setShown(sheet)}>
          {sheet}
        </NewTextButton>
      ))}
      {shown === 'offer' && (
        <DealModal
          {...header}
          type="offer"
          initialField={{ type: dealOfferTypes.FIXED_PRICE, oldValue: 28, value: 19.5 }}
          okButtonText="OK"
        />
      )}
      {shown === 'duration' && <DealModal {...header} type="duration" onFieldChange={hide} />}
      {shown === 'coupon' && (
        <GetCouponCodeModal
          couponCode="ALEPH20"
          dealText="<strikeOpacity>€28</strikeOpacity> €19"
          pageName={sentence}
          ctaTranslationPath="to_website"
          ctaIconName="globe-americas"
          navigateToDealAction={hide}
          onClose={hide}
        />
      )}
      <DealsIntroModal isVisible={shown === 'introduction'} onClose={hide} />
      {(shown === 'created' || shown === 'scheduled') && (
        <DealCreatedAnnotationModal
          scheduledDate={shown === 'scheduled' ? '2030-05-01T12:00:00Z' : undefined}
          onAfterShown={hide}
        />
      )}
    </View>
  );
}

const ways: Record<string, { couponCode?: string; directLink?: string }> = {
  'With a code': { couponCode: 'ALEPH20' },
  'With a link': { directLink: 'deal.example' },
  'With neither': {},
};

const bars = (name: string, owners: { userId: string }[]) =>
  Object.entries(ways).map(([way, offer]) => (
    <DealPostPageCTA
      key={way}
      post={{
        id: way,
        payload: {
          pageId: 'page',
          page: { id: 'page', name, owners },
          templateData: { offer: { type: dealOfferTypes.IN_PERCENTAGE, value: 20, ...offer } },
        },
      }}
    />
  ));

const inDays = (days: number) => new Date(Date.now() + days * 24 * 60 * 60 * 1000).toISOString();

export const examples: Examples = {
  Ribbon: ({ word }) => (
    <View style={styles.column}>
      <Ribbon value="20% OFF" />
      <Ribbon value="<strikeOpacity>€28</strikeOpacity> €19" height={40} textSize={16} />
      <Ribbon isRTL value={word} />
    </View>
  ),
  'How long a deal holds': () => (
    <View style={styles.column}>
      {[-1, 0.5, 6.5, 12].map(days => (
        <DealEndTimeIndicator key={days} active dealEndTime={inDays(days)} daysLeft={Math.ceil(days)} />
      ))}
      <DealEndTimeIndicator dealEndTime={inDays(12)} />
    </View>
  ),
  'For members alone': () => (
    <View style={styles.column}>
      <ExclusiveOfferIndicator />
      <ExclusiveOfferIndicator isExclusiveOnly />
    </View>
  ),
  'What a deal offers': () => <Field type="offer" chosen={dealOfferTypes.FIXED_PRICE} />,
  'Where it is redeemed': () => <Field type="redeem" />,
  'How long it holds': () => <Field type="duration" />,
  'Ways to use a deal': ({ name }) => <View style={styles.bars}>{bars(name, [])}</View>,
  'Where one can ask about it': ({ name }) => <View style={styles.bars}>{bars(name, [{ userId: 'owner' }])}</View>,
  Sheets,
};

const styles = StyleSheet.create({
  column: { alignItems: 'flex-start', gap: 10 },
  bars: { gap: 35, paddingTop: 20 },
});
