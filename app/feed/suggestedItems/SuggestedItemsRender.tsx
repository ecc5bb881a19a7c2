import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { mirrored } from '@/components/kit/layout/TurningRow';
import { ItemErrorBoundary } from '@/components/kit/states/ItemErrorBoundary';
import { EmptySearch } from '@/components/shared/EmptySearch';
import { Slider } from '@/components/shared/Slider/Slider';
import { isObject } from '@/core/collections';
import { addSpaceOnCapitalsAndCapitalize } from '@/core/text/casing';
import { componentNamesForAnalytics } from '@/core/vocabulary/analytics';
import { useTexts } from '@/i18n/useTexts';

import { CarouselItem, type CarouselItemProps } from './CarouselItem';
import { SuggestedItemLoadingState } from './SuggestedItemLoadingState';
import { SuggestedItemsHeader, useIsTurned } from './SuggestedItemsHeader';

/** A record, or an element of a mixed list, which names the kind of its entity itself. */
export type SuggestedItem = { id?: string; entityId?: string; entityType?: string; entity?: unknown };

type Props = Pick<ComponentProps<typeof SuggestedItemsHeader>, 'navigateToAll' | 'color' | 'postType'> & {
  carouselId?: string;
  /** A suggested-items type. */
  type?: string;
  header?: ReactNode;
  /** Of the items that don't say. */
  entityType?: string;
  /** One, or several joined by commas. */
  tags?: string;
  items?: readonly SuggestedItem[] | null;
  isLoaded: boolean;
  originType?: string;
  /** Says so when there is nothing, in place of leaving no trace. */
  isEmptyState?: boolean;
  carouselItemProps?: Partial<CarouselItemProps>;
  loadingStateProps?: ComponentProps<typeof SuggestedItemLoadingState>;
  wrapperStyle?: StyleProp<ViewStyle>;
  carouselItemStyle?: StyleProp<ViewStyle>;
  lastCarouselItemStyle?: StyleProp<ViewStyle>;
};

const SLIDE = 210;
const GAP = 15;

/** A titled row of cards that scrolls sideways. */
export function SuggestedItemsRender({
  carouselId,
  type,
  header,
  color,
  navigateToAll,
  entityType = '',
  postType,
  tags,
  items,
  isLoaded,
  originType,
  isEmptyState = false,
  carouselItemProps,
  loadingStateProps,
  wrapperStyle,
  carouselItemStyle,
  lastCarouselItemStyle,
}: Props) {
  const { t } = useTexts();
  const turn = mirrored(useIsTurned(header));
  if (isLoaded && !items?.length) {
    const query = addSpaceOnCapitalsAndCapitalize(tags);
    return isEmptyState ? <EmptySearch text={t('search_result.empty_state', { query })} /> : null;
  }
  const shared = {
    carouselId,
    carouselType: type,
    originType,
    componentName: componentNamesForAnalytics.CAROUSEL,
    fireAnalyticsEvents: true,
    ...carouselItemProps,
  };
  return (
    <View style={[styles.block, wrapperStyle]} testID="feedItemView">
      <SuggestedItemsHeader header={header} postType={postType} navigateToAll={navigateToAll} color={color} />
      {items?.length ? (
        <Slider
          numberOfSlides={items.length}
          sliderWidth={SLIDE}
          slidePadding={GAP}
          style={turn}
          contentContainerStyle={styles.line}>
          {({ marginRight }) =>
            items.map((item, index) => (
              <ItemErrorBoundary key={item.id ?? item.entityId ?? index} boundaryName="CarouselItem">
                <CarouselItem
                  {...shared}
                  item={isObject(item.entity) ? item.entity : item}
                  entityType={item.entityType ?? entityType}
                  itemNumber={index}
                  style={[
                    { marginRight },
                    turn,
                    carouselItemStyle,
                    index === items.length - 1 && lastCarouselItemStyle,
                  ]}
                />
              </ItemErrorBoundary>
            ))
          }
        </Slider>
      ) : (
        <View style={turn}>
          <SuggestedItemLoadingState size={carouselItemProps?.size} {...loadingStateProps} />
        </View>
      )}
    </View>
  );
}

SuggestedItemsRender.Header = SuggestedItemsHeader;

const styles = StyleSheet.create({
  block: { marginVertical: 15 },
  // Leaves room for the shadows.
  line: { paddingBottom: 15 },
});
