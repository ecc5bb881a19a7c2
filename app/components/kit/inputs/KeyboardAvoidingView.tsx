import { createContext, useContext } from 'react';
import { KeyboardAvoidingView as PlatformView, type KeyboardAvoidingViewProps } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { hasNotch, isIOS } from '@/core/device';
import { uiConstants } from '@/core/tokens';

/** An iPhone's status bar without a notch grows during a call, and moves the app down. */
function useStatusBarGrowth() {
  const height = useContext(SafeAreaInsetsContext)?.top;
  return isIOS && height && !hasNotch() ? height - uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT : 0;
}

/** Whether a view keeps its end clear of the keyboard for what it holds. */
export const KeyboardAvoided = createContext(false);

/** Keeps its content above the keyboard. It reckons from its parent's edge, so it belongs around a whole screen. */
export function KeyboardAvoidingView({
  behavior = isIOS ? 'padding' : 'height',
  keyboardVerticalOffset = 0,
  ...viewProps
}: KeyboardAvoidingViewProps) {
  const growth = useStatusBarGrowth();
  return (
    <KeyboardAvoided value>
      <PlatformView {...viewProps} behavior={behavior} keyboardVerticalOffset={keyboardVerticalOffset + growth} />
    </KeyboardAvoided>
  );
}
