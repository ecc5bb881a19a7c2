import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { vardumColors } from '@/core/tokens';

import { OptionsSelector } from '../options/OptionsSelector';

export type OptionsProps = {
  options?: readonly string[];
  /** The owner answers a choice with another query. */
  updateParentSelectedOption?: (choice: { index: number }) => void;
  /** Moves the choice whenever it changes; the member's own choice stays else. */
  selectedOptionIndex?: number;
  showOptionAll?: boolean;
  optionAllCustomName?: string;
};

/** What narrows a list. The choice shows at once, before the list has changed. */
export function ListOptions({
  options = [],
  updateParentSelectedOption,
  selectedOptionIndex,
  showOptionAll = false,
  optionAllCustomName,
}: OptionsProps) {
  const first = showOptionAll ? OptionsSelector.ALL_OPTION_INDEX : 0;
  const [given, setGiven] = useState(selectedOptionIndex);
  const [chosen, setChosen] = useState(selectedOptionIndex ?? first);
  if (given !== selectedOptionIndex) {
    setGiven(selectedOptionIndex);
    setChosen(selectedOptionIndex ?? first);
  }
  if (options.length === 0) return null;

  const choose = (index: number) => {
    setChosen(index);
    updateParentSelectedOption?.({ index });
  };
  return (
    <OptionsSelector
      optionsList={options}
      color={vardumColors.b30}
      selectedOptionIndex={chosen}
      selectOption={choose}
      showOptionAll={showOptionAll}
      optionAllCustomName={optionAllCustomName}
      style={styles.options}
    />
  );
}

const styles = StyleSheet.create({ options: { marginBottom: 10 } });
