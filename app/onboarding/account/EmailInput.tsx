import type { ComponentProps } from 'react';

import { FormInput } from '@/components/shared/forms';
import { vardumColors } from '@/core/tokens';
import { i18n } from '@/i18n/i18n';

/** A `FormInput` for the address of an account. */
export const EmailInput = (props: ComponentProps<typeof FormInput>) => (
  <FormInput
    label={i18n.t('common.form.email')}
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
