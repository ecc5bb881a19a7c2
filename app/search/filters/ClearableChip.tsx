import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { useGlyphName } from '@/components/kit/icons/useGlyphName';
import { Chip } from '@/components/kit/inputs/Chip';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

type Props = Omit<ComponentProps<typeof Chip>, 'afterTextComponent'> & { clear: () => void };

/** A chip with a cross at its end. The cross lies over the chip: a button holds no other one. */
export function ClearableChip({ clear, children, testID, ...chip }: Props) {
  const clearName = useGlyphName('times');
  return (
    <View>
      <Chip {...chip} testID={testID} afterTextComponent={<View style={styles.place} />}>
        {children}
      </Chip>
      <Touchable
        aria-label={`${clearName}: ${children}`}
        onPress={clear}
        style={[styles.cross, isRTL(children) ? styles.left : styles.right]}
        testID={testID && `${testID}-clear`}>
        <AwesomeIcon name="times" weight="solid" size={10} color={vardumColors.b30} />
      </Touchable>
    </View>
  );
}

const SIDE = 14;

const styles = StyleSheet.create({
  place: { width: SIDE },
  cross: {
    position: 'absolute',
    top: 13,
    alignItems: 'center',
    justifyContent: 'center',
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE / 2,
    backgroundColor: vardumColors.white,
  },
  left: { left: 17 },
  right: { right: 17 },
});
