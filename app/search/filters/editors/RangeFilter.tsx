import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { MultiSlider } from '@/components/kit/inputs/MultiSlider';
import { useTexts } from '@/i18n/useTexts';

import { RangeHeader } from './RangeHeader';

type Slider = Required<Pick<ComponentProps<typeof MultiSlider>, 'min' | 'max' | 'currentMin' | 'currentMax' | 'color'>>;

type Props = Slider & {
  title: string;
  /** The range in words. */
  text: string;
  onChange: (lowest: number, highest: number) => void;
};

/** From where to where, on a slider with two thumbs. */
export function RangeFilter({ title, text, onChange, ...slider }: Props) {
  const { t } = useTexts();
  return (
    <View style={styles.editor}>
      <RangeHeader title={title} value={text} />
      <MultiSlider
        enabledTwo
        screenPadding={15}
        {...slider}
        names={[`${title}: ${t('filters.dates.from')}`, `${title}: ${t('filters.dates.to')}`]}
        onValuesChange={([lowest = slider.min, highest = slider.max]) => onChange(lowest, highest)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  editor: { alignItems: 'center', gap: 15, paddingTop: 20, paddingBottom: 15 },
});
