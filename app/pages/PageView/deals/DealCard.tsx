import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useDenormalizedData } from '@/components/kit/hooks/useDenormalizedData';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { Image } from '@/components/media/Image';
import { convertOfferToTranslatedString } from '@/components/shared/entity/texts/dealTexts';
import { writePostAs } from '@/components/shared/entity/writePost';
import type { PageRecord } from '@/core/records/community';
import type { PostRecord } from '@/core/records/post';
import { isRTL } from '@/core/text/direction';
import { commonStyles, vardumColors } from '@/core/tokens';
import { postTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppSelector } from '@/store/hooks';
import { selectCurrencyCode } from '@/store/selectors/member';

/** Between two cards. */
export const GAP = 10;

/** One deal of a page. */
export function DealCard({ data, width }: ListItemProps & { width: number }) {
  const texts = useTexts();
  const currencyCode = useAppSelector(selectCurrencyCode);
  const { id, payload } = useDenormalizedData<PostRecord>({ id: data, schema: 'post' });
  if (!id) return null;
  const { title, mediaGallery, templateData = {} } = payload ?? {};
  const { price, offer } = templateData;
  const picture = mediaGallery?.[0]?.url;
  const open = () => navigationService.navigateToPost({ entityId: id, postType: postTypes.DEAL });
  return (
    <Card
      width={width}
      text={title}
      onPress={open}
      picture={picture && <Image source={{ uri: picture }} style={styles.fill} />}>
      <TranslatedText {...heading} style={isRTL(title) ? styles.right : styles.left}>
        {convertOfferToTranslatedString({ price, offer, currencyCode }, texts)}
      </TranslatedText>
      <Text alignLocale size={14} lineHeight={18} numberOfLines={2} color={vardumColors.b30}>
        {title}
      </Text>
    </Card>
  );
}

/** Where an owner begins another one. */
export function CreateDealCard({ page, width }: { page: PageRecord; width: number }) {
  const { t } = useTexts();
  const text = t('page.view.deals.cta');
  return (
    <Card
      width={width}
      text={text}
      onPress={() => writePostAs(page, { postType: postTypes.DEAL })}
      picture={<AwesomeIcon name="tags" weight="solid" size={28} color={vardumColors.lightIndigo} />}
      testID="createPageDeal">
      <Text {...heading} alignLocale>
        {text}
      </Text>
    </Card>
  );
}

type CardProps = {
  width: number;
  /** Decides where the card begins. */
  text?: string | null;
  picture?: ReactNode;
  onPress: () => void;
  children: ReactNode;
  testID?: string;
};

const Card = ({ width, text, picture, children, ...touch }: CardProps) => (
  <Touchable
    {...touch}
    activeOpacity={0.9}
    style={[commonStyles.smallShadow, turnedRow(isRTL(text)), styles.card, { width }]}>
    <View style={styles.tile}>{picture}</View>
    <View style={styles.texts}>{children}</View>
  </Touchable>
);

const heading = { bold: true, size: 16, lineHeight: 20, color: vardumColors.lightIndigo };

const styles = StyleSheet.create({
  card: {
    flexGrow: 1, // all in a row are as high as the highest
    gap: 10,
    minHeight: 90,
    marginHorizontal: GAP / 2,
    padding: 10,
    borderRadius: 10,
    backgroundColor: vardumColors.white,
  },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 70,
    height: 70,
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: vardumColors.lightIndigo10,
  },
  fill: { width: '100%', height: '100%' },
  texts: { flex: 1, gap: 2 },
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
});
