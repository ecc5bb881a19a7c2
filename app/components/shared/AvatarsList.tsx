import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Avatar } from '@/components/kit/pictures/Avatar';
import { vardumColors } from '@/core/tokens';

export type AvatarRecord = {
  id: string;
  type?: string;
  name?: string;
  themeColor?: string;
  media?: { thumbnail?: string } | null;
};

type Props = {
  list?: readonly AvatarRecord[] | null;
  maxAvatars?: number;
  size?: keyof typeof sizes;
  /** How much of its side each avatar stands beside the one before. */
  overlapSize?: number;
  style?: StyleProp<ViewStyle>;
};

const sizes = {
  extraTiny: { side: 18, ring: 1 },
  small1: { side: 30, ring: 2 },
  medium1: { side: 30, ring: 2 },
};

/** The first few of some members, each partly under the one before. */
export function AvatarsList({ list, maxAvatars = 4, size = 'small1', overlapSize = 0.6, style }: Props) {
  if (!list?.length) return null;
  const { side, ring } = sizes[size];
  const shown = list.slice(0, maxAvatars);
  const width = (shown.length - 1) * (side * overlapSize + 2) + side + 2;
  return (
    <View style={[{ width, height: side }, style]}>
      {shown.map(({ id, type, name, themeColor, media }, index) => (
        <View
          key={id}
          style={[
            styles.ring,
            { borderWidth: ring, left: index * (side * overlapSize + ring), zIndex: maxAvatars - index },
          ]}>
          <Avatar
            entityId={id}
            entityType={type}
            name={name}
            themeColor={themeColor}
            thumbnail={media?.thumbnail}
            size={size}
            linkable={false}
            imageStyle={{ width: side, height: side }}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    borderRadius: 50,
    borderColor: vardumColors.white,
    backgroundColor: vardumColors.white,
  },
});
