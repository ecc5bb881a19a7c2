import { Pressable, StyleSheet, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';

import type { Coordinates } from '@/core/records/common';
import { navigationService } from '@/shell/navigation/navigationService';

import { Picture } from './Picture';

type Props = {
  mapUrl: string;
  location?: { coordinates?: Coordinates };
  title?: string;
  linkable?: boolean;
  imageStyle?: StyleProp<ImageStyle>;
  style?: StyleProp<ViewStyle>;
};

/** A picture of a map; a tap opens the map itself. */
export function MapImage({ mapUrl, location, title, linkable = true, imageStyle, style }: Props) {
  return (
    <Pressable style={style} disabled={!linkable} onPress={() => navigationService.navigateToMap({ location, title })}>
      <Picture source={{ uri: mapUrl }} style={[styles.map, imageStyle]} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  map: { width: '100%', height: 95 },
});
