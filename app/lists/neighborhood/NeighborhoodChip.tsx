import { StyleSheet } from 'react-native';

import { VardumIcon } from '@/components/kit/icons';
import { Chip } from '@/components/kit/inputs/Chip';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import type { NeighborhoodRecord } from '@/core/records/member';
import { commonStyles, vardumColors } from '@/core/tokens';
import { useAppSelector } from '@/store/hooks';

type Props = Pick<ListItemProps<NeighborhoodRecord>, 'data'> & {
  onPress: (pressed: { data: NeighborhoodRecord }) => void;
  /** The name of the one on show. */
  selectedNeighborhood?: string;
};

/** A neighbourhood to look at; the member's own one is marked. */
export function NeighborhoodChip({ data, onPress, selectedNeighborhood }: Props) {
  const isOwn = useAppSelector(({ auth }) => auth.user?.journey?.currentlyLiveIn === data.name);
  const isShown = data.name === selectedNeighborhood;
  return (
    <Chip
      active={isShown}
      aria-pressed={isShown}
      color={vardumColors.skyBlue}
      beforeTextComponent={isOwn && <VardumIcon name="location" size={16} color={vardumColors.white} />}
      onPress={() => onPress({ data })}
      style={styles.chip}
      textStyle={styles.text}
      testID="neighborhoodChip">
      {data.name}
    </Chip>
  );
}

const styles = StyleSheet.create({
  chip: {
    height: 35,
    marginLeft: 5,
    marginRight: 5,
    borderWidth: 0,
    borderRadius: 35,
    backgroundColor: vardumColors.lightWhite,
  },
  text: { color: vardumColors.white, ...commonStyles.textShadow },
});
