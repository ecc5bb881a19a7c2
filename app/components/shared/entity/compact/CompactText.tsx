import { StyleSheet } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { DashedBorder } from '@/components/kit/layout/DashedBorder';
import { isIOS } from '@/core/device';
import { postTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';

import type { CompactEntity } from './types';
import { HtmlTextWithLinks } from '../../richText/HtmlTextWithLinks';
import { Ribbon } from '../deals/Ribbon';
import { convertOfferToTranslatedString } from '../texts/dealTexts';

type Props = { entity: CompactEntity; contentType: string; currencyCode?: string; onPress: () => void };

/** The first lines of what is written; a deal's offer stands above them. */
export function CompactText({ entity, contentType, currencyCode, onPress }: Props) {
  const texts = useTexts();
  const isRightToLeft = useIsRightToLeft();
  const { about, description, payload, mentions } = entity;
  const text = about || description || payload?.text;
  if (!text) return null;
  const { price, offer } = payload?.templateData ?? {};
  return (
    <>
      <DashedBorder />
      {contentType === postTypes.DEAL && (
        <Ribbon
          value={convertOfferToTranslatedString({ price, offer, currencyCode }, texts)}
          isRTL={isRightToLeft}
          height={30}
          style={[styles.ribbon, { left: isRightToLeft ? 17 : -17 }]}
          textStyle={styles.offer}
        />
      )}
      <HtmlTextWithLinks
        selectable
        text={text}
        mentions={payload?.mentions ?? mentions}
        showExpand={false}
        numberOfLines={3}
        ctaText={texts.t('posts.cta_button')}
        lineHeight={isIOS ? 24 : 22}
        textStyle={styles.text}
        wrapperStyle={styles.wrapper}
        onPress={onPress}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // It comes out from behind the card's edge.
  ribbon: { marginTop: 13 },
  offer: { marginHorizontal: 5 },
  text: { fontSize: 16 },
  wrapper: { marginVertical: 6 },
});
