import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { pressWithSpace } from '@/components/kit/buttons/pressWithSpace';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { keepFocus } from '@/components/kit/inputs/keepFocus';
import { isRTL } from '@/core/text/direction';
import { uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { sessionRecording } from '@/platform/sessionRecording/sessionRecording';

import { FormInput, type FormInputProps } from './FormInput';

const MIN_CHARS = 6;

/** A `FormInput` for a password, which the member can make readable. No recording of the screen shows it. */
export function PasswordInput(props: FormInputProps) {
  const { t } = useTexts();
  const [isShown, setIsShown] = useState(false);
  const toggle = () => setIsShown(!isShown);
  useEffect(() => sessionRecording.hideScreen(), []);
  const { label = t('common.form.password') } = props;
  const isRightToLeft = isRTL(label);
  return (
    <View style={styles.box}>
      <FormInput
        label={label}
        autoCapitalize="none"
        autoCorrect={false}
        spellCheck={false}
        required
        returnKeyType="next"
        errorColor={vardumColors.cerise}
        secureTextEntry={!isShown}
        inputStyle={isRightToLeft ? styles.besideLeftEye : styles.besideRightEye}
        validations={[
          {
            type: 'minLength',
            value: MIN_CHARS,
            errorText: t('common.form.password_min_chars', { minChars: MIN_CHARS }),
          },
        ]}
        {...props}
      />
      <Touchable
        {...pressWithSpace(toggle)}
        {...keepFocus}
        role="switch"
        aria-checked={isShown}
        aria-label={t('common.form.password')}
        hitSlop={uiConstants.BTN_HITSLOP_15}
        onPress={toggle}
        style={[styles.eye, isRightToLeft ? styles.left : styles.right]}>
        <AwesomeIcon name={isShown ? 'eye' : 'eye-slash'} weight="solid" size={17} color={vardumColors.green} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 1 },
  besideLeftEye: { paddingLeft: 35 },
  besideRightEye: { paddingRight: 35 },
  eye: { position: 'absolute', top: 34 },
  left: { left: 0 },
  right: { right: 0 },
});
