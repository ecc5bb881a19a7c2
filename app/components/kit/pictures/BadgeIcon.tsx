import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { vardumColors } from '@/core/tokens';

import { Touchable } from '../buttons/Touchable';
import { VardumIcon } from '../icons';
import { useGlyphName } from '../icons/useGlyphName';

type Props = {
  icon: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  'aria-label'?: string;
};

/** A tiny round button over the corner of a picture. */
export function BadgeIcon({ icon, style, ...touchableProps }: Props) {
  const glyphName = useGlyphName(icon);
  return (
    <Touchable aria-label={glyphName} hitSlop={12} {...touchableProps} style={[styles.rim, style]}>
      <View style={styles.disc}>
        <VardumIcon name={icon} size={11} color={vardumColors.white} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  rim: {
    position: 'absolute',
    left: 3,
    bottom: 47,
    alignItems: 'center',
    justifyContent: 'center',
    width: 21,
    height: 21,
    borderRadius: 15,
    backgroundColor: vardumColors.white70,
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 19,
    height: 19,
    borderRadius: 10,
    backgroundColor: vardumColors.black,
  },
});
