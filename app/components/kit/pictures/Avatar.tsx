import { useState } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { findImage } from '@/core/images';
import { getInitials } from '@/core/text/names';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { entityIconAndColorByEntityType } from '@/core/vocabulary/looks';
import { navigationService } from '@/shell/navigation/navigationService';

import { AvatarBadge, type AvatarBadgeProps } from './AvatarBadge';
import { getAvatarLook, type AvatarSize } from './avatarSizes';
import { Touchable, type TouchableProps } from '../buttons/Touchable';
import { Icon } from '../icons';
import { Picture } from './Picture';
import { Text } from '../texts/Text';

type EntityLook = {
  /** The address of the entity's picture. */
  thumbnail?: string | null;
  /** Of these, three at most share the place of the one. */
  thumbnails?: readonly string[] | null;
  size?: AvatarSize;
  name?: string | null;
  /** Six hexadecimal digits. */
  themeColor?: string | null;
  entityType?: string;
  imageStyle?: StyleProp<ImageStyle>;
  /** The path of a picture that ships with the app, shown where there is no other. */
  placeholder?: string;
  withInitials?: boolean;
  initialsTextStyles?: StyleProp<TextStyle>;
};

type Props = EntityLook &
  AvatarBadgeProps &
  Pick<TouchableProps, 'hitSlop' | 'testID'> & {
    entityId?: string;
    /** Without it the avatar takes no touches. */
    linkable?: boolean;
    /** In place of opening the entity. */
    onPress?: () => void;
    onLongPress?: () => void;
    showBadge?: boolean;
    style?: StyleProp<ViewStyle>;
  };

/** The picture of a member, page, group or other entity. A tap opens it. */
export function Avatar(props: Props) {
  const { thumbnail, size = 'medium', name, themeColor, entityType = entityTypes.USER, showBadge = false } = props;
  const { entityId, linkable = true, onPress, onLongPress, hitSlop, style, testID } = props;
  const picture = <AvatarPicture {...props} />;
  const { side } = getAvatarLook(size);
  const content = showBadge ? (
    <View style={{ width: side, height: side }}>
      <AvatarBadge {...props} size={size} />
      {picture}
    </View>
  ) : (
    picture
  );
  if (!linkable) {
    return (
      <View style={style} testID={testID}>
        {content}
      </View>
    );
  }
  const openEntity = () =>
    navigationService.navigateToEntity({ entityType, params: { entityId, data: { name, themeColor, thumbnail } } });
  return (
    <Touchable
      activeOpacity={1}
      aria-label={name || undefined}
      {...(hitSlop !== undefined && { hitSlop })}
      testID={testID}
      onPress={onPress ?? openEntity}
      onLongPress={onLongPress}
      style={style}>
      {content}
    </Touchable>
  );
}

function AvatarPicture({
  thumbnail,
  thumbnails,
  size = 'medium',
  name,
  themeColor,
  entityType = entityTypes.USER,
  imageStyle,
  placeholder,
  withInitials = true,
  initialsTextStyles,
}: EntityLook) {
  const { side, radius, border, initials, glyph } = getAvatarLook(size);
  const frame = { width: side, height: side, borderRadius: radius };
  const pictureStyle = [frame, border !== undefined && { borderWidth: 1, borderColor: border }, imageStyle];

  const [refused, setRefused] = useState<string>();
  const [first, second, third] = thumbnails ?? [];
  const single = thumbnail || (second ? undefined : first);
  if (single && single !== refused) {
    return <Picture source={{ uri: single }} style={pictureStyle} onError={() => setRefused(single)} />;
  }
  if (first && second) return <Mosaic pictures={[first, second, third]} frame={frame} />;

  if (entityType === entityTypes.USER && name) {
    const backgroundColor = themeColor ? `#${themeColor}` : vardumColors.disabledGrey;
    return (
      <View style={[frame, styles.centred, { backgroundColor }, imageStyle]}>
        {withInitials && (
          <Text
            importantForAccessibility="no" // the name stands beside
            color={vardumColors.white}
            numberOfLines={1}
            style={[initials, initialsTextStyles]}>
            {getInitials(name)}
          </Text>
        )}
      </View>
    );
  }
  if (placeholder) return <Picture source={findImage(placeholder)} style={pictureStyle} />;
  return (
    <View style={[frame, styles.centred, styles.placeholder, imageStyle]}>
      <EntityGlyph entityType={entityType} size={glyph} side={side} />
    </View>
  );
}

/** What stands for an entity whose kind has no icon of its own. */
const anyEntity = { entityIcon: 'image', isAwesomeIcon: true };

function EntityGlyph({ entityType, size, side }: { entityType: string; size: number; side: number }) {
  const { entityIcon, isAwesomeIcon } = entityIconAndColorByEntityType[entityType] ?? anyEntity;
  return (
    <Icon
      name={entityIcon}
      isAwesomeIcon={isAwesomeIcon}
      weight="solid"
      size={Math.min(isAwesomeIcon ? 30 : size, side)}
      color={vardumColors.b90}
    />
  );
}

type MosaicProps = { pictures: [string, string, string?]; frame: ViewStyle };

/** Two pictures side by side, or two above each other beside a third. */
function Mosaic({ pictures: [first, second, third], frame }: MosaicProps) {
  return (
    <View style={[frame, styles.mosaic]}>
      <View style={styles.half}>
        <Picture source={{ uri: first }} style={[styles.tile, third !== undefined && styles.tileAbove]} />
        {third !== undefined && <Picture source={{ uri: second }} style={styles.tile} />}
      </View>
      <View style={[styles.half, styles.rightHalf]}>
        <Picture source={{ uri: third ?? second }} style={styles.tile} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  placeholder: { backgroundColor: vardumColors.paleGreyTwo },
  mosaic: { flexDirection: 'row', overflow: 'hidden' },
  half: { width: '50%', height: '100%' },
  rightHalf: { borderLeftWidth: 1, borderLeftColor: vardumColors.white },
  tile: { flex: 1, width: '100%', height: undefined },
  tileAbove: { borderBottomWidth: 1, borderBottomColor: vardumColors.white },
});
