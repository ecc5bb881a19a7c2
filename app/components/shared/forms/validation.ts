import { i18n } from '@/i18n/i18n';

import { formValidators, type ValidationResult, type Validator } from './formValidators';

type TextCheck = 'email' | 'url' | 'time';
type CountCheck = Exclude<keyof typeof formValidators, TextCheck>;

/** A screen's own check. With `break` the following ones don't run, though it has passed. */
type OwnValidator = (text: string) => ValidationResult & { break?: boolean };

/** The checks of a field, in their order. */
export type FormValidations = readonly (
  TextCheck | { type: CountCheck; value: number; errorText?: string } | { validator: OwnValidator }
)[];

const toValidator = (validation: FormValidations[number]): OwnValidator | Validator => {
  if (typeof validation === 'string') return formValidators[validation]();
  if ('validator' in validation) return validation.validator;
  return formValidators[validation.type](validation.value, validation.errorText);
};

/** Checks a field's text. Only a text that isn't blank meets the validations, and the first that fails decides. */
export function createValidation(validations: FormValidations = []) {
  const validators = validations.map(toValidator);

  return (text: string | null | undefined, required: boolean): ValidationResult => {
    if (!text?.trim()) {
      return { isValid: !required, errorText: required ? i18n.t('common.form.required_field') : '' };
    }
    for (const validate of validators) {
      const result: ReturnType<OwnValidator> = validate(text);
      if (!result.isValid || result.break) return { isValid: result.isValid, errorText: result.errorText };
    }
    return { isValid: true, errorText: '' };
  };
}
