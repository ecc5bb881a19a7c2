import { StyleSheet, View, type ViewProps } from 'react-native';

import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { dropShadow } from '@/components/kit/layout/dropShadow';
import { castShadow, vardumColors } from '@/core/tokens';

/** The white card on which a dialog stands. */
export const DialogCard = ({ style, ...view }: ViewProps) => <View {...view} style={[styles.card, style]} />;

type ButtonProps = {
  children: string;
  /** Its promise keeps the button busy; a failure is told. */
  onPress?: () => unknown;
  color?: string;
  testID?: string;
};

/** What a dialog asks for, over the whole width of its card. */
export function DialogButton({ children, onPress, color = vardumColors.green, testID }: ButtonProps) {
  const { submit, isBusy } = useSubmit(() => onPress?.());
  return (
    <NewTextButton
      size="big50"
      customColor={color}
      activeOpacity={0.9}
      busy={isBusy}
      onPress={() => void submit()}
      testID={testID}
      style={[styles.button, dropShadow(color, { opacity: 0.3, offsetY: 5 })]}
      textStyle={styles.label}>
      {children}
    </NewTextButton>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 10,
    padding: 20,
    borderRadius: 10,
    backgroundColor: vardumColors.white,
    ...castShadow(vardumColors.modalShadow, 10, 20),
  },
  button: { marginTop: 10, borderRadius: 10 },
  label: { fontSize: 16, fontWeight: 'bold', color: vardumColors.white },
});
