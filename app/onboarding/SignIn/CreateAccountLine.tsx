import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { keepFocus } from '@/components/kit/inputs/keepFocus';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { i18n } from '@/i18n/i18n';

/** "New User? Create an account" */
export const CreateAccountLine = ({ onPress }: { onPress: () => void }) => (
  <Touchable {...keepFocus} role="link" onPress={onPress} style={styles.line}>
    <Text center size={14} color={vardumColors.b30}>
      {i18n.t('onboarding.sign_in.no_account')}{' '}
      <Text size={14} color={vardumColors.green}>
        {i18n.t('onboarding.sign_in.no_account_button')}
      </Text>
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({ line: { alignSelf: 'center', paddingVertical: 4 } });
