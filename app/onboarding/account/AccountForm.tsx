import { useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { KeyboardAvoidingView } from '@/components/kit/KeyboardAvoidingView';

import { GoBackButton, Wrapper } from '../kit';

type Props = {
  onBack?: () => void;
  /** Where the keyboard leaves no room for the whole form, its end is shown. */
  showsEnd?: boolean;
  children: ReactNode;
};

/** The frame of the screens on which members type who they are. The keyboard covers nothing of it. */
export function AccountForm({ onBack, showsEnd = false, children }: Props) {
  const scrollView = useRef<ScrollView>(null);
  return (
    <Wrapper>
      <GoBackButton onPress={onBack} />
      <KeyboardAvoidingView style={styles.fill}>
        <ScrollView
          ref={scrollView}
          alwaysBounceVertical={false}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          onLayout={() => showsEnd && scrollView.current?.scrollToEnd()}
          contentContainerStyle={styles.content}>
          {children}
        </ScrollView>
      </KeyboardAvoidingView>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: 15 },
});
