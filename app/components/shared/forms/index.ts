export { FormInput } from './FormInput';
export { FormSection } from './FormSection';
export { FormSectionSeparator } from './FormSectionSeparator';
export { FormTextArea } from './FormTextArea';
export { FormTitle } from './FormTitle';
export { PasswordInput } from './PasswordInput';
