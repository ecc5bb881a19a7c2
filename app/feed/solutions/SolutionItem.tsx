import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import type { SolutionRecord } from '@/core/records/schemes';
import { isRTL } from '@/core/text/direction';
import { commonStyles, vardumColors } from '@/core/tokens';
import { solutionItemLayoutTypes, solutionSectionLayoutTypes } from '@/core/vocabulary/solutions';

import { handleOnPressBySolutionType } from './openSolution';
import { TagView } from './TagView';

type Props = {
  item: SolutionRecord;
  /** Of the section around it. */
  sectionLayout?: string;
  horizontalMargin?: number;
};

export const SECTION_GAP = 15;

/** Of an icon and two lines. */
const LEAST_BOX_HEIGHT = 95;

/** One child of a solution's section. */
export const SolutionItem = memo(function SolutionItem({ item, sectionLayout, horizontalMargin = SECTION_GAP }: Props) {
  const { width } = useWindowDimensions();
  const press = handleOnPressBySolutionType({ child: item });
  const name = { size: 14, lineHeight: 18, numberOfLines: 2, color: vardumColors.b30 };

  if (sectionLayout === solutionSectionLayoutTypes.BLOCKS) {
    return (
      <Touchable
        onPress={press}
        style={[turnedRow(isRTL(item.name)), styles.block, { width: (width - SECTION_GAP) / 2 - horizontalMargin }]}>
        <Emblem item={item} />
        <Text {...name} alignLocale style={styles.name}>
          {item.name}
        </Text>
      </Touchable>
    );
  }
  if (sectionLayout === solutionSectionLayoutTypes.BOXES) {
    const side = width / 3 - 20;
    return (
      <Touchable onPress={press} style={[styles.box, { width: side, minHeight: Math.max(side, LEAST_BOX_HEIGHT) }]}>
        <Emblem item={item} />
        <View style={styles.boxName}>
          <Text {...name} center>
            {item.name}
          </Text>
        </View>
      </Touchable>
    );
  }
  return <TagView item={item} onPress={press} />;
});

function Emblem({ item: { layout, media, iconName = '', themeColor = vardumColors.b30 } }: Pick<Props, 'item'>) {
  if (layout === solutionItemLayoutTypes.IMAGE) return <Image source={{ uri: media?.url }} style={styles.emblem} />;
  if (layout !== solutionItemLayoutTypes.ICON) return null;
  return <AwesomeIcon name={iconName} weight="solid" size={25} color={themeColor} />;
}

const card = { borderRadius: 10, backgroundColor: vardumColors.white, ...commonStyles.smallShadow };

const styles = StyleSheet.create({
  block: { ...card, gap: 15, height: 55, paddingHorizontal: 15 },
  name: { flex: 1, minWidth: 0 },
  box: { ...card, alignItems: 'center', gap: 10, paddingTop: 18, paddingHorizontal: 10 },
  boxName: { width: '100%', height: 36 },
  emblem: { width: 25, height: 25 },
});
