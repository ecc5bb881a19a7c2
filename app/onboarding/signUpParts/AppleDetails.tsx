import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/components/kit/buttons/TextButton';
import { useKeyboard } from '@/components/kit/hooks/useKeyboard';
import { Picture } from '@/components/kit/pictures/Picture';
import { ModalWindow } from '@/components/kit/sheets/ModalWindow';
import { Text } from '@/components/kit/texts/Text';
import type { FormInputHandle } from '@/components/shared/forms/FormInput';
import { useFormField } from '@/components/shared/forms/useFormField';
import images from '@/core/images';
import { transparentize } from '@/core/text/colors';
import { vardumColors } from '@/core/tokens';
import { isShortDevice } from '@/core/windowHeight';
import { i18n } from '@/i18n/i18n';

import { AccountForm } from '../account/AccountForm';
import { FormTop } from '../account/FormTop';
import { NameInput } from '../account/NameInput';

type Names = { firstName: string; lastName: string };

type Props = { isOpen: boolean; onClose: () => void; onSubmit: (names: Names) => void };

/** Asks for the member's names, which Apple hasn't told. */
export const AppleDetails = ({ isOpen, ...formProps }: Props) => (
  <ModalWindow isOpen={isOpen} onBack={formProps.onClose}>
    <NamesForm {...formProps} />
  </ModalWindow>
);

function NamesForm({ onClose, onSubmit }: Omit<Props, 'isOpen'>) {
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
        <Picture source={images.onboarding.hi} resizeMode="contain" style={styles.picture} />
      </FormTop>
      <Text bold size={32} lineHeight={35} color={vardumColors.b30}>
        Nice to meet you
      </Text>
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
      <TextButton
        size="big50Height"
        disabled={!isComplete}
        disabledBGColor={transparentize(vardumColors.green, '4D')}
        onPress={submit}>
        {i18n.t('common.buttons.next')}
      </TextButton>
    </AccountForm>
  );
}

const PICTURE = isShortDevice ? { width: 240, height: 190 } : { width: 300, height: 237 };

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', ...PICTURE },
  fields: { marginTop: 10, marginBottom: 40 },
});
