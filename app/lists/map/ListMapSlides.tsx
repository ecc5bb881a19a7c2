import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon, VardumIcon } from '@/components/kit/icons';
import { DashedBorder } from '@/components/kit/layout/DashedBorder';
import { sideways } from '@/components/kit/layout/sideways';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { Image } from '@/components/media/Image';
import { HtmlTextWithLinks } from '@/components/shared/richText/HtmlTextWithLinks';
import { usePaging } from '@/components/shared/Slider/usePaging';
import { isIOS } from '@/core/device';
import type { ListItemRecord } from '@/core/records/community';
import { removeAddressSuffix } from '@/core/text/addresses';
import { isRTL } from '@/core/text/direction';
import { commonStyles, vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

export const SLIDE_HEIGHT = 144;
export const SLIDE_WIDTH = 300;
export const SLIDE_MARGIN = 10;

const STEP = SLIDE_WIDTH + SLIDE_MARGIN;

type Props = {
  items: readonly ListItemRecord[];
  focusedIndex: number;
  updateFocusedIndex: (index: number) => void;
};

/** So many cards are drawn on either side of the one in front; a long list has room for the others. */
const NEAR = 3;

/** A card for each item of the open map. Card and pin follow each other. */
export function ListMapSlides({ items, focusedIndex, updateFocusedIndex }: Props) {
  // Room for the last card to stand where the others do.
  const { width } = useWindowDimensions();
  const scroller = useRef<ScrollView>(null);
  /** The last one that the member has swiped to the front. */
  const [inFront, setInFront] = useState(0);
  const isNear = (index: number) => [inFront, focusedIndex].some(center => Math.abs(index - center) <= NEAR);

  /** Where the cards go by themselves: their coming to rest is no choice of the member. */
  const target = useRef<number>(undefined);
  const shown = useRef(0);
  const showCard = useEffectEvent((index: number) => {
    if (index === shown.current) return;
    shown.current = index;
    target.current = index;
    scroller.current?.scrollTo({ x: STEP * index, animated: true });
  });
  useEffect(() => showCard(focusedIndex), [focusedIndex]);

  const rest = (offset: number) => {
    const index = Math.min(items.length - 1, Math.round(offset / STEP));
    const isOwnMove = target.current !== undefined;
    if (index === target.current) target.current = undefined;
    if (isOwnMove || index === shown.current) return;
    shown.current = index;
    updateFocusedIndex(index);
  };
  const paging = usePaging({ scroller, interval: STEP, onStart: () => {}, onRelease: () => {}, onRest: rest });

  return (
    <ScrollView
      ref={scroller}
      {...sideways}
      onTouchStart={() => {
        target.current = undefined;
      }}
      contentContainerStyle={[styles.line, { paddingRight: Math.max(SLIDE_MARGIN, width - STEP) }]}
      style={styles.scroller}
      testID="listMapSlides"
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        if (target.current === undefined) setInFront(Math.round(nativeEvent.contentOffset.x / STEP));
      }}
      {...paging}>
      {items.map((item, index) => (
        <View key={item.id} style={styles.place}>
          {isNear(index) && <Slide item={item} />}
        </View>
      ))}
    </ScrollView>
  );
}

function Slide({ item }: { item: ListItemRecord }) {
  const { t } = useTexts();
  const { idx = 0, title, description, media, location, creator, pageId } = item;
  const thumbnail = media?.[0]?.thumbnail;
  const place = removeAddressSuffix(location?.fullAddress) || location?.placeName;
  const aligned = { textAlign: isRTL(title) ? 'right' : 'left' } as const;
  const by = t('list.item.view.created_by', { name: creator?.name });
  const openPage = () => navigationService.navigate(screenNames.PageView, { entityId: pageId, isScrollToReview: true });
  return (
    <Touchable activeOpacity={1} hitSlop={0} onPress={openPage} style={styles.slide} testID="listMapSlide">
      <TurningRow text={title} style={styles.top}>
        {thumbnail ? (
          <Image source={{ uri: thumbnail }} style={styles.picture} />
        ) : (
          <View style={[styles.picture, styles.placeholder]}>
            <AwesomeIcon name="image" weight="solid" size={40} color={vardumColors.b90} />
          </View>
        )}
        <View style={styles.texts}>
          <Text bold size={15} lineHeight={18} numberOfLines={1} style={aligned}>
            {title}
          </Text>
          {Boolean(place) && (
            <TurningRow text={title} style={styles.location}>
              <VardumIcon name="location" size={12} color={vardumColors.b60} />
              <Text size={12} lineHeight={15} numberOfLines={1} color={vardumColors.b60} style={styles.address}>
                {place}
              </Text>
            </TurningRow>
          )}
          {creator?.name && (
            <TranslatedText size={12} lineHeight={15} numberOfLines={1} style={aligned}>
              {by}
            </TranslatedText>
          )}
        </View>
      </TurningRow>
      {Boolean(description) && (
        <>
          <DashedBorder />
          <HtmlTextWithLinks
            selectable
            text={description}
            showExpand={false}
            numberOfLines={3}
            lineHeight={isIOS ? 19 : 17.5}
            textStyle={styles.description}
          />
        </>
      )}
      <View style={styles.counter}>
        <Text bold center size={11} lineHeight={14} color={vardumColors.white}>
          {idx + 1}
        </Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  scroller: { flexGrow: 0 },
  line: { paddingVertical: SLIDE_MARGIN },
  place: { width: STEP, height: SLIDE_HEIGHT, paddingLeft: SLIDE_MARGIN },
  slide: {
    flex: 1,
    gap: 5,
    padding: 10,
    borderRadius: 10,
    backgroundColor: vardumColors.white,
    ...commonStyles.smallShadow,
  },
  top: { gap: 10 },
  picture: { width: 55, height: 55, borderRadius: 10 },
  placeholder: { alignItems: 'center', justifyContent: 'center', backgroundColor: vardumColors.paleGreyTwo },
  texts: { flex: 1, gap: 3 },
  location: { gap: 4 },
  address: { flexShrink: 1 },
  description: { fontSize: 13 },
  counter: {
    position: 'absolute',
    top: 6,
    left: 6,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 20,
    height: 20,
    paddingHorizontal: 4,
    borderRadius: 10,
    backgroundColor: vardumColors.pinkishRed,
  },
});
