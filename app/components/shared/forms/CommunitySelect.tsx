import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import type { ChosenCommunity } from '@/core/records/filter';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { filterTypes } from '@/core/vocabulary/filters';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';

import { Filter } from '../Filter';
import { ChoiceRow } from './ChoiceRow';

type Props = {
  /** The choice when the field is created; from then on the field keeps its own. */
  community?: ChosenCommunity;
  /** The row's label. */
  placeholder: string;
  /** Stands for the city while none is chosen. */
  placeholderTitle?: string;
  placeholderColor?: string;
  themeColor?: string;
  /** Nothing when the choice is cleared. */
  onChange: (community?: ChosenCommunity) => void;
};

export function CommunitySelect({
  community: initialCommunity,
  placeholder,
  placeholderTitle,
  placeholderColor = vardumColors.b30,
  themeColor,
  onChange,
}: Props) {
  const { t } = useTexts();
  const [community, setCommunity] = useState(initialCommunity);
  const [isFilterOpen, setIsFilterOpen] = useState(false);
  const value = community?.cityName || placeholderTitle;

  const open = () => {
    keyboard.dismiss();
    setIsFilterOpen(true);
  };
  const choose = (chosen?: ChosenCommunity | null) => {
    const next = chosen?.id ? chosen : undefined;
    setCommunity(next);
    setIsFilterOpen(false);
    onChange(next);
  };

  return (
    <>
      <ChoiceRow
        label={placeholder}
        onPress={open}
        isRightToLeft={isRTL(placeholder || value)}
        chevronColor={vardumColors.b30}
        minHeight={60}>
        <View style={styles.texts}>
          <Text
            alignLocale
            size={value ? 13 : 16}
            lineHeight={value ? 16 : 19}
            color={value ? vardumColors.b70 : placeholderColor}>
            {placeholder}
          </Text>
          {Boolean(value) && (
            <Text
              alignLocale
              size={16}
              lineHeight={19}
              color={community?.cityName ? vardumColors.b30 : placeholderColor}>
              {value}
            </Text>
          )}
        </View>
      </ChoiceRow>
      {isFilterOpen && (
        <Filter
          filterType={filterTypes.COMMUNITY}
          values={{ community }}
          themeColor={themeColor}
          isWithAnalytics={false}
          actionButtonText={t('common.buttons.apply')}
          applyFilter={chosen => choose(chosen.community)}
          clearFilter={() => choose()}
          closeFilter={() => setIsFilterOpen(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ texts: { flex: 1, gap: 2 } });
