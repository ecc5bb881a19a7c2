import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useUser } from '@/components/kit/hooks/useUser';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { Ribbon } from '@/components/shared/entity/deals/Ribbon';
import { convertOfferToTranslatedString } from '@/components/shared/entity/texts/dealTexts';
import { HtmlTextWithLinks } from '@/components/shared/richText/HtmlTextWithLinks';
import { getCommunityCurrencyCode } from '@/core/communityFeatures';
import type { ListItemRecord } from '@/core/records/community';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { getDeal } from './getDeal';

type Props = {
  item: ListItemRecord;
  onPressDeal: () => void;
  onPressRecommendation: () => void;
};

/** The live deal of an item's page, or else what a member has written of it. */
export function ItemRecommendation({ item, onPressDeal, onPressRecommendation }: Props) {
  const texts = useTexts();
  const user = useUser();
  const deal = getDeal(item);
  const { recommendation, creator } = item;
  const text = deal ? deal.payload?.title : recommendation?.payload?.text;
  const author = recommendation ? recommendation.actor : creator;
  if (!text || (!deal && !author)) return null;

  const clamped = { text, selectable: true, showExpand: false, numberOfLines: 2 } as const;
  if (deal) {
    const { price, offer } = deal.payload?.templateData ?? {};
    const offered = convertOfferToTranslatedString(
      { price, offer, currencyCode: getCommunityCurrencyCode(user) },
      texts,
    );
    return (
      <Touchable activeOpacity={1} onPress={onPressDeal} style={[styles.box, styles.deal]}>
        {Boolean(offered) && <Ribbon height={30} value={offered} style={styles.ribbon} />}
        <HtmlTextWithLinks {...clamped} lineHeight={22} textStyle={styles.dealText} />
      </Touchable>
    );
  }
  return (
    <Touchable
      activeOpacity={1}
      onPress={onPressRecommendation}
      style={[styles.box, turnedRow(isRTL(text)), styles.recommendation]}>
      <Avatar
        size="tiny"
        linkable={false}
        name={author?.name}
        thumbnail={author?.media?.thumbnail}
        imageStyle={styles.author}
      />
      <View style={styles.words}>
        <HtmlTextWithLinks {...clamped} lineHeight={18} textStyle={styles.wordsText} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: 12, marginHorizontal: 15, padding: 12, borderRadius: 10 },
  deal: { gap: 8, backgroundColor: vardumColors.lightIndigo10 },
  ribbon: { alignSelf: 'flex-start', marginLeft: -24 },
  dealText: { fontSize: 16, lineHeight: 22 },
  recommendation: { gap: 10, backgroundColor: vardumColors.paleGreyTwo },
  author: { borderRadius: 25 },
  words: { flex: 1 },
  wordsText: { fontSize: 13, lineHeight: 18, fontStyle: 'italic' },
});
