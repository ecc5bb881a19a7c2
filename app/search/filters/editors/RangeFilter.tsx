import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { MultiSlider } from '@/components/kit/inputs/MultiSlider';

import { RangeHeader } from './RangeHeader';

type Slider = Required<Pick<ComponentProps<typeof MultiSlider>, 'min' | 'max' | 'currentMin' | 'currentMax' | 'color'>>;

type Props = Slider & {
  title: string;
  /** The range in words. */
  text: string;
  onChange: (lowest: number, highest: number) => void;
};

/** From where to where, on a slider with two thumbs. */
export const RangeFilter = ({ title, text, onChange, ...slider }: Props) => (
  <View style={styles.editor}>
    <RangeHeader title={title} value={text} />
    <MultiSlider
      enabledTwo
      screenPadding={15}
      {...slider}
      onValuesChange={([lowest = slider.min, highest = slider.max]) => onChange(lowest, highest)}
    />
  </View>
);

const styles = StyleSheet.create({
  editor: { alignItems: 'center', gap: 15, paddingTop: 20, paddingBottom: 15 },
});
