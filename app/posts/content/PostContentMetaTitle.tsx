import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { rightToLeft, Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { uiColorDefinitions, uiDefinitions, type UiDefinition } from '@/core/vocabulary/looks';

type Props = {
  title: string;
  /** Stands before the title, in the colour of the type. */
  prefixTitle?: string;
  /** A type of post or of entity. */
  contentType?: string;
  /** In place of the type's icon. */
  iconName?: string;
  bold?: boolean;
  withMarginTop?: boolean;
  afterTextComponent?: ReactNode;
  /** Begins on the right; decided by the title, unless it is given. */
  isRtl?: boolean;
};

/** These are told by their colour, the others by an icon. */
const colouredTypes: (string | undefined)[] = [
  postTypes.JOB,
  postTypes.GIVE_TAKE,
  postTypes.REAL_ESTATE,
  entityTypes.EVENT,
];

/** The line that names a kind of post or entity. */
export function PostContentMetaTitle({
  title,
  prefixTitle,
  contentType = '',
  iconName,
  bold = false,
  withMarginTop = false,
  afterTextComponent,
  isRtl = isRTL(title),
}: Props) {
  const isColoured = colouredTypes.includes(contentType);
  const color = isColoured ? uiColorDefinitions[contentType] : vardumColors.azure;
  const icon: UiDefinition | undefined = iconName ? { name: iconName } : uiDefinitions[contentType];
  return (
    <View
      style={[
        turnedRow(isRtl),
        styles.row,
        Boolean(afterTextComponent) && styles.wrapping,
        withMarginTop && styles.withMarginTop,
      ]}>
      {icon && !isColoured && (
        <Icon name={icon.name} isAwesomeIcon={!icon.isVardumIcon} weight="solid" size={15} color={color} />
      )}
      <Text
        bold={bold}
        size={16}
        lineHeight={20}
        numberOfLines={1}
        color={prefixTitle ? vardumColors.b70 : color}
        style={[styles.text, isRTL(title) && rightToLeft]}>
        {Boolean(prefixTitle) && (
          <Text bold size={16} lineHeight={20} color={color}>
            {prefixTitle}
          </Text>
        )}
        {prefixTitle ? ` · ${title}` : title}
      </Text>
      {afterTextComponent}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 7, marginBottom: 5 },
  // On a narrow screen what follows the title goes below, and leaves the title whole.
  wrapping: { flexWrap: 'wrap', rowGap: 0 },
  withMarginTop: { marginTop: 10 },
  text: { flexShrink: 1 },
});
