import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { uiConstants, vardumColors } from '@/core/tokens';

import { HeaderCounterBadge } from './HeaderCounterBadge';

type Props = {
  /** A general glyph. */
  iconName: string;
  action: () => void;
  /** What screen readers say. */
  label: string;
  count?: number | string;
  badgeColor?: string;
  iconColor?: string;
  testID?: string;
};

/** An icon at the top of the home tab. */
export function HeaderIconButton({
  iconName,
  action,
  label,
  count,
  badgeColor = vardumColors.transparent,
  iconColor = vardumColors.b30,
  testID,
}: Props) {
  return (
    <Touchable
      activeOpacity={0.75}
      aria-label={count ? `${label} ${count}` : label}
      hitSlop={uiConstants.BTN_HITSLOP_15}
      onPress={action}
      testID={testID}>
      <AwesomeIcon name={iconName} size={26} color={iconColor} />
      {count ? <HeaderCounterBadge count={count} color={badgeColor} style={styles.badge} /> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', top: -6, left: 5 },
});
