import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { keepFocus } from '@/components/kit/inputs/keepFocus';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

/** "New User? Create an account" */
export function CreateAccountLine({ onPress }: { onPress: () => void }) {
  const { t } = useTexts();
  return (
    <Touchable {...keepFocus} role="link" onPress={onPress} style={styles.line}>
      <Text center size={14} color={vardumColors.b30}>
        {t('onboarding.sign_in.no_account')}{' '}
        <Text size={14} color={vardumColors.green}>
          {t('onboarding.sign_in.no_account_button')}
        </Text>
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({ line: { alignSelf: 'center', paddingVertical: 4 } });
