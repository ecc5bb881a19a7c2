import { StyleSheet } from 'react-native';

import { pressWithSpace } from '@/components/kit/buttons/pressWithSpace';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { genderType } from '@/core/vocabulary/members';
import { useTexts } from '@/i18n/useTexts';

type Props = { gender: number; side: number; isChosen: boolean; onPress: () => void };

export function GenderTile({ gender, side, isChosen, onPress }: Props) {
  const { t } = useTexts();
  const color = isChosen ? vardumColors.white : vardumColors.b30;
  return (
    <Touchable
      {...pressWithSpace(onPress)}
      role="radio"
      aria-checked={isChosen}
      activeOpacity={0.5}
      onPress={onPress}
      style={[styles.tile, { width: side, height: side }, isChosen && styles.chosen]}
      testID={`signupSetGender-${gender}`}>
      <AwesomeIcon name={gender === genderType.MALE ? 'mars' : 'venus'} size={50} color={color} />
      <Text size={16} color={color}>
        {t(`profile.gender.${gender}`)}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: vardumColors.b90,
    backgroundColor: vardumColors.white,
  },
  chosen: { borderColor: vardumColors.green, backgroundColor: vardumColors.green },
});
