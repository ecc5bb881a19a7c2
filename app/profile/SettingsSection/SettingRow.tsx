import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

type Props = {
  title: string;
  /** Stands above the rows of its box, or leads to them. */
  isChapter?: boolean;
  /** What the setting means. */
  hint?: string;
  /** How it stands. */
  value?: string;
  color?: string;
  /** Leads to a screen of its own. */
  hasArrow?: boolean;
  onPress?: () => void;
  /** The control at the end of the row. */
  children?: ReactNode;
  testID?: string;
};

/** One row of the settings. */
export function SettingRow({
  title,
  isChapter = false,
  hint,
  value,
  color = vardumColors.b30,
  hasArrow = false,
  onPress,
  children,
  testID,
}: Props) {
  const isRightToLeft = isRTL(title);
  const row = [turnedRow(isRightToLeft), styles.row];
  const content = (
    <>
      <View style={styles.texts}>
        <Text alignLocale medium={isChapter} size={isChapter ? 18 : 16} lineHeight={22} color={color}>
          {title}
        </Text>
        {Boolean(hint) && (
          <Text alignLocale size={13} lineHeight={18} color={vardumColors.b60}>
            {hint}
          </Text>
        )}
      </View>
      {Boolean(value) && (
        <Text
          size={16}
          lineHeight={22}
          numberOfLines={2}
          color={vardumColors.b60}
          style={[styles.value, !isRightToLeft && styles.right]}>
          {value}
        </Text>
      )}
      {children}
      {hasArrow && (
        <AwesomeIcon name={isRightToLeft ? 'chevron-left' : 'chevron-right'} size={14} color={vardumColors.b70} />
      )}
    </>
  );
  return onPress ? (
    <Touchable hitSlop={0} activeOpacity={0.5} onPress={onPress} style={row} testID={testID}>
      {content}
    </Touchable>
  ) : (
    <View style={row} testID={testID}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 10, minHeight: 55, paddingHorizontal: 15, paddingVertical: 12 },
  texts: { flex: 1, gap: 2 },
  value: { flexShrink: 0, maxWidth: '65%', textAlign: 'left' },
  right: { textAlign: 'right' },
});
