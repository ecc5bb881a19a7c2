import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { featureComponent } from '@/components/shared/featureComponent';
import { vardumColors } from '@/core/tokens';
import type { EditMode } from '@/core/vocabulary/interactions';

import type { HeaderState, MediaEditorProps, TypeEditorProps } from '../contract';

type Props = Pick<TypeEditorProps, 'form' | 'updateForm'> &
  Pick<MediaEditorProps, 'setMedia'> & {
    mode: EditMode;
    /** What the page is for; it names the button. */
    type: 'recommendation';
    themeColor: string;
    renderHeader: (state: HeaderState) => ReactNode;
    backAction: () => void;
    onTitleInputFocus: () => void;
    /** Called once all that the form must hold is there. */
    onSubmit: () => void;
  };

/** Stands for the form of pages, which is still to be built, and says so. */
const PageEditorStandIn = ({ renderHeader }: Props) => (
  <>
    {renderHeader({ isSubmitEnabled: false })}
    <View style={styles.page} testID="placeholder-PageEditor">
      <Text center size={16} lineHeight={22} color={vardumColors.b60}>
        The choice of a place or a business is still to be built.
      </Text>
    </View>
  </>
);

/** The form of pages and places, in two steps. It belongs to the pages, which stand beside the editor. */
export const { Component: PageEditor, provide: providePageEditor } = featureComponent(PageEditorStandIn);

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center', padding: 30 } });
