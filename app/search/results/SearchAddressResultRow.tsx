import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { VardumIcon } from '@/components/kit/icons';
import { Checkbox } from '@/components/kit/inputs/Checkbox';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { BoldedText } from '@/components/kit/texts/BoldedText';
import { rightToLeft } from '@/components/kit/texts/Text';
import { removeAddressSuffix } from '@/core/text/addresses';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

/** The height that lists of addresses give their rows in `style`. */
export const ITEM_HEIGHT = 61;

type Props<Result> = {
  searchResult: Result;
  /** Its words stand in bold. */
  searchQuery?: string | null;
  onPress: (result: Result) => void;
  renderIcon?: (search: { query?: string | null }) => ReactNode;
  withBorderBetweenItems?: boolean;
  withActiveCheckbox?: boolean;
  activeColor?: string;
  isActive?: boolean;
  disabled?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

const drawPin = () => <VardumIcon name="location" size={18} color={vardumColors.emptyGrey} />;

/** An address, a city or a country to choose. */
export function SearchAddressResultRow<Result extends { description?: string }>({
  searchResult,
  searchQuery,
  onPress,
  renderIcon = drawPin,
  withBorderBetweenItems = true,
  withActiveCheckbox = false,
  activeColor,
  isActive = false,
  disabled = false,
  testID,
  style,
}: Props<Result>) {
  const isRightToLeft = isRTL(searchResult.description);
  return (
    <Touchable
      {...(withActiveCheckbox && { role: 'radio', 'aria-checked': isActive })}
      activeOpacity={0.5}
      disabled={disabled}
      onPress={() => onPress(searchResult)}
      testID={testID}
      style={[
        turnedRow(isRightToLeft),
        styles.row,
        withBorderBetweenItems && styles.border,
        disabled && styles.off,
        style,
      ]}>
      {renderIcon({ query: searchQuery })}
      <BoldedText
        text={removeAddressSuffix(searchResult.description)}
        BoldedText={searchQuery ?? ''}
        style={[styles.text, isRightToLeft && rightToLeft]}
      />
      {withActiveCheckbox && <Checkbox size="small" value={isActive} selectedBackgroundColor={activeColor} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { gap: 10, height: 50 },
  border: { borderBottomWidth: 1, borderBottomColor: vardumColors.b90 },
  off: { opacity: 0.4 },
  text: { flex: 1 },
});
