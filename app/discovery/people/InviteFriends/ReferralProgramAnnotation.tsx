import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { formatAmount } from '@/components/shared/entity/texts/amounts';
import images from '@/core/images';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

type Props = {
  isWithExplanationLink?: boolean;
  onShowExplanationPress?: () => void;
  maxToRedeem: number;
  currencyCode?: string;
};

/** What members can earn by inviting. */
export function ReferralProgramAnnotation({
  isWithExplanationLink = false,
  onShowExplanationPress,
  maxToRedeem,
  currencyCode,
}: Props) {
  const { t } = useTexts();
  const text = { center: true, color: vardumColors.b30 };
  return (
    <View style={styles.block}>
      <Image source={images.people.referral_program_people} style={styles.people} />
      <Text {...text} bold size={20} lineHeight={26} role="heading">
        {t('people.referral_program_invite_annotation.title', { sum: formatAmount(maxToRedeem, currencyCode) })}
      </Text>
      <Text {...text} size={16} lineHeight={22}>
        {t('people.referral_program_invite_annotation.desc_line')}
      </Text>
      {isWithExplanationLink && (
        <Touchable onPress={onShowExplanationPress} testID="referralExplanationBtn">
          <Text {...text} bold size={16} lineHeight={22} color={vardumColors.green}>
            {t('people.referral_program_invite_annotation.explanation_link')}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 10, paddingTop: 25 },
  people: { width: 240, height: 65 },
});
