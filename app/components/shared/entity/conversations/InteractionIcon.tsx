import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons';
import { Image } from '@/components/media/Image';
import { findImage } from '@/core/images';
import { commonStyles, vardumColors } from '@/core/tokens';

type Props = {
  /** Of a general icon, or of the picture of a board. */
  iconName: string;
  iconColor?: string;
  iconSize?: number;
  buttonSize?: number;
  isBoardsInteraction?: boolean;
  isAwesomeIcon?: boolean;
  withShadow?: boolean;
  withBorder?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** What somebody proposes to another member, as a round picture. */
export function InteractionIcon({
  iconName,
  iconColor,
  iconSize = 20,
  buttonSize = 25,
  isBoardsInteraction = false,
  isAwesomeIcon = !isBoardsInteraction,
  withShadow = false,
  withBorder = false,
  style,
}: Props) {
  return (
    <View
      style={[
        styles.disc,
        { width: buttonSize, height: buttonSize, borderRadius: buttonSize / 2 },
        withShadow && commonStyles.smallShadow,
        withBorder && styles.border,
        style,
      ]}>
      {isAwesomeIcon ? (
        <>
          <AwesomeIcon name={iconName} weight="solid" size={iconSize} color={iconColor} />
          <AwesomeIcon name={iconName} size={iconSize} color={vardumColors.b30} style={styles.outline} />
        </>
      ) : (
        <Image
          source={findImage(`interactions.indicators.${iconName}`)}
          resizeMode="contain"
          style={{ width: iconSize, height: iconSize }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: vardumColors.white },
  border: { borderWidth: 1, borderColor: vardumColors.b90 },
  outline: { position: 'absolute' },
});
