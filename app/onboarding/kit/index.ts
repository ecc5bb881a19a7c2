export { GoBackButton } from './GoBackButton';
export { HeaderMedia } from './HeaderMedia';
export { OnboardingInputField } from './OnboardingInputField';
export { SubmitButton } from './SubmitButton';
export { useSlideUpModal } from '@/components/shared/useSlideUpModal';
export { Wrapper } from './Wrapper';
