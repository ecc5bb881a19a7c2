import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { TextButton } from '@/components/kit/buttons/TextButton';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';

type Props = {
  children: ReactNode;
  /** Stays above the button while the rest scrolls. */
  panel?: ReactNode;
  saveText: string;
  onSave: () => void;
};

/** The page on which one field of the profile is edited. */
export const EditorPage = ({ children, panel, saveText, onSave }: Props) => (
  <View style={styles.page}>
    <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    {panel}
    <TextButton footerButton size="huge" onPress={onSave} testID="saveFieldButton">
      {saveText}
    </TextButton>
  </View>
);

export const EditorQuestion = ({ children }: { children: string }) => (
  <Text medium alignLocale size={20} lineHeight={26} color={vardumColors.b30} style={styles.question}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: vardumColors.white },
  content: { flexGrow: 1, paddingTop: 25, paddingBottom: 25 },
  question: { marginBottom: 20, marginHorizontal: 15 },
});
