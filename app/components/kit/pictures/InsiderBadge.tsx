import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { showCommunityRoleModal } from '@/store/actions/generalActions';
import { useAppDispatch } from '@/store/hooks';
import { analytics } from '@/telemetry/analytics';

import { communityRoles } from './communityRoles';
import { Touchable } from '../buttons/Touchable';
import { AwesomeIcon } from '../icons';
import { dropShadow } from '../layout/dropShadow';
import { turnedRow } from '../layout/TurningRow';
import { Text } from '../texts/Text';

type Props = {
  /** A role of a member or page. */
  type: string;
  /** What an expert is expert in. */
  tag?: string;
  /** The place that a regional role is for. */
  rolePrefix?: string;
  size?: number;
  secondarySize?: number;
  iconSize?: number;
  iconColor?: string;
  /** Small, among other texts, in place of the bar. */
  inline?: boolean;
  /** "right": for the right edge of a screen. */
  align?: string;
  /** Puts the last word on a line of its own. */
  breakText?: boolean;
  preventPress?: boolean;
  /** The component that shows the badge, for analytics. */
  originEntity?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ViewStyle>;
};

/** A role in the community. A tap explains it. */
export function InsiderBadge({
  type,
  tag,
  rolePrefix,
  size = 15,
  secondarySize = size,
  iconSize = 14,
  iconColor = vardumColors.white,
  inline = false,
  align,
  breakText = false,
  preventPress = false,
  originEntity,
  style,
  textStyle,
  iconStyle,
}: Props) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const role = communityRoles[type];
  const text = role?.getText(t, { tag, rolePrefix }) ?? '';
  const direction = turnedRow(isRTL(text));
  const explanation = preventPress ? undefined : role?.explanation;

  const explain = () => {
    if (!explanation) return;
    analytics.actionEvents.clickOnBadge({ badgeType: type, expertTag: tag, componentName: originEntity }).dispatch();
    dispatch(showCommunityRoleModal({ type: explanation, badgeOriginalType: type }));
  };

  const touch = { activeOpacity: 1, disabled: !explanation, onPress: explain };
  const inColor = role && { backgroundColor: role.color, ...dropShadow(role.color) };
  const icon = role && <AwesomeIcon name={role.icon} weight="solid" size={iconSize} color={iconColor} />;
  if (inline) {
    return (
      <Touchable {...touch} style={[direction, styles.inline, style]}>
        <View style={[styles.disc, inColor, role && { borderColor: role.color }, iconStyle]}>{icon}</View>
        <Text
          size={size}
          lineHeight={15}
          color={role?.color ?? vardumColors.white}
          numberOfLines={1}
          style={[styles.texts, textStyle]}>
          {text}
        </Text>
      </Touchable>
    );
  }

  const isOnRight = align === 'right';
  const secondLine = isOnRight ? undefined : role?.getSecondLine?.(t);
  const lastBreak = breakText && !secondLine ? text.lastIndexOf(' ') : -1;
  const lines = lastBreak < 0 ? [text] : [text.slice(0, lastBreak), text.slice(lastBreak + 1)];
  return (
    <Touchable
      {...touch}
      style={[direction, styles.bar, isOnRight ? styles.roundedLeft : styles.roundedRight, inColor, style]}>
      <View style={[styles.icon, iconStyle]}>{icon}</View>
      <View style={styles.texts}>
        {lines.map(line => (
          <Text
            key={line}
            size={size}
            lineHeight={18}
            color={vardumColors.white}
            numberOfLines={secondLine ? 1 : 2}
            style={textStyle}>
            {line}
          </Text>
        ))}
        {secondLine !== undefined && (
          <Text size={secondarySize} lineHeight={12} color={vardumColors.white} numberOfLines={1} style={textStyle}>
            {secondLine}
          </Text>
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: {
    gap: 7,
    alignSelf: 'flex-start',
    maxWidth: '100%',
    minHeight: 30,
    paddingLeft: 13,
    paddingRight: 15,
  },
  roundedRight: { borderTopRightRadius: 15, borderBottomRightRadius: 15 },
  roundedLeft: { borderTopLeftRadius: 15, borderBottomLeftRadius: 15 },
  icon: { bottom: 1 },
  texts: { flexShrink: 1 },
  inline: { gap: 5, maxWidth: '100%' },
  disc: {
    top: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: 15,
    height: 15,
    borderWidth: 1,
    borderRadius: 10,
  },
});
