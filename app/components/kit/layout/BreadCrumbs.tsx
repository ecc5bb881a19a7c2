import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { addSpaceOnCapitalsAndCapitalize } from '@/core/text/casing';
import { isHebrewOrArabic, isRTL } from '@/core/text/direction';
import { uiColorDefinitions, uiDefinitions, type UiDefinition } from '@/core/vocabulary/looks';
import { useTexts } from '@/i18n/useTexts';

import { Touchable } from '../buttons/Touchable';
import { AwesomeIcon, Icon } from '../icons';
import { turnedRow } from './TurningRow';
import { Text, type TextProps } from '../texts/Text';

type Props = {
  /** Goes before `postType`. */
  entityType?: string;
  postType?: string;
  mainTag?: string;
  /** Keys of the shared tags. */
  tags?: readonly string[];
  /** A tap on the main tag. */
  mainAction?: () => void;
  /** A tap on a tag; on the main one where it has no action of its own. */
  action?: (tag?: string) => void;
  isArrowShown?: boolean;
  mediumText?: boolean;
  /** Of the main tag. */
  style?: StyleProp<TextStyle>;
};

/** Says where something belongs: its type, then its tags. */
export function BreadCrumbs({
  entityType,
  postType,
  mainTag,
  tags = [],
  mainAction,
  action,
  isArrowShown = true,
  mediumText = true,
  style,
}: Props) {
  const { t } = useTexts();
  const type = entityType || postType || '';
  const color = uiColorDefinitions[type];
  const definition: UiDefinition | undefined = uiDefinitions[type];
  const pressMain = mainAction ?? (action && (() => action()));
  const isRightToLeft = isRTL(mainTag);
  const arrow = { color, isRightToLeft };
  const mainSize = isHebrewOrArabic(mainTag) ? { size: 14, lineHeight: 17 } : { size: 13, lineHeight: 15 };
  return (
    <View style={[turnedRow(isRightToLeft), styles.row]}>
      <View style={[turnedRow(isRightToLeft), styles.type]}>
        {definition && <TypeIcon definition={definition} color={color} />}
        <Crumb {...mainSize} medium={mediumText} color={color} style={style} onPress={pressMain}>
          {mainTag}
        </Crumb>
      </View>
      {isArrowShown && <Arrow size={10} {...arrow} />}
      {tags.map((tag, index) => (
        // Where room is short, the last ones give way first.
        <View key={tag} style={[turnedRow(isRightToLeft), styles.step, { flexShrink: 100 ** (index + 1) }]}>
          {index > 0 && <Arrow size={11} {...arrow} />}
          <Crumb size={13} lineHeight={15} medium={mediumText} color={color} onPress={action && (() => action(tag))}>
            {t(`shared.tags.${tag}`, { defaultValue: addSpaceOnCapitalsAndCapitalize(tag) })}
          </Crumb>
        </View>
      ))}
    </View>
  );
}

function TypeIcon({ definition, color }: { definition: UiDefinition; color?: string }) {
  const { name, isVardumIcon, breadcrumbIconSize = 12, breadcrumbLineHeight = 14 } = definition;
  return (
    <Icon
      name={name}
      isAwesomeIcon={!isVardumIcon}
      weight="solid"
      size={breadcrumbIconSize}
      color={color}
      style={{ lineHeight: breadcrumbLineHeight }}
    />
  );
}

type ArrowProps = { size: number; color?: string; isRightToLeft: boolean };

const Arrow = ({ isRightToLeft, ...look }: ArrowProps) => (
  <AwesomeIcon name={isRightToLeft ? 'chevron-left' : 'chevron-right'} weight="solid" {...look} style={styles.arrow} />
);

type CrumbProps = Omit<TextProps, 'onPress'> & { onPress?: () => void };

function Crumb({ onPress, style, ...textProps }: CrumbProps) {
  const text = <Text numberOfLines={1} {...textProps} style={[styles.text, style]} />;
  if (!onPress) return text;
  return (
    <Touchable hitSlop={{ top: 5, bottom: 5, left: 2, right: 2 }} onPress={onPress} style={styles.touch}>
      {text}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { maxWidth: '100%' },
  type: { flexShrink: 1, gap: 5 },
  arrow: { marginHorizontal: 3, lineHeight: 15 },
  step: { overflow: 'hidden' },
  touch: { flexShrink: 1 },
  text: { flexShrink: 1, textAlign: 'left' },
});
