import { StyleSheet } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';

/** Stands above one kind of suggestions or results. */
export function SectionHeader({ children }: { children: string }) {
  const isRightToLeft = useIsRightToLeft();
  return (
    <Text
      role="heading"
      size={16}
      lineHeight={20}
      color={vardumColors.b60}
      style={[styles.header, isRightToLeft ? styles.right : styles.left]}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  header: { marginTop: 15, marginHorizontal: 15 },
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
});
