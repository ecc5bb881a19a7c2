import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useMissingField } from '@/components/kit/inputs/missingFields';
import { Text } from '@/components/kit/texts/Text';
import { LABEL_FONT_SIZE_TOP } from '@/components/shared/forms/FloatingLabel';
import { vardumColors } from '@/core/tokens';

type Props = { label: string; isFilled: boolean; hasError: boolean; children: ReactNode };

/** A field that says by itself what it asks for while it is empty; its label stands above it afterwards. */
export const LabelledField = ({ label, isFilled, hasError, children }: Props) => (
  <View ref={useMissingField(hasError)} style={[styles.field, hasError && styles.withError]}>
    {isFilled && (
      <Text
        medium
        alignLocale
        size={LABEL_FONT_SIZE_TOP}
        lineHeight={16}
        color={hasError ? vardumColors.red : vardumColors.b60}>
        {label}
      </Text>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  field: {
    justifyContent: 'flex-end',
    gap: 4,
    minHeight: 67,
    paddingTop: 12,
    paddingBottom: 9,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b90,
  },
  withError: { paddingBottom: 8, borderBottomWidth: 2, borderBottomColor: vardumColors.red },
});
