import { isValidElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { AwesomeIcon } from '@/components/kit/icons';
import { Checkbox } from '@/components/kit/inputs/Checkbox';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { numberWithCommas } from '@/core/text/numbers';
import { vardumColors } from '@/core/tokens';
import { checkboxStyles, type CheckboxStyle } from '@/core/vocabulary/interface';

import { Glyph, MenuIcon } from './MenuIcon';
import type { MenuId, MenuRecord, MenuRow, TextLook } from './menuRecord';

export type MenuItemPress<Item> = { id: MenuId; isSelectable: boolean; data?: Item };

/** How rows show that they are selected. */
export type MenuMark<Item> = {
  checkboxStyle?: CheckboxStyle;
  /** Takes its place; a row for which it gives nothing has no mark. */
  getCheckboxStyle?: (row: { id?: MenuId; isSelectable: boolean; data?: Item }) => CheckboxStyle | undefined;
  activeColor?: string;
};

type Props<Item> = MenuRow &
  MenuMark<Item> & {
    /** Stands for the id of a row that has none. */
    index?: number;
    isSelectable?: boolean;
    isSelected?: boolean;
    onItemClick?: (press: MenuItemPress<Item>) => void;
    /** What the row stands for. */
    data?: Item;
  };

export const ITEM_HEIGHT = 70;

const { CIRCLE, RADIAL, RECTANGLE, RADIAL_END, RECTANGLE_END } = checkboxStyles;

/** One row of a menu. It tells of presses; what is selected is its owner's. */
export function ListMenuItem<Item extends MenuRecord>({
  id,
  index = 0,
  text = '',
  icon,
  rightSideIcon,
  itemsCount = 0,
  withBorder = false,
  isSelectable = false,
  isSelected = false,
  checkboxStyle = CIRCLE,
  getCheckboxStyle,
  activeColor = vardumColors.green,
  onItemClick,
  data,
}: Props<Item>) {
  const {
    caption = '',
    style,
    ...look
  }: TextLook = isValidElement(text) ? {} : typeof text === 'string' ? { caption: text } : text;
  const direction = turnedRow(useIsRightToLeft());
  const color = isSelected ? activeColor : (look.color ?? vardumColors.b30);
  const mark = getCheckboxStyle ? getCheckboxStyle({ id, isSelectable, data }) : checkboxStyle;
  const box = (
    <Checkbox
      size="small"
      value={isSelected}
      selectedBackgroundColor={activeColor}
      style={(mark === RADIAL || mark === RADIAL_END) && styles.round}
    />
  );
  return (
    <Touchable
      {...(isSelectable && { role: 'checkbox', 'aria-checked': isSelected })}
      hitSlop={0}
      activeOpacity={1}
      onPress={() => onItemClick?.({ id: id || index, isSelectable, data })}
      style={[direction, styles.row]}>
      {(mark === RECTANGLE || mark === RADIAL) && box}
      {icon && <MenuIcon icon={icon} record={data} withBorder={withBorder} />}
      {isValidElement(text) ? (
        text
      ) : (
        <View style={[direction, styles.texts]}>
          <Text
            alignLocale
            size={16}
            lineHeight={20}
            {...look}
            color={color}
            numberOfLines={1}
            style={[styles.caption, style]}>
            {caption}
          </Text>
          {itemsCount > 0 && (
            <Text size={16} lineHeight={20} color={color}>
              ({numberWithCommas(itemsCount)})
            </Text>
          )}
        </View>
      )}
      {rightSideIcon && !isSelected && <Glyph icon={rightSideIcon} />}
      {mark === CIRCLE && isSelected && (
        <AwesomeIcon name="check-circle" weight="solid" size={20} color={activeColor} />
      )}
      {(mark === RECTANGLE_END || mark === RADIAL_END) && box}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: 10,
    width: '100%',
    height: ITEM_HEIGHT,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b90,
  },
  texts: { flex: 1, gap: 5 },
  caption: { flexShrink: 1 },
  round: { borderRadius: 25 },
});
