import type { ReactNode, Ref } from 'react';
import { StyleSheet } from 'react-native';

import { KeyboardAwareScrollView } from '@/components/kit/inputs/KeyboardAwareScrollView';
import type { ScrollHandle } from '@/components/kit/inputs/keyboardAwareScrollViewProps';

type Props = { ref?: Ref<ScrollHandle>; children: ReactNode; testID?: string; withSnaps?: boolean };

/** In place of an interval: with one, an iPhone's page springs back from its end unless that is a multiple too. */
const snaps = Array.from({ length: 100 }, (_, index) => 200 * index);

/** All fields of a type, below the header. */
export const EditorPage = ({ ref, children, withSnaps = false, testID }: Props) => (
  <KeyboardAwareScrollView
    ref={ref}
    snapToOffsets={withSnaps ? snaps : undefined}
    showsVerticalScrollIndicator={!withSnaps}
    contentContainerStyle={styles.content}
    testID={testID}>
    {children}
  </KeyboardAwareScrollView>
);

const styles = StyleSheet.create({ content: { paddingBottom: 30 } });
