import type { ComponentProps } from 'react';

import { FormInput } from '@/components/shared/forms';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

const MIN_CHARS = 2;

type Props = ComponentProps<typeof FormInput> & { name: 'first' | 'last' };

/** A `FormInput` for one of the member's two names. */
export function NameInput({ name, ...props }: Props) {
  const { t } = useTexts();
  return (
    <FormInput
      label={t(`common.form.${name}_name`)}
      autoCapitalize="words"
      autoCorrect={false}
      spellCheck={false}
      autoComplete={name === 'first' ? 'given-name' : 'family-name'}
      required
      errorColor={vardumColors.cerise}
      validations={[
        { type: 'minLength', value: MIN_CHARS, errorText: t('common.form.min_chars', { minChars: MIN_CHARS }) },
      ]}
      {...props}
    />
  );
}
