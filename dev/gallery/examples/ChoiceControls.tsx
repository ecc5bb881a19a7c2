import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons';
import { Checkbox, type CheckboxProps } from '@/components/kit/inputs/Checkbox';
import { CheckboxWithText } from '@/components/kit/inputs/CheckboxWithText';
import { Chip } from '@/components/kit/inputs/Chip';
import { DropDown } from '@/components/kit/inputs/DropDown';
import { MultiSlider } from '@/components/kit/inputs/MultiSlider';
import { Picker } from '@/components/kit/inputs/Picker';
import { Switch } from '@/components/kit/inputs/Switch';
import { SwitchWithText } from '@/components/kit/inputs/SwitchWithText';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';

import type { Examples } from '../examples';
import type { Words } from '../words';

function Box({ value: initial, ...checkboxProps }: CheckboxProps) {
  const [value, setValue] = useState(initial);
  return <Checkbox onChange={change => setValue(change.value)} {...checkboxProps} value={value} />;
}

function LabelledBox({ text }: { text: string }) {
  const [value, setValue] = useState(true);
  return <CheckboxWithText text={text} value={value} action={() => setValue(!value)} />;
}

function ToggledChip({ active: initial = false, ...chipProps }: ComponentProps<typeof Chip>) {
  const [active, setActive] = useState(initial);
  return <Chip {...chipProps} active={active} onPress={() => setActive(!active)} />;
}

function Choice({ words, isChosen, withDisabled }: { words: Words; isChosen?: boolean; withDisabled?: boolean }) {
  const { word, name, title } = words;
  const options = [word, name, title].map((text, id) => ({ id, text }));
  const [chosen, setChosen] = useState(isChosen ? title : undefined);
  return (
    <DropDown
      options={options}
      optionValueName="text"
      selectedOption={chosen}
      emptyStateText={word}
      disabledOptions={withDisabled ? [{ main: title, secondary: 'Sold out' }, { main: word }] : undefined}
      onOptionSelection={({ index }) => setChosen(options[index]?.text)}
    />
  );
}

type SliderProps = Partial<ComponentProps<typeof MultiSlider>> & { values: number[] };

function Slider({ values: initial, ...sliderProps }: SliderProps) {
  const [values, setValues] = useState(initial);
  const [currentMin, currentMax] = values;
  return (
    <View style={styles.slider}>
      <Text>{values.join(' to ')}</Text>
      <MultiSlider
        names={['From', 'To']}
        max={100}
        {...sliderProps}
        {...{ currentMin, currentMax }}
        enabledTwo={values.length === 2}
        onValuesChange={setValues}
      />
    </View>
  );
}

function Month() {
  const [month, setMonth] = useState(2);
  const data = ['January', 'February', 'March'].map((label, index) => ({ label, value: index + 1 }));
  return <Picker data={data} selectedValue={month} onChange={setMonth} />;
}

const ignore = () => {};

export const examples: Examples = {
  'Checkbox, its sizes': () => (
    <View style={styles.row}>
      <Box size="smallSquare" />
      <Box size="smallSquare" value />
      <Box size="small" />
      <Box size="small" value />
      <Box />
      <Box value selectedBackgroundColor={vardumColors.azure} />
    </View>
  ),
  'Checkbox, disabled and for show': () => (
    <View style={styles.row}>
      <Box disabled />
      <Box disabled value />
      <Box value onChange={undefined} />
    </View>
  ),
  CheckboxWithText: ({ word, sentence }) => (
    <>
      <LabelledBox text={word} />
      <LabelledBox text={sentence} />
    </>
  ),
  'Switch, off, on, mirrored, disabled': () => (
    <View style={styles.row}>
      <Switch onChange={ignore} />
      <Switch active onChange={ignore} />
      <Switch forceRTL onChange={ignore} />
      <Switch forceRTL active onChange={ignore} activeColor={vardumColors.azure} />
      <Switch enableSwitch={false} onChange={ignore} />
    </View>
  ),
  SwitchWithText: ({ word, sentence }) => (
    <>
      <SwitchWithText header={word} subHeader={sentence} onChange={ignore} active />
      <SwitchWithText subHeader={word} onChange={ignore} />
    </>
  ),
  Picker: Month,
  'DropDown, empty': words => <Choice words={words} />,
  'DropDown, chosen, with options that can’t be': words => <Choice words={words} isChosen withDisabled />,
  'MultiSlider, one value': () => <Slider values={[30]} color={vardumColors.green} />,
  'MultiSlider, a range': () => <Slider values={[20, 70]} color={vardumColors.azure} />,
  'MultiSlider, a few values': () => <Slider values={[1, 25]} optionsArray={[0, 1, 5, 10, 25, 50]} />,
  Chip: ({ word, name, title }) => (
    <View style={styles.chips}>
      <ToggledChip>{word}</ToggledChip>
      <ToggledChip active>{name}</ToggledChip>
      <ToggledChip active isBold color={vardumColors.azure}>
        {word}
      </ToggledChip>
      <ToggledChip beforeTextComponent={<AwesomeIcon name="users" size={16} />}>{title}</ToggledChip>
    </View>
  ),
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 15 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 },
  slider: { alignItems: 'center' },
});
