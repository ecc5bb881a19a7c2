import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { VardumIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { StarBadge } from '@/components/kit/pictures/StarBadge';
import { PlaceholderRectangle } from '@/components/kit/states/PlaceholderRectangle';
import { Text, type TextProps } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { isRTL } from '@/core/text/direction';
import { getFirstName, getInitials, getLastName } from '@/core/text/names';
import { commonStyles, vardumColors } from '@/core/tokens';

type Pressed = { entityId?: string; data: { name?: string; themeColor?: string; thumbnail?: string } };

type Props = {
  id?: string;
  /** The name. */
  text?: string;
  imageSrc?: ImageSourcePropType | string | null;
  /** Six hexadecimal digits. */
  themeColor?: string;
  /** Without a picture a member shows initials, and anything else a group's glyph. */
  isUserEntity?: boolean;
  /** Flat, the picture beside the name. */
  isSecondary?: boolean;
  showItemBadge?: boolean;
  index?: number;
  firstItemStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  textProps?: Omit<TextProps, 'children'>;
  /** In place of picture and name. */
  children?: ReactNode;
  onPress?: (entity: Pressed) => void;
};

const addressOf = (source: Props['imageSrc']) =>
  source && typeof source === 'object' && 'uri' in source ? source.uri : undefined;

/** A group, page or friend in a row of such. */
export function UserRelatedEntityCard({
  id,
  text = '',
  imageSrc,
  themeColor,
  isUserEntity = false,
  isSecondary = false,
  showItemBadge = false,
  index,
  firstItemStyle,
  style,
  textProps,
  children,
  onPress,
}: Props) {
  const look = isSecondary ? flat : tall;
  return (
    <Touchable
      activeOpacity={1}
      aria-label={text}
      onPress={() => onPress?.({ entityId: id, data: { name: text, themeColor, thumbnail: addressOf(imageSrc) } })}
      style={[look.card, isSecondary && turnedRow(isRTL(text)), style, index === 0 && firstItemStyle]}>
      {children ?? (
        <>
          <View style={[look.picture, isUserEntity && !imageSrc && { backgroundColor: `#${themeColor}` }]}>
            {imageSrc ? (
              <Image source={typeof imageSrc === 'string' ? { uri: imageSrc } : imageSrc} style={styles.filling} />
            ) : isUserEntity ? (
              <Text bold numberOfLines={1} {...look.initials} color={vardumColors.white}>
                {getInitials(text)}
              </Text>
            ) : (
              <VardumIcon name="groups-fill" size={look.glyph} color={vardumColors.white} />
            )}
          </View>
          <View style={look.names}>
            {[getFirstName(text), getLastName(text)].map((line, place) => (
              <Text key={place} size={14} lineHeight={17} numberOfLines={1} color={vardumColors.b30} {...textProps}>
                {line}
              </Text>
            ))}
          </View>
          {showItemBadge && <StarBadge style={look.badge} />}
        </>
      )}
    </Touchable>
  );
}

type PlaceholderProps = { marginRight?: number; index?: number; isSecondary?: boolean; style?: StyleProp<ViewStyle> };

/** Stands for a card while it loads. */
UserRelatedEntityCard.renderPlaceholder = ({
  marginRight,
  index,
  isSecondary = false,
  style,
}: PlaceholderProps = {}) => {
  const look = isSecondary ? flat : tall;
  const bar = { marginRight: 0, ...(isSecondary && { height: 8, borderRadius: 10, marginBottom: 6 }) };
  const [first, second] = isSecondary ? [60, 45] : [70, 50];
  return (
    <View key={index} style={[look.card, style, marginRight !== undefined && { marginRight }]}>
      <View style={look.picture} />
      <View style={look.names}>
        <PlaceholderRectangle {...bar} width={first} />
        <PlaceholderRectangle {...bar} width={second} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({ filling: { width: '100%', height: '100%' } });

const tall = {
  initials: { size: 40, lineHeight: 48 },
  glyph: 32,
  ...StyleSheet.create({
    card: {
      ...commonStyles.shadow,
      width: 100,
      height: 135,
      marginTop: 15,
      marginBottom: 25,
      marginRight: 10,
      borderRadius: 10,
    },
    picture: {
      alignItems: 'center',
      justifyContent: 'center',
      height: 85,
      marginBottom: 8,
      overflow: 'hidden',
      borderTopLeftRadius: 10,
      borderTopRightRadius: 10,
      borderBottomWidth: 1,
      borderBottomColor: vardumColors.b90,
      backgroundColor: vardumColors.b90,
    },
    names: { paddingHorizontal: 10 },
    badge: { top: 8, left: 8 },
  }),
};

const flat = {
  initials: { size: 16, lineHeight: 20 },
  glyph: 18,
  ...StyleSheet.create({
    card: {
      ...commonStyles.newSmallShadow,
      flexDirection: 'row',
      alignItems: 'center',
      width: 160,
      height: 55,
      gap: 10,
      marginRight: 10,
      paddingHorizontal: 10,
      borderRadius: 10,
      backgroundColor: vardumColors.white,
    },
    picture: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 35,
      height: 35,
      overflow: 'hidden',
      borderRadius: 8,
      backgroundColor: vardumColors.paleGreyFive,
    },
    names: { flex: 1, justifyContent: 'center' },
    badge: { top: -8, right: -8 },
  }),
};
