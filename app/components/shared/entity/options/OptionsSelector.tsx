import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useActiveInSight } from '@/components/kit/hooks/useActiveInSight';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { Chip } from '@/components/kit/inputs/Chip';
import { ChangeCover } from '@/components/kit/layout/ChangeCover';
import { sideways } from '@/components/kit/layout/sideways';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { camelCase } from '@/core/collections';
import { addSpaceOnCapitalsAndCapitalize } from '@/core/text/casing';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

/** Stands for all options: none narrows the list. */
const ALL_OPTION_INDEX = -1;

type Choice = {
  /** Distinct. */
  optionsList: readonly string[];
  selectedOptionIndex?: number;
  /** Receives the index, and -1 for all. */
  selectOption: (index: number) => void;
  color?: string;
  optionStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** The line keeps its chips apart. */
const OptionChip = ({ style, ...chip }: ComponentProps<typeof Chip>) => (
  <Chip {...chip} style={[styles.option, style]} />
);

type AdditionalTags = (choice: Choice & { OptionComponent: typeof OptionChip }) => ReactNode;

type Props = Choice & {
  showOptionAll?: boolean;
  optionAllCustomName?: string;
  /** The branch of the catalog that words the options. */
  translationPath?: string;
  /** One line that scrolls; else the options take as many lines as they need. */
  infiniteScroll?: boolean;
  renderAdditionalTagsBefore?: AdditionalTags;
  renderAdditionalTagsAfter?: AdditionalTags;
  style?: StyleProp<ViewStyle>;
};

/** A few options of which one is chosen. The owner keeps the choice. */
export function OptionsSelector({
  showOptionAll = false,
  optionAllCustomName,
  translationPath,
  infiniteScroll = true,
  renderAdditionalTagsBefore,
  renderAdditionalTagsAfter,
  style,
  ...choice
}: Props) {
  const { t } = useTexts();
  const direction = turnedRow(useIsRightToLeft());
  const { optionsList, selectedOptionIndex, selectOption, color = vardumColors.green, optionStyle, textStyle } = choice;
  const inSight = useActiveInSight(String(selectedOptionIndex));

  const option = (index: number, label: string, chip?: Partial<ComponentProps<typeof Chip>>) => (
    <OptionChip
      key={index}
      {...chip}
      active={index === selectedOptionIndex}
      aria-pressed={index === selectedOptionIndex}
      color={color}
      onLayout={inSight.measure(String(index))}
      onPress={() => selectOption(index)}
      style={optionStyle}
      textStyle={textStyle}>
      {label}
    </OptionChip>
  );
  const word = (name: string) =>
    addSpaceOnCapitalsAndCapitalize(translationPath ? t(`${translationPath}.${name}`, { defaultValue: name }) : name);
  const additional = { ...choice, color, OptionComponent: OptionChip };
  const chips = (
    <>
      {renderAdditionalTagsBefore?.(additional)}
      {showOptionAll && option(ALL_OPTION_INDEX, optionAllCustomName ?? t('themes.all'))}
      {optionsList.map((name, index) => option(index, word(name), { testID: `optionSelector_${camelCase(name)}` }))}
      {renderAdditionalTagsAfter?.(additional)}
    </>
  );

  if (!infiniteScroll) return <View style={[direction, styles.box, styles.block, style]}>{chips}</View>;
  return (
    <View style={[styles.box, style]}>
      <ScrollView
        {...inSight.row}
        {...sideways}
        keyboardShouldPersistTaps="always"
        keyboardDismissMode="on-drag"
        contentContainerStyle={[direction, styles.line]}>
        {chips}
        {/* Another chip glides below the finger, which can still push the line on. */}
        <ChangeCover content={String(selectedOptionIndex)} />
      </ScrollView>
    </View>
  );
}

OptionsSelector.ALL_OPTION_INDEX = ALL_OPTION_INDEX;

const styles = StyleSheet.create({
  box: { backgroundColor: vardumColors.paleGreyTwo },
  block: { flexWrap: 'wrap', gap: 10 },
  line: { flexGrow: 1, gap: 10, paddingHorizontal: 15 },
  option: { marginRight: 0 },
});
