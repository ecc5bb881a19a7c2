import { StyleSheet, View } from 'react-native';

import { CheckboxWithText } from '@/components/kit/inputs/CheckboxWithText';
import { isRTL } from '@/core/text/direction';
import { postEditorCommonStyles } from '@/core/tokens';

type Props<Value> = {
  choices: readonly { value: Value; label: string }[];
  chosen?: string;
  onChoose: (value: Value) => void;
};

/** A few values of which one holds, two to a row. */
export const ChoiceBoxes = <Value extends string>({ choices, chosen, onChoose }: Props<Value>) => (
  <View style={[styles.boxes, isRTL(choices[0]?.label) && styles.fromRight]}>
    {choices.map(({ value, label }) => (
      <CheckboxWithText
        key={value}
        text={label}
        value={chosen === value}
        action={() => onChoose(value)}
        style={styles.box}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  boxes: postEditorCommonStyles.checkboxesSection,
  fromRight: postEditorCommonStyles.rtlCheckboxesSection,
  box: postEditorCommonStyles.checkbox,
});
