import { useRef } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { sideways } from '@/components/kit/layout/sideways';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import type { SolutionRecord } from '@/core/records/schemes';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { solutionSectionLayoutTypes } from '@/core/vocabulary/solutions';
import { useTexts } from '@/i18n/useTexts';

import { SECTION_GAP, SolutionItem } from './SolutionItem';

type Props = SolutionRecord & { horizontalMargin?: number; titleSize?: number; style?: StyleProp<ViewStyle> };

const { BOXES, BLOCKS, TAGS } = solutionSectionLayoutTypes;

/** Some solutions under one title, side by side or one below the other. */
export function SolutionSectionContainer({
  name,
  isNewSolution = false,
  layout = TAGS,
  solutionChildren,
  horizontalMargin = SECTION_GAP,
  titleSize = 16,
  style,
}: Props) {
  const { t } = useTexts();
  const strip = useRef<ScrollView>(null);
  if (!solutionChildren) return null;

  const isRightToLeft = isRTL(name);
  const row = turnedRow(isRightToLeft);
  const items = solutionChildren.map(item => (
    <SolutionItem
      key={item.id ?? item.name ?? item.tagName}
      item={item}
      sectionLayout={layout}
      horizontalMargin={horizontalMargin}
    />
  ));
  const room = { paddingHorizontal: horizontalMargin };
  return (
    <View style={[styles.section, style]}>
      <View style={[row, styles.title]}>
        <Text
          bold
          size={titleSize}
          lineHeight={Math.round(1.2 * titleSize)}
          numberOfLines={1}
          color={vardumColors.b30}
          role="heading"
          style={styles.name}>
          {name}
        </Text>
        {isNewSolution && (
          <View style={styles.badge}>
            <Text bold size={11} lineHeight={13} color={vardumColors.white} style={styles.badgeText}>
              {t('common.new_tag')}
            </Text>
          </View>
        )}
      </View>
      {layout === BOXES ? (
        <ScrollView
          ref={strip}
          {...sideways}
          keyboardShouldPersistTaps="always"
          // The first ones stand at the end of the strip then.
          onContentSizeChange={() => isRightToLeft && strip.current?.scrollToEnd({ animated: false })}
          contentContainerStyle={[row, styles.boxes, room]}>
          {items}
        </ScrollView>
      ) : (
        <View style={[row, styles.flowing, layout === BLOCKS ? styles.blocks : styles.tags, room]}>{items}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: 15 },
  title: { gap: 8, marginHorizontal: 15 },
  name: { flexShrink: 1 },
  badge: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 6, backgroundColor: vardumColors.pinkishRed },
  badgeText: { textTransform: 'uppercase' },
  boxes: { gap: 10, paddingTop: 15, paddingBottom: 32 },
  flowing: { flexWrap: 'wrap', paddingTop: 15 },
  blocks: { gap: 15, paddingBottom: 32 },
  tags: { gap: 10, paddingBottom: 30 },
});
