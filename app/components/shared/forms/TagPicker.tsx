import { useState } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { isEqual } from '@/core/collections';
import { addSpaceOnCapitalsAndCapitalize } from '@/core/text/casing';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { filterTypes } from '@/core/vocabulary/filters';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';

import { Filter } from '../Filter';
import { ChoiceRow } from './ChoiceRow';
import { ChosenChips } from './ChosenChips';

type Props = {
  selectedTags?: readonly string[];
  updateFunc: (change: { tags: string[] }) => void;
  /** What the category picker offers, in place of the app's topics. */
  options?: readonly { name: string; tags: readonly string[] }[];
  isWithOtherOption?: boolean;
  /** Opens the filter in place of the category picker. */
  isWithFilter?: boolean;
  /** The filter's tags and colours. */
  postType?: string;
  entityType?: string;
  /** Where the catalog holds the tags' names. */
  translationKey?: string;
  themeColor?: string;
  /** Of the chips. */
  tagThemeColor?: string;
  /** Its language decides the direction of the row. */
  placeholder?: string;
  placeholderColor?: string;
  forceLTR?: boolean;
  minHeight?: number;
  /** Called before the category picker opens. */
  onPress?: () => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  tagsContainerStyle?: StyleProp<ViewStyle>;
  arrowIconStyle?: StyleProp<TextStyle>;
  subHeaderStyle?: StyleProp<TextStyle>;
};

const NO_TAGS: readonly string[] = [];

/** This theme's chips are pale. */
const paleChips = { color: vardumColors.lightIndigo10, textColor: vardumColors.lightIndigo };

/** The tags of what a form describes. */
export function TagPicker({
  selectedTags = NO_TAGS,
  updateFunc,
  options,
  isWithOtherOption = true,
  isWithFilter = false,
  postType,
  entityType,
  translationKey = 'shared.tags',
  themeColor = vardumColors.green,
  tagThemeColor = themeColor,
  placeholder,
  placeholderColor = vardumColors.b60,
  forceLTR = false,
  minHeight = 65,
  onPress,
  testID,
  style,
  tagsContainerStyle,
  arrowIconStyle,
  subHeaderStyle,
}: Props) {
  const { t } = useTexts();
  const [tags, setTags] = useState(selectedTags);
  const [givenTags, setGivenTags] = useState(selectedTags);
  const [isFilterOpen, setIsFilterOpen] = useState(false);
  if (!isEqual(givenTags, selectedTags)) {
    setGivenTags(selectedTags);
    setTags(selectedTags);
  }

  const label = placeholder ?? t('category_picker.placeholder');
  const isRightToLeft = !forceLTR && isRTL(label);
  const open = () => {
    keyboard.dismiss();
    if (isWithFilter) {
      setIsFilterOpen(true);
      return;
    }
    onPress?.();
    navigationService.navigate(screenNames.CategoryPicker, {
      isWithOtherOption,
      selectedTags,
      options,
      updateFunc,
      themeColor,
    });
  };
  const choose = (chosen: string[]) => {
    setTags(chosen);
    setIsFilterOpen(false);
    updateFunc({ tags: chosen });
  };

  return (
    <>
      <ChoiceRow
        onPress={open}
        chevronColor={placeholderColor}
        chevronStyle={arrowIconStyle}
        {...{ label, isRightToLeft, minHeight, style }}>
        {tags.length === 0 ? (
          <Text
            size={16}
            lineHeight={19}
            color={placeholderColor}
            testID={testID}
            style={[styles.placeholder, isRightToLeft && styles.right, subHeaderStyle]}>
            {label}
          </Text>
        ) : (
          <ChosenChips
            values={tags}
            getText={tag => t(`${translationKey}.${tag}`, { defaultValue: addSpaceOnCapitalsAndCapitalize(tag) })}
            {...(themeColor === vardumColors.lightIndigo ? paleChips : { color: tagThemeColor })}
            isRightToLeft={isRightToLeft}
            onPress={open}
            style={tagsContainerStyle}
          />
        )}
      </ChoiceRow>
      {isFilterOpen && (
        <Filter
          filterType={filterTypes.LISTING_TYPE}
          values={{ tags: [...tags] }}
          isWithAnalytics={false}
          actionButtonText={t('common.buttons.apply')}
          applyFilter={chosen => choose(chosen.tags ?? [])}
          clearFilter={() => choose([])}
          closeFilter={() => setIsFilterOpen(false)}
          {...{ postType, entityType, themeColor }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  placeholder: { flexShrink: 1, minWidth: 0 },
  right: { textAlign: 'right' },
});
