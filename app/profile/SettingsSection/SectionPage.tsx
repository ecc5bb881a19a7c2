import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';

type Props = { title?: string; description?: string; children: ReactNode };

/** A group of settings under its title. */
export const SectionPage = ({ title, description, children }: Props) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    <View style={styles.head}>
      <Text bold alignLocale size={24} lineHeight={30} color={vardumColors.b30} role="heading">
        {title}
      </Text>
      {Boolean(description) && (
        <Text alignLocale size={16} lineHeight={22} color={vardumColors.b60}>
          {description}
        </Text>
      )}
    </View>
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: vardumColors.white },
  content: { paddingBottom: 50 },
  head: {
    gap: 8,
    marginHorizontal: 15,
    paddingTop: 20,
    paddingBottom: 20,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b90,
  },
});
