import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

import { pressWithSpace } from '../buttons/pressWithSpace';
import { Touchable } from '../buttons/Touchable';
import { AwesomeIcon } from '../icons';
import { Checkbox } from './Checkbox';
import { Gliding } from '../layout/Gliding';
import { turnedRow } from '../layout/TurningRow';
import { Text } from '../texts/Text';

export type SelectionDefinition = {
  type: string;
  label: string;
  /** What the choice means. */
  text?: string;
  active?: boolean;
  renderIcon?: () => ReactNode;
  /** Below the row, such as the fields that a choice asks for. */
  renderBottomComponent?: () => ReactNode;
  withSeparator?: boolean;
  withoutCheckboxIcon?: boolean;
};

type Props<Definition extends SelectionDefinition> = {
  definitions: readonly Definition[];
  onSelect: (definition: Definition) => void;
  selectedCheckboxBackgroundColor?: string;
  isCircleCheckbox?: boolean;
  /** While the row is pressed beside its label. */
  rowActiveOpacity?: number;
  textActiveOpacity?: number;
  rowStyle?: StyleProp<ViewStyle>;
};

/** Choices below one another. What is chosen is their owner's: a press only tells. */
export function SelectionsList<Definition extends SelectionDefinition>({
  definitions,
  onSelect,
  selectedCheckboxBackgroundColor,
  isCircleCheckbox = true,
  rowActiveOpacity = 1,
  textActiveOpacity = 0.5,
  rowStyle,
}: Props<Definition>) {
  return definitions.map((definition, index) => {
    const { type, label, text, active = false, withSeparator = true, withoutCheckboxIcon = false } = definition;
    const select = () => onSelect(definition);
    return (
      <Gliding key={`${type}-${index}`} style={[styles.cover, rowStyle]}>
        <Touchable
          {...(withoutCheckboxIcon ? null : { ...pressWithSpace(select), role: 'checkbox', 'aria-checked': active })}
          hitSlop={0}
          activeOpacity={rowActiveOpacity}
          onPress={select}
          style={[turnedRow(isRTL(label)), styles.row]}>
          {definition.renderIcon?.()}
          <Touchable
            // The row speaks for it, and has the keyboard.
            role="none"
            accessible={false}
            tabIndex={-1}
            hitSlop={0}
            activeOpacity={textActiveOpacity}
            onPress={select}
            style={styles.label}>
            <Text alignLocale medium={Boolean(text)} size={16} lineHeight={20} color={vardumColors.b30}>
              {label}
            </Text>
            {Boolean(text) && (
              <Text alignLocale size={13} lineHeight={18} color={vardumColors.b60}>
                {text}
              </Text>
            )}
          </Touchable>
          {!withoutCheckboxIcon && (
            <Checkbox
              size="small"
              value={active}
              selectedBackgroundColor={selectedCheckboxBackgroundColor}
              {...(isCircleCheckbox && { style: styles.circle, renderIcon: drawDot })}
            />
          )}
        </Touchable>
        {definition.renderBottomComponent?.()}
        <View style={[styles.separator, withSeparator && styles.shown]} />
      </Gliding>
    );
  });
}

const drawDot = () => <AwesomeIcon name="circle" weight="solid" size={10} color={vardumColors.white} />;

const styles = StyleSheet.create({
  cover: { backgroundColor: vardumColors.white },
  row: { gap: 15, paddingVertical: 15 },
  label: { flex: 1, justifyContent: 'center', gap: 3, minHeight: 40 },
  circle: { borderRadius: 25 },
  separator: { height: 1 },
  shown: { backgroundColor: vardumColors.veryLightPink },
});
