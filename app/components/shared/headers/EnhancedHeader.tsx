import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { Text } from '@/components/kit/texts/Text';
import type { GroupBoard } from '@/core/records/community';
import { numberWithCommas } from '@/core/text/numbers';
import { uiConstants, vardumColors } from '@/core/tokens';
import { uiColorDefinitions, uiDefinitions } from '@/core/vocabulary/looks';
import { useTexts } from '@/i18n/useTexts';
import { navigateToPostType } from '@/shell/navigation/navigateToPostType';

type Props = {
  headerItems: readonly GroupBoard[];
  /** By item; an item that has none of it is left out. */
  totals?: Readonly<Partial<Record<GroupBoard, number>>> | null;
  /** The group whose posts the buttons lead to. */
  contextId: string;
  showSeparator?: boolean;
};

const iconSizes: Partial<Record<GroupBoard, number>> = {
  tipRequest: 22,
  guide: 20,
  job: 25,
  realEstate: 23,
  giveAndTake: 24,
  promotion: 22,
  lists: 22,
};

const findIcon = (item: GroupBoard) =>
  item === 'lists'
    ? { name: 'list-ul', color: vardumColors.pinkishRed }
    : { name: uiDefinitions[item]?.name ?? '', color: uiColorDefinitions[item] };

/** Leads from a group to its posts of one type, and tells how many there are. */
export function EnhancedHeader({ headerItems, totals, contextId, showSeparator = false }: Props) {
  const { t } = useTexts();
  const isSmallScreen = useWindowDimensions().height <= uiConstants.NORMAL_DEVICE_HEIGHT;
  const shownItems = headerItems.filter(item => !totals || totals[item]);
  if (shownItems.length === 0) return null;
  return (
    <View style={styles.header}>
      <View style={[styles.items, isSmallScreen && styles.closeItems]}>
        {shownItems.map(item => (
          <Touchable
            key={item}
            activeOpacity={0.6}
            onPress={() => navigateToPostType(item, contextId)}
            style={styles.item}>
            <AwesomeIcon {...findIcon(item)} weight="solid" size={iconSizes[item]} />
            <Text center size={14} lineHeight={16} numberOfLines={1} color={vardumColors.realBlack}>
              {t(`feed.header_buttons.${item}`)}
            </Text>
            {Boolean(totals?.[item]) && (
              <Text center size={14} lineHeight={16} color={vardumColors.b60}>
                ({numberWithCommas(totals?.[item])})
              </Text>
            )}
          </Touchable>
        ))}
      </View>
      {showSeparator && <View style={styles.separator} />}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: vardumColors.paleGreyTwo },
  items: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, padding: 15 },
  closeItems: { gap: 5, padding: 10 },
  item: {
    flexGrow: 1,
    flexBasis: 90,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    height: 80,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: vardumColors.b90,
    backgroundColor: vardumColors.white,
  },
  separator: { height: 1, marginHorizontal: 15, backgroundColor: vardumColors.b90 },
});
