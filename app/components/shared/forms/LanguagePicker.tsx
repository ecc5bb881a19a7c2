import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { filterTypes } from '@/core/vocabulary/filters';
import { i18n } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';

import { Filter } from '../Filter';
import { ChoiceRow } from './ChoiceRow';
import { ChosenChips } from './ChosenChips';

type Props = {
  /** The codes when the field is created; from then on the field keeps its own. */
  languages?: readonly string[];
  updateFunc: (languages: string[]) => void;
  /** The row's label. */
  placeholder?: string;
  placeholderStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  forceLTR?: boolean;
};

const getName = (code: string) => i18n.getLanguageName(code) ?? code;

export function LanguagePicker({
  languages: initialLanguages = [],
  updateFunc,
  placeholder,
  placeholderStyle,
  style,
  forceLTR = false,
}: Props) {
  const { t } = useTexts();
  const [languages, setLanguages] = useState(initialLanguages);
  const [isFilterOpen, setIsFilterOpen] = useState(false);
  const isRightToLeft = !forceLTR && isRTL(placeholder);
  const hasLanguages = languages.length > 0;

  const open = () => {
    keyboard.dismiss();
    setIsFilterOpen(true);
  };
  const choose = (chosen: string[]) => {
    setLanguages(chosen);
    setIsFilterOpen(false);
    updateFunc(chosen);
  };

  return (
    <>
      <ChoiceRow
        label={placeholder}
        onPress={open}
        chevronColor={vardumColors.b60}
        minHeight={65}
        {...{ isRightToLeft, style }}>
        <View style={styles.content}>
          <Text
            size={hasLanguages ? 12 : 16}
            lineHeight={19}
            color={vardumColors.gunmetal}
            style={[hasLanguages && styles.raised, isRightToLeft && styles.right, placeholderStyle]}>
            {placeholder}
          </Text>
          {hasLanguages && (
            <ChosenChips
              values={languages}
              getText={getName}
              color={vardumColors.gunmetal}
              isRightToLeft={isRightToLeft}
              onPress={open}
              renderAfterText={code => (
                <Touchable
                  aria-label={getName(code)}
                  onPress={() => choose(languages.filter(language => language !== code))}
                  style={styles.remove}>
                  <AwesomeIcon name="times" weight="solid" size={10} color={vardumColors.b30} />
                </Touchable>
              )}
            />
          )}
        </View>
      </ChoiceRow>
      {isFilterOpen && (
        <Filter
          filterType={filterTypes.LANGUAGE}
          values={{ languages: [...languages] }}
          isWithAnalytics={false}
          actionButtonText={t('common.buttons.apply')}
          applyFilter={chosen => choose(chosen.languages ?? [])}
          clearFilter={() => choose([])}
          closeFilter={() => setIsFilterOpen(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  raised: { top: -7 },
  right: { textAlign: 'right' },
  remove: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 14,
    height: 14,
    borderRadius: 7,
    backgroundColor: vardumColors.white,
  },
});
