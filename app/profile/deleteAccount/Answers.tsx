import { StyleSheet, View } from 'react-native';

import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { vardumColors } from '@/core/tokens';

type Props = {
  confirmText: string;
  cancelText: string;
  confirmColor: string;
  onConfirm: () => void;
  onCancel: () => void;
  isBusy?: boolean;
  isRow?: boolean;
  /** Of the button that confirms. */
  testID: string;
};

/** To go on, or not. */
export function Answers({ confirmText, cancelText, confirmColor, onConfirm, onCancel, isBusy, isRow, testID }: Props) {
  const confirm = (
    <View style={isRow && styles.half}>
      <NewTextButton
        size="big50"
        busy={isBusy}
        customColor={confirmColor}
        textStyle={styles.confirm}
        onPress={onConfirm}
        testID={testID}>
        {confirmText}
      </NewTextButton>
    </View>
  );
  const cancel = (
    <View style={isRow && styles.half}>
      <NewTextButton size="big50" customColor={vardumColors.paleGreyFour} disabled={isBusy} onPress={onCancel}>
        {cancelText}
      </NewTextButton>
    </View>
  );
  return isRow ? (
    <View style={styles.row}>
      {cancel}
      {confirm}
    </View>
  ) : (
    <View style={styles.column}>
      {confirm}
      {cancel}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'stretch', gap: 10 },
  half: { flex: 1 },
  column: { gap: 12, marginTop: 'auto', paddingTop: 20 },
  confirm: { color: vardumColors.white },
});
