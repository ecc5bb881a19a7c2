import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useKeyboard } from '@/components/kit/hooks/useKeyboard';
import { SelectionsList } from '@/components/kit/inputs/SelectionsList';
import { HeaderSearchInput } from '@/components/shared/headers/HeaderSearchInput';
import { HeaderStatusBar } from '@/components/shared/headers/HeaderStatusBar';
import { isIOS } from '@/core/device';
import { uiConstants, vardumColors } from '@/core/tokens';
import { keyboard } from '@/platform/keyboard/keyboard';

import { currencies } from './currencies';

type Props = {
  initialValue?: string;
  onSelect: (code: string) => void;
  onClose: () => void;
  searchPlaceholder?: string;
  closeButtonPlaceholder?: string;
};

/** All currencies, to be found by code or name. */
export function CurrencyPickerList({ initialValue, onSelect, onClose, ...placeholders }: Props) {
  const { keyboardHeight } = useKeyboard();
  const [query, setQuery] = useState('');
  const [chosen, setChosen] = useState(initialValue);
  const wanted = query.toLowerCase();
  const found = currencies.filter(({ code, name }) => `${code} ${name}`.toLowerCase().includes(wanted));

  const choose = (code: string) => {
    keyboard.dismiss();
    setChosen(code);
    onSelect(code);
  };
  const close = () => {
    setQuery('');
    keyboard.dismiss();
    onClose();
  };
  return (
    <View style={styles.page}>
      <HeaderStatusBar barStyle="dark-content" />
      <View style={styles.header}>
        <HeaderSearchInput
          {...placeholders}
          searchMode
          value={query}
          onChange={text => setQuery(text ?? '')}
          onCancel={() => setQuery('')}
          onPressClose={close}
          isSearchIcon={false}
          mainColor={vardumColors.lightIndigo}
          testId="searchCurrencyInput"
        />
      </View>
      <FlatList
        data={found}
        keyExtractor={({ code }) => code}
        renderItem={({ item: { code, name } }) => (
          <SelectionsList
            definitions={[{ type: code, label: code, text: name, active: code === chosen, withSeparator: false }]}
            isCircleCheckbox={false}
            selectedCheckboxBackgroundColor={vardumColors.lightIndigo}
            rowActiveOpacity={0.75}
            onSelect={() => choose(code)}
          />
        )}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
      {isIOS && <View style={{ height: keyboardHeight }} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { flexDirection: 'row', paddingHorizontal: 10, paddingBottom: 10 },
  list: { paddingHorizontal: 15, paddingBottom: 20 + uiConstants.FOOTER_MARGIN_BOTTOM },
});
