import { View } from 'react-native';

import images from '@/core/images';
import { HeaderMedia, OnboardingInputField, SubmitButton } from '@/onboarding/kit';

import type { Examples } from '../examples';

export const examples: Examples = {
  'HeaderMedia, a picture': () => <HeaderMedia imageSource={images.onboarding.steps_header_bg} />,
  'OnboardingInputField, empty': ({ title, word }) => (
    <OnboardingInputField label={title} placeholderText={word} placeholderIconName="envelope" />
  ),
  'OnboardingInputField, missing': ({ title, word }) => (
    <OnboardingInputField label={title} placeholderText={word} placeholderIconName="calendar" showError />
  ),
  'OnboardingInputField, with a small label': ({ title, name }) => (
    <OnboardingInputField label={title} labelSize="small" value={name} />
  ),
  'OnboardingInputField, explained': ({ title, name, sentence }) => (
    <View style={{ paddingTop: 60 }}>
      <OnboardingInputField label={title} value={name} hintText={sentence} hintVisible />
    </View>
  ),
  'OnboardingInputField, only tapped': ({ title, word, name }) => (
    <View style={{ gap: 20 }}>
      <OnboardingInputField isDummy label={title} placeholderText={word} placeholderIconName="search" hintText={name} />
      <OnboardingInputField isDummy label={title} placeholderText={word} placeholderIconName="search" showError />
      <OnboardingInputField isDummy label={title} value={name} />
      <OnboardingInputField isDummy isDisabled label={title} value={name} />
    </View>
  ),
  'SubmitButton, ready, pale and busy': ({ title }) => (
    <View style={{ gap: 10 }}>
      <SubmitButton label={title} />
      <SubmitButton isDisabled />
      <SubmitButton busy />
    </View>
  ),
};
