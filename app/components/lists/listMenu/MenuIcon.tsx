import { isValidElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { vardumColors } from '@/core/tokens';
import { iconMaskTypes } from '@/core/vocabulary/interface';

import type { IconLook, MenuRecord, MenuRow } from './menuRecord';

type Icon = NonNullable<MenuRow['icon']>;

const lookOf = (icon: Icon): IconLook => (typeof icon === 'string' ? { name: icon } : isValidElement(icon) ? {} : icon);

export function Glyph({ icon }: { icon: Icon }) {
  if (isValidElement(icon)) return icon;
  const { name, size = 20, weight, color = vardumColors.b30, iconMask, style } = lookOf(icon);
  if (!name) return null;
  const isDouble = iconMask === iconMaskTypes.DOUBLE;
  return (
    <View>
      <AwesomeIcon name={name} size={size} weight={isDouble ? 'solid' : weight} color={color} style={style} />
      {isDouble && <AwesomeIcon name={name} size={size} color={vardumColors.b30} style={[style, styles.over]} />}
    </View>
  );
}

type Props = { icon: Icon; record?: MenuRecord; withBorder: boolean };

/** What stands before the text of a menu's row: a glyph in its place, or the picture of the entity. */
export function MenuIcon({ icon, record, withBorder }: Props) {
  const { name, url, iconMask, iconWrapperStyle } = lookOf(icon);
  if (iconMask === iconMaskTypes.AVATAR && url != null) {
    const { name: entityName, themeColor, type } = record ?? {};
    return (
      <Avatar
        size="medium1"
        linkable={false}
        thumbnail={url}
        name={entityName}
        themeColor={themeColor}
        entityType={type}
      />
    );
  }
  if (!name && !isValidElement(icon)) return null;
  return (
    <View style={[styles.place, withBorder && styles.framed, iconWrapperStyle]}>
      <Glyph icon={icon} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center', width: 40, height: 40, borderRadius: 20 },
  framed: { borderWidth: 1, borderRadius: 10, borderColor: vardumColors.b90 },
  over: { position: 'absolute' },
});
