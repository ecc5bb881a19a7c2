import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SearchInput } from '@/components/kit/inputs/SearchInput';
import { vardumColors } from '@/core/tokens';

type Props = {
  placeholder: string;
  /** When the typing pauses. */
  onSearch: (term: string) => void;
};

const TYPING_PAUSE = 250;

/** Narrows the list of members below it. */
export function UsersSearchField({ placeholder, onSearch }: Props) {
  const [text, setText] = useState<string | null>('');
  return (
    <View style={styles.row}>
      <SearchInput
        value={text}
        placeholderText={placeholder}
        onChange={setText}
        onChangeDebounced={term => onSearch(term ?? '')}
        debounceTime={TYPING_PAUSE}
        onCancel={() => setText('')}
        containerStyle={styles.box}
        containerFocusStyle={styles.focusedBox}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b90,
    backgroundColor: vardumColors.white,
  },
  box: {
    justifyContent: 'center',
    height: 40,
    marginHorizontal: 15,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: vardumColors.veryLightPink,
    backgroundColor: vardumColors.veryLightPink,
  },
  focusedBox: { borderColor: vardumColors.azure, backgroundColor: vardumColors.white },
});
