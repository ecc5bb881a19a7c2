import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { Header } from '@/components/shared/headers/Header';
import { vardumColors } from '@/core/tokens';

type Props = { title: string; text: string; children: ReactNode };

/** A step on the way out. */
export const LeavingPage = ({ title, text, children }: Props) => (
  <View style={styles.page}>
    <Header hasBackButton isHideSearch withShadow={false} withBorderBottom={false} />
    <ScrollView contentContainerStyle={styles.content}>
      <Text bold alignLocale size={26} lineHeight={32} color={vardumColors.b30} role="heading">
        {title}
      </Text>
      <Text alignLocale size={16} lineHeight={22} color={vardumColors.b60} style={styles.text}>
        {text}
      </Text>
      {children}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: vardumColors.white },
  content: { flexGrow: 1, gap: 12, padding: 20, paddingTop: 10 },
  text: { marginBottom: 10 },
});
