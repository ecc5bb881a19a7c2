import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CollapsableOptionsSelector } from '@/components/shared/entity/options/CollapsableOptionsSelector';
import { OptionsSelector } from '@/components/shared/entity/options/OptionsSelector';
import { vardumColors } from '@/core/tokens';

import type { Examples } from '../examples';

const tags = ['family', 'eatDrink', 'essentials', 'health', 'lifestyle', 'legal', 'travel', 'art', 'sport', 'music'];
const manyTags = [...tags, 'banking', 'babysitters', 'beauty', 'books', 'cafes', 'dentists', 'doctors', 'fitness'];

function Line(props: { isWrapped?: boolean; withAdditional?: boolean }) {
  const [index, setIndex] = useState(-1);
  return (
    <OptionsSelector
      showOptionAll
      optionsList={tags}
      translationPath="shared.tags"
      selectedOptionIndex={index}
      selectOption={setIndex}
      infiniteScroll={!props.isWrapped}
      renderAdditionalTagsBefore={({ OptionComponent }) =>
        props.withAdditional && <OptionComponent>Filter</OptionComponent>
      }
      color={vardumColors.b30}
    />
  );
}

function Rows({ options }: { options: string[] }) {
  const [index, setIndex] = useState(1);
  return <CollapsableOptionsSelector optionsList={options} selectedOptionIndex={index} selectOption={setIndex} />;
}

export const examples: Examples = {
  'One line': () => (
    <View style={styles.wide}>
      <Line />
    </View>
  ),
  'With another chip before it': () => (
    <View style={styles.wide}>
      <Line withAdditional />
    </View>
  ),
  'In several lines': () => <Line isWrapped />,
  'Words of members': ({ word, title }) => (
    <OptionsSelector optionsList={[word, title]} selectedOptionIndex={0} selectOption={() => {}} />
  ),
  'Three rows at first': () => <Rows options={manyTags} />,
  'Few enough to show all': () => <Rows options={tags.slice(0, 5)} />,
};

const styles = StyleSheet.create({ wide: { marginHorizontal: -15 } });
