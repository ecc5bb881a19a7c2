import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useKeyboard } from '@/components/kit/hooks/useKeyboard';
import { ModalWindow } from '@/components/kit/sheets/ModalWindow';
import { Image } from '@/components/media/Image';
import type { FormInputHandle } from '@/components/shared/forms/FormInput';
import { useFormField } from '@/components/shared/forms/useFormField';
import images from '@/core/images';
import { isShortDevice } from '@/core/windowHeight';
import { useTexts } from '@/i18n/useTexts';

import { AccountForm } from '../account/AccountForm';
import { FormTop } from '../account/FormTop';
import { NameInput } from '../account/NameInput';
import { SubmitButton } from '../kit';
import { StepTitle } from '../kit/StepTitle';

type Names = { firstName: string; lastName: string };

type Props = { isOpen: boolean; onClose: () => void; onSubmit: (names: Names) => void };

/** Asks for the member's names, which Apple hasn't told. */
export const AppleDetails = ({ isOpen, ...formProps }: Props) => (
  <ModalWindow isOpen={isOpen} onBack={formProps.onClose}>
    <NamesForm {...formProps} />
  </ModalWindow>
);

function NamesForm({ onClose, onSubmit }: Omit<Props, 'isOpen'>) {
  const { t } = useTexts();
  const { isKeyboardShown } = useKeyboard();
  const [firstName, changeFirstName] = useFormField();
  const [lastName, changeLastName] = useFormField();
  const lastNameInput = useRef<FormInputHandle>(null);

  const isComplete = Boolean(firstName.isValid && lastName.isValid);
  const submit = () => {
    if (isComplete) onSubmit({ firstName: firstName.value ?? '', lastName: lastName.value ?? '' });
  };
  return (
    <AccountForm onBack={onClose}>
      <FormTop height={PICTURE.height + (isShortDevice ? 50 : 63)} isFolded={isKeyboardShown}>
        <Image source={images.onboarding.hi} resizeMode="contain" style={styles.picture} />
      </FormTop>
      <StepTitle>{t('onboarding.nice_to_meet_you')}</StepTitle>
      <View style={styles.fields}>
        <NameInput
          name="first"
          {...firstName}
          onChange={changeFirstName}
          returnKeyType="next"
          blurOnSubmit={false}
          onSubmitEditing={() => lastNameInput.current?.focus()}
        />
        <NameInput
          ref={lastNameInput}
          name="last"
          {...lastName}
          onChange={changeLastName}
          returnKeyType="done"
          onSubmitEditing={submit}
        />
      </View>
      <SubmitButton disabled={!isComplete} onPress={submit} />
    </AccountForm>
  );
}

const PICTURE = isShortDevice ? { width: 240, height: 190 } : { width: 300, height: 237 };

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', ...PICTURE },
  fields: { marginTop: 10, marginBottom: 40 },
});
