import { StyleSheet, View } from 'react-native';

import { pressWithSpace } from '@/components/kit/buttons/pressWithSpace';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { FormTitle } from '@/components/shared/forms/FormTitle';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { getIcon } from './choices';

type Props<Choice extends string> = {
  title: string;
  explanation: string;
  offered: readonly Choice[];
  chosen: readonly Choice[];
  onPress: (choice: Choice) => void;
};

/** A part of the form where any number of types can be chosen, two in a row. */
export function ChoiceTiles<Choice extends string>({ title, explanation, offered, chosen, onPress }: Props<Choice>) {
  const isRightToLeft = useIsRightToLeft();
  return (
    <View>
      <FormTitle>{title}</FormTitle>
      <Text alignLocale size={14} lineHeight={18} color={vardumColors.b60}>
        {explanation}
      </Text>
      <View style={[turnedRow(isRightToLeft), styles.tiles]}>
        {offered.map(choice => (
          <Tile key={choice} choice={choice} isChosen={chosen.includes(choice)} onPress={() => onPress(choice)} />
        ))}
        {offered.length % 2 === 1 && <View style={styles.place} />}
      </View>
    </View>
  );
}

type TileProps = { choice: string; isChosen: boolean; onPress: () => void };

function Tile({ choice, isChosen, onPress }: TileProps) {
  const { t } = useTexts();
  return (
    <Touchable
      {...pressWithSpace(onPress)}
      role="checkbox"
      aria-checked={isChosen}
      activeOpacity={0.6}
      onPress={onPress}
      style={[styles.place, styles.tile, isChosen && styles.chosen]}
      testID={`choice_${choice}`}>
      <AwesomeIcon {...getIcon(choice)} weight="solid" />
      <Text center size={14} lineHeight={18} numberOfLines={2} color={vardumColors.b30}>
        {t(`feed.header_buttons.${choice}`, { defaultValue: t(`postTypes.titles.${choice}`) })}
      </Text>
      {isChosen && (
        <AwesomeIcon name="check-circle" weight="solid" size={16} color={vardumColors.green} style={styles.mark} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tiles: { flexWrap: 'wrap', gap: 10, marginTop: 15 },
  place: { flexBasis: '45%', flexGrow: 1 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 80,
    padding: 5,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: vardumColors.b90,
  },
  chosen: { borderColor: vardumColors.green },
  mark: { position: 'absolute', top: 6, right: 6 },
});
