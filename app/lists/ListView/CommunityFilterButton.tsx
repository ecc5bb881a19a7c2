import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { allPlaceholderFilterType } from '@/core/vocabulary/filters';
import { useTexts } from '@/i18n/useTexts';

const viewTypes = {
  /** Over the open map. */
  MAP: 0,
  /** In the row below a list's text. */
  HEADER: 1,
} as const;

type Props = {
  viewType: (typeof viewTypes)[keyof typeof viewTypes];
  cityName?: string;
  isFiltersDialogVisible: boolean;
  toggleFiltersDialog: () => void;
};

/** The city whose items a list shows; a press offers others. */
export function CommunityFilterButton({ viewType, cityName = '', isFiltersDialogVisible, toggleFiltersDialog }: Props) {
  const { t } = useTexts();
  const text = cityName === allPlaceholderFilterType.cityName ? t('filters.community.all') : cityName;
  const isOnMap = viewType === viewTypes.MAP;
  const color = isOnMap ? vardumColors.white : vardumColors.b30;
  return (
    <Touchable
      activeOpacity={0.75}
      aria-expanded={isFiltersDialogVisible}
      onPress={toggleFiltersDialog}
      style={[turnedRow(isRTL(text)), styles.button, isOnMap ? styles.onMap : styles.cell]}
      testID="communityFilterButton">
      <Text bold={!isOnMap} size={12} lineHeight={16} numberOfLines={1} color={color} style={styles.name}>
        {isOnMap ? text : text.toUpperCase()}
      </Text>
      <AwesomeIcon name={isFiltersDialogVisible ? 'caret-up' : 'caret-down'} weight="solid" size={14} color={color} />
    </Touchable>
  );
}

CommunityFilterButton.viewTypes = viewTypes;

const styles = StyleSheet.create({
  button: { gap: 6, justifyContent: 'center' },
  cell: { flex: 1, height: '100%', paddingHorizontal: 5 },
  onMap: {
    position: 'absolute',
    top: 50,
    right: 15,
    zIndex: 2,
    minWidth: 80,
    maxWidth: 200,
    height: 35,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 35,
    borderColor: vardumColors.white50,
    backgroundColor: vardumColors.realBlack40,
  },
  name: { flexShrink: 1 },
});
