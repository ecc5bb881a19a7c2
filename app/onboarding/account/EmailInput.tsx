import type { ComponentProps } from 'react';

import { FormInput } from '@/components/shared/forms';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

/** A `FormInput` for the address of an account. */
export function EmailInput(props: ComponentProps<typeof FormInput>) {
  const { t } = useTexts();
  return (
    <FormInput
      label={t('common.form.email')}
      keyboardType="email-address"
      autoCapitalize="none"
      autoCorrect={false}
      spellCheck={false}
      autoComplete="username"
      required
      errorColor={vardumColors.cerise}
      validations={['email']}
      {...props}
    />
  );
}
