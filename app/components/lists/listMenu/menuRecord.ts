import type { ReactElement } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { AwesomeIconWeight } from '@/components/kit/icons/AwesomeIcon';
import { iconMaskTypes, type IconMaskType } from '@/core/vocabulary/interface';

export type TextLook = {
  caption?: string;
  size?: number;
  lineHeight?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
};

export type IconLook = {
  /** A general icon. */
  name?: string;
  /** Of an avatar's picture. */
  url?: string | null;
  size?: number;
  weight?: AwesomeIconWeight;
  color?: string;
  style?: StyleProp<TextStyle>;
  iconWrapperStyle?: StyleProp<ViewStyle>;
  iconMask?: IconMaskType;
};

export type MenuId = string | number;

/** What a row shows. Texts and icons come by themselves, with their look, or as drawn by the menu's owner. */
export type MenuRow = {
  id?: MenuId;
  text?: string | TextLook | ReactElement;
  icon?: string | IconLook | ReactElement;
  /** Hidden while the row is selected. */
  rightSideIcon?: string | IconLook | ReactElement;
  /** Stands after the text, in brackets. */
  itemsCount?: number;
  /** Around the icon. */
  withBorder?: boolean;
};

/** What a menu can list: an entity, or a choice that its owner has put together. */
export type MenuRecord = Pick<MenuRow, 'id' | 'text' | 'icon'> & {
  name?: string | null;
  media?: { thumbnail?: string | null } | null;
  themeColor?: string | null;
  /** A kind of entity. */
  type?: string;
  extraProps?: MenuRow;
};

/** An entity, which has a name, shows its picture or what stands for it; a mere choice shows its text alone. */
export const defaultConverter = ({ id, name, media, text, icon, extraProps }: MenuRecord): MenuRow => ({
  id,
  text: text ?? name ?? '',
  icon: icon ?? (name ? { url: media?.thumbnail ?? '', iconMask: iconMaskTypes.AVATAR } : undefined),
  ...extraProps,
});
