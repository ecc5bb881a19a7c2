import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { KeyboardAwareScrollView } from '@/components/kit/inputs/KeyboardAwareScrollView';

type Props = { children: ReactNode; testID?: string; withSnaps?: boolean };

/** All fields of a type, below the header. */
export const EditorPage = ({ children, withSnaps = false, testID }: Props) => (
  <KeyboardAwareScrollView
    snapToInterval={withSnaps ? 200 : undefined}
    showsVerticalScrollIndicator={!withSnaps}
    contentContainerStyle={styles.content}
    testID={testID}>
    {children}
  </KeyboardAwareScrollView>
);

const styles = StyleSheet.create({ content: { paddingBottom: 30 } });
