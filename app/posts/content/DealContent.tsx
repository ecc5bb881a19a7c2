import { StyleSheet, View } from 'react-native';

import { DashedBorder } from '@/components/kit/layout/DashedBorder';
import { Ribbon } from '@/components/shared/entity/deals/Ribbon';
import { convertOfferToTranslatedString } from '@/components/shared/entity/texts/dealTexts';
import type { PostRecord } from '@/core/records/post';
import { originTypes } from '@/core/vocabulary/analytics';
import { postTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectCurrencyCode, selectIsAppAdmin } from '@/store/selectors/member';

import { ContentAction } from './ContentAction';
import { ContentMedia } from './ContentMedia';
import { DealHeadline, DealPageHeadline } from './DealHeadline';
import { openContent } from './openContent';
import { PostText } from './PostText';
import { ShareRow } from './ShareRow';
import type { ContentPlace, ShownContent } from './shownContent';
import { PostActionSheetButton } from '../menu/PostActionSheetButton';

type Props = ContentPlace & { content: ShownContent; deal: PostRecord };

/** A deal: its offer lies on a ribbon over its picture. */
export function DealContent({ content, deal, ...place }: Props) {
  const { isPostPage = false, isDealsAlternatePreview: isPreview = false, originType } = place;
  return (
    <View>
      <ContentMedia {...place} content={content} onPress={isPostPage ? undefined : () => openContent(content, deal)} />
      <Offer deal={deal} isPostPage={isPostPage} />
      {isPostPage ? (
        <>
          <DealPageHeadline post={deal} />
          <ShareRow isAlternateMore post={deal} originType={originType} />
          <DashedBorder style={styles.line} />
          {content.text ? (
            <View style={styles.text}>
              <PostText isPostPage text={content.text} mentions={content.mentions} contentType={postTypes.DEAL} />
            </View>
          ) : null}
        </>
      ) : (
        <>
          <DealHeadline post={deal} isPreview={isPreview} />
          {!isPreview && <ContentAction content={content} {...place} />}
        </>
      )}
      {isPreview && originType !== originTypes.POST_EDITOR && <AdminMenu deal={deal} />}
    </View>
  );
}

type DealProps = { deal: PostRecord; isPostPage?: boolean };

function Offer({ deal, isPostPage = false }: DealProps) {
  const texts = useTexts();
  const currencyCode = useAppSelector(selectCurrencyCode);
  const { price, offer } = deal.payload?.templateData ?? {};
  const value = convertOfferToTranslatedString({ price, offer, currencyCode }, texts);
  if (!value) return null;
  return isPostPage ? (
    <Ribbon value={value} height={40} textSize={16} style={[styles.ribbon, styles.onPage]} />
  ) : (
    <Ribbon value={value} height={30} style={[styles.ribbon, styles.onCard]} />
  );
}

function AdminMenu({ deal }: DealProps) {
  return (
    useAppSelector(selectIsAppAdmin) && (
      <PostActionSheetButton isRound post={deal} iconName="more-horizontal" style={styles.menu} />
    )
  );
}

const styles = StyleSheet.create({
  line: { marginTop: 5 },
  text: { paddingTop: 5, paddingHorizontal: 15 },
  ribbon: { position: 'absolute', left: -2 },
  onCard: { top: 155 },
  onPage: { top: 215 },
  menu: { position: 'absolute', top: 10, left: 10, width: 40, height: 40 },
});
