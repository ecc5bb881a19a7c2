import { StyleSheet, View } from 'react-native';

import { pressWithSpace } from '@/components/kit/buttons/pressWithSpace';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { Text } from '@/components/kit/texts/Text';
import { animationAssets } from '@/core/animationAssets';
import { getMaxValueWithPlus } from '@/core/text/numbers';
import { castShadow, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { Animation } from '@/platform/animation/animation';

import type { tabs } from './tabs';

type Props = {
  tab: NonNullable<(typeof tabs)[string]>;
  isOpen: boolean;
  counter?: number;
  isNew?: boolean;
  testID?: string;
  onPress: () => void;
};

export function TabButton({ tab, isOpen, counter = 0, isNew, testID, onPress }: Props) {
  const { t } = useTexts();
  const { label, animation, icon, raised, onDisc } = tab;
  return (
    <Touchable
      {...pressWithSpace(onPress)}
      role="tab"
      aria-selected={isOpen}
      activeOpacity={0.7}
      hitSlop={0}
      onPress={onPress}
      style={styles.button}>
      <View style={[styles.iconBox, { top: -raised }]}>
        <View style={onDisc && styles.disc}>
          {/* Built anew each time, so that the icon starts from its first frame. */}
          <Animation key={String(isOpen)} source={animation} autoPlay={isOpen} style={icon} />
        </View>
      </View>
      {isNew && (
        <Animation
          source={animationAssets.customTab.new_badge}
          autoPlay
          loop
          style={styles.newBadge}
          testID="newDealsBadge"
        />
      )}
      {counter > 0 && (
        <View style={styles.counterRing}>
          <View style={styles.counter}>
            <Text bold size={10} lineHeight={12} color={vardumColors.white}>
              {getMaxValueWithPlus(counter, 9)}
            </Text>
          </View>
        </View>
      )}
      <Text
        bold={isOpen}
        size={11}
        lineHeight={13}
        numberOfLines={1}
        color={isOpen ? vardumColors.green : vardumColors.b30}
        testID={testID}>
        {t(`tab_names.${label}`)}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center' },
  iconBox: { height: 25, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: 55,
    height: 55,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 27.5,
    borderWidth: 1,
    borderColor: vardumColors.b90,
    backgroundColor: vardumColors.white,
    ...castShadow(`${vardumColors.gunmetal}12`, 5, 4),
  },
  newBadge: { position: 'absolute', top: -30, right: -5, width: 50, height: 24 },
  counterRing: {
    position: 'absolute',
    top: -7,
    left: '50%',
    minWidth: 17,
    height: 17,
    marginLeft: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: vardumColors.white,
  },
  counter: {
    minWidth: 14,
    height: 14,
    paddingHorizontal: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 7,
    backgroundColor: vardumColors.pinkishRed,
  },
});
