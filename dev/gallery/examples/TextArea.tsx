import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextArea } from '@/components/shared/TextArea/TextArea';
import { vardumColors } from '@/core/tokens';
import { SearchMentionsResults } from '@/search/results/SearchMentionsResults';
import { useAppSelector } from '@/store/hooks';

import type { Examples } from '../examples';

function Field({ value: initial = '', ...props }: Partial<ComponentProps<typeof TextArea>>) {
  const [value, setValue] = useState(initial);
  return (
    <View style={styles.box}>
      <TextArea {...props} value={value} onChange={setValue} />
    </View>
  );
}

function Offers() {
  const isSearching = useAppSelector(({ mentions }) => mentions.searchMentions.query !== null);
  return isSearching && <SearchMentionsResults />;
}

export const examples: Examples = {
  'Grows from 60 to 120 points': ({ paragraph }) => <Field value={paragraph} defaultHeight={60} maxHeight={120} />,
  'Offers mentions after "@"': ({ sentence }) => (
    <>
      <Field withMentions placeholder={sentence} defaultHeight={60} testID="withMentions" />
      <Offers />
    </>
  ),
  Bold: ({ title }) => <Field value={title} bold textSize={20} />,
};

const styles = StyleSheet.create({ box: { borderWidth: 1, borderColor: vardumColors.b90, padding: 10 } });
