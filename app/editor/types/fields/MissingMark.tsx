import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useMissingField } from '@/components/kit/inputs/missingFields';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

type Props = { isMissing: boolean; children: ReactNode; style?: StyleProp<ViewStyle> };

/** Around a field: its line turns red while it is missing, and the form can lead to it. */
export function MissingMark({ isMissing, children, style }: Props) {
  const { t } = useTexts();
  return (
    <View ref={useMissingField(isMissing)} style={style}>
      {children}
      {isMissing && <View accessible role="img" aria-label={t('common.form.required_field')} style={styles.line} />}
    </View>
  );
}

/** Of what an empty field asks for. */
export const getLabelColor = (isMissing: boolean) => (isMissing ? vardumColors.red : vardumColors.b60);

const styles = StyleSheet.create({
  line: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 2, backgroundColor: vardumColors.red },
});
