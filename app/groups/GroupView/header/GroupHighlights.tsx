import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { ItemErrorBoundary } from '@/components/kit/states/ItemErrorBoundary';
import { Text } from '@/components/kit/texts/Text';
import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { GroupHighlightsEmptyState } from '@/components/shared/entity/groups/GroupHighlightsEmptyState';
import { DeleteModal } from '@/components/shared/modals/DeleteModal';
import { Slider } from '@/components/shared/Slider/Slider';
import type { ItemEntry } from '@/core/records/common';
import type { GroupRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { componentNamesForAnalytics, originTypes } from '@/core/vocabulary/analytics';
import { entityTypes } from '@/core/vocabulary/content';
import { CarouselItem } from '@/feed/suggestedItems/CarouselItem';
import { useTexts } from '@/i18n/useTexts';
import { dehighlightEntity } from '@/store/actions/groupActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { apiQuery } from '@/store/requests/apiQuery';
import { slotPath } from '@/store/slots/paths';

import { CARD_PADDING } from './measures';

type Props = { group: GroupRecord; isAdmin: boolean };

/** What those who run the group want nobody to miss. */
export function GroupHighlights({ group, isAdmin }: Props) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  // The line, and each card in it once more.
  const turn = useIsRightToLeft() && styles.turned;
  const { id: groupId } = group;
  const highlights = useAppSelector(({ groups }) => groups.highlightedEntities[groupId]?.data) ?? [];
  const [itemToRemove, setItemToRemove] = useState<ItemEntry>();
  const close = () => setItemToRemove(undefined);

  useEffect(() => {
    const loading = dispatch(
      apiQuery({
        reducerStatePath: slotPath('groups', 'highlightedEntities', groupId),
        query: { domain: 'groups', key: 'getHighlightedEntities', params: { groupId } },
        normalizedSchema: 'MIXED_TYPE_ENTITIES',
      }),
    );
    // The query reports its own failure; the empty cards stay.
    loading.catch(() => {});
  }, [dispatch, groupId]);

  const remove = () => {
    if (itemToRemove) {
      const { entityId, entityType, entity } = itemToRemove;
      dispatch(dehighlightEntity({ groupId, entityId, entityType, entityData: entity }));
    }
    close();
  };
  return (
    <View style={styles.section}>
      <View style={styles.texts}>
        <Text bold alignLocale size={16} lineHeight={20} color={vardumColors.b30} role="heading">
          {t('groups.view.highlights.header')}
        </Text>
        {isAdmin && (
          <TranslatedText alignLocale size={13} lineHeight={18} color={vardumColors.b60}>
            {t('groups.view.highlights.explanation')}
          </TranslatedText>
        )}
      </View>
      {highlights.length === 0 ? (
        <View style={[styles.empty, turn]}>
          <GroupHighlightsEmptyState />
        </View>
      ) : (
        <Slider
          numberOfSlides={highlights.length}
          sliderWidth={SLIDE}
          slidePadding={GAP}
          style={turn}
          contentContainerStyle={styles.slides}>
          {({ width, marginRight }) =>
            highlights.map((item, index) => (
              <ItemErrorBoundary key={item.entityId} boundaryName="GroupHighlightItem">
                <CarouselItem
                  size="small"
                  itemNumber={index}
                  item={item.entity}
                  entityType={item.entityType}
                  context={{ entityId: groupId, entityType: entityTypes.GROUP }}
                  originType={originTypes.GROUP_FEED}
                  componentName={componentNamesForAnalytics.HIGHLIGHT}
                  style={[{ width, marginRight }, turn]}
                  firstSlideStyle={styles.first}
                  renderComponent={
                    isAdmin && (
                      <IconButton
                        name="close"
                        iconSize={11}
                        hitSlop={10}
                        onPress={() => setItemToRemove(item)}
                        style={styles.remove}
                        testID="removeHighlight"
                      />
                    )
                  }
                />
              </ItemErrorBoundary>
            ))
          }
        </Slider>
      )}
      <DeleteModal
        show={itemToRemove !== undefined}
        headerText={t('groups.view.highlights.dehighlight_modal.header')}
        bodyText={t('groups.view.highlights.dehighlight_modal.body')}
        onDelete={remove}
        onCancel={close}
      />
    </View>
  );
}

const SLIDE = 140;
const GAP = 15;

const styles = StyleSheet.create({
  // The cards run to the edges of the group's card.
  section: { alignSelf: 'stretch', overflow: 'hidden', marginHorizontal: -CARD_PADDING },
  texts: { gap: 3, paddingHorizontal: CARD_PADDING },
  empty: { paddingLeft: CARD_PADDING - 15 },
  turned: { transform: [{ scaleX: -1 }] },
  slides: { paddingVertical: 15 },
  first: { marginLeft: CARD_PADDING },
  remove: {
    position: 'absolute',
    top: 7,
    right: 7,
    width: 24,
    height: 24,
    borderWidth: 1,
    borderColor: vardumColors.b90,
    borderRadius: 12,
    backgroundColor: vardumColors.white,
  },
});
