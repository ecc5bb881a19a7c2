import { StyleSheet } from 'react-native';

import { InHoodLink } from '../InHoodLink';
import type { CompactEntity, HoodContext } from './types';

export type HoodLineProps = {
  /** The screen speaks of neighbourhoods. */
  isShown: boolean;
  isInUserHood: boolean;
  hoodContext?: HoodContext;
};

type Props = HoodLineProps & {
  entity: CompactEntity;
  isSubHeader?: boolean;
  /** Says how many there are. */
  withCount?: boolean;
};

/** Says that an entity lies in the member's neighbourhood, or how much of it in the one that the screen lists. */
export function InHoodLine({
  entity,
  isShown,
  isInUserHood,
  hoodContext,
  isSubHeader = false,
  withCount = false,
}: Props) {
  const entry = hoodContext && entity.inHood?.find(({ neighborhoodId }) => neighborhoodId === hoodContext.id);
  const isCounted = withCount && entry !== undefined;
  if (!isShown || !(isInUserHood || isCounted)) return null;
  return (
    <InHoodLink
      numberOfItems={isCounted ? entry.numOfItems : 0}
      hoodName={isInUserHood ? undefined : hoodContext?.name}
      {...(isSubHeader && { containerStyle: styles.row, iconStyle: styles.icon, textStyle: styles.text })}
    />
  );
}

const styles = StyleSheet.create({
  row: { marginTop: 5 },
  icon: { fontSize: 11 },
  text: { fontSize: 13, lineHeight: 15 },
});
