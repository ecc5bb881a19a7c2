import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { Text } from '@/components/kit/texts/Text';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import { Image } from '@/components/media/Image';
import { HeaderStatusBar } from '@/components/shared/headers/HeaderStatusBar';
import { usePartitionLevel } from '@/components/shared/themes/usePartitionLevel';
import images from '@/core/images';
import type { NeighborhoodRecord } from '@/core/records/member';
import { isHebrewOrArabic } from '@/core/text/direction';
import { commonStyles, uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { slotPath } from '@/store/slots/paths';

import { NeighborhoodChip } from './NeighborhoodChip';

export type Hood = Partial<NeighborhoodRecord>;

type Props = {
  hood: Hood;
  isOwn: boolean;
  /** Stands first among the chips. */
  firstHoodId?: string;
  onChoose: (hood: Hood) => void;
};

/** A neighbourhood's picture and name, and the way to the others. */
export function HoodCover({ hood, isOwn, firstHoodId, onChoose }: Props) {
  const { t } = useTexts();
  const level = usePartitionLevel();
  const subtitle = t(`neighborhood_view.${level}.${isOwn ? 'my_hood_subtitle' : 'hood_subtitle'}`);
  const url = hood.media?.url;
  return (
    <View style={styles.cover}>
      <HeaderStatusBar barStyle="light-content" />
      <Image source={url ? { uri: url } : images.neighborhood.hood_default} style={styles.fill} />
      {Boolean(url) && <Image source={images.common.gradientDownTop} resizeMode="stretch" style={styles.fill} />}
      <View style={styles.names}>
        <Text
          bold
          center
          size={32}
          lineHeight={38}
          numberOfLines={2}
          role="heading"
          color={vardumColors.white}
          style={commonStyles.textShadow}
          testID="HoodMainTitle">
          {hood.name}
        </Text>
        <Text
          bold
          center
          size={isHebrewOrArabic(subtitle) ? 18 : 16}
          lineHeight={22}
          color={vardumColors.white}
          style={commonStyles.textShadow}>
          {subtitle}
        </Text>
      </View>
      <View style={styles.chips}>
        <InfiniteScroll
          horizontal
          disableRefresh
          reducerStatePath={slotPath('neighborhoods', 'all')}
          apiQuery={{
            domain: 'neighborhoods',
            key: 'getNeighborhoods',
            params: { firstNeighborhoodId: firstHoodId },
          }}
          ListItemComponent={NeighborhoodChip}
          listItemProps={{ selectedNeighborhood: hood.name, onPress: ({ data }) => onChoose(data) }}
          ListErrorComponent={Nothing}
          contentContainerStyle={styles.chipLine}
        />
      </View>
      <IconButton
        name="back-arrow"
        iconColor="white"
        iconSize={26}
        hitSlop={{ left: 15, right: 15, top: 15, bottom: 30 }}
        onPress={() => navigationService.goBack()}
        style={styles.back}
        testID="BackBtn"
      />
    </View>
  );
}

/** One can look around without the other neighbourhoods. */
const Nothing = () => null;

const styles = StyleSheet.create({
  cover: { height: 240 + uiConstants.NAVBAR_TOP_MARGIN, backgroundColor: vardumColors.darkSkyBlue },
  fill: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  names: { ...StyleSheet.absoluteFill, gap: 4, justifyContent: 'center', paddingHorizontal: 50 },
  chips: { position: 'absolute', left: 0, right: 0, bottom: 15, height: 35 },
  chipLine: { paddingHorizontal: 10 },
  back: { position: 'absolute', top: 25 + uiConstants.NAVBAR_TOP_MARGIN, left: 12 },
});
