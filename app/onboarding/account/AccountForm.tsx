import { useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useKeyboard } from '@/components/kit/hooks/useKeyboard';
import { KeyboardAvoidingView } from '@/components/kit/inputs/KeyboardAvoidingView';

import { GoBackButton, Wrapper } from '../kit';

type Props = {
  onBack?: () => void;
  /** Stays in sight while the rest scrolls. */
  footer?: ReactNode;
  children: ReactNode;
};

/** The frame of the screens on which members type who they are. The keyboard covers nothing of it. */
export function AccountForm({ onBack, footer, children }: Props) {
  const scrollView = useRef<ScrollView>(null);
  const { isKeyboardShown } = useKeyboard();

  // A short phone has no room for all of a form above the keyboard: the button and the fields next to it come first.
  const showEnd = () => {
    if (isKeyboardShown) scrollView.current?.scrollToEnd({ animated: false });
  };
  return (
    <Wrapper>
      <KeyboardAvoidingView style={styles.fill}>
        <ScrollView
          ref={scrollView}
          alwaysBounceVertical={false}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          onLayout={showEnd}
          onContentSizeChange={showEnd}
          contentContainerStyle={styles.content}>
          <GoBackButton onPress={onBack} />
          {children}
        </ScrollView>
        {footer}
      </KeyboardAvoidingView>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: 15 },
});
