import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { useGlyphName } from '@/components/kit/icons/useGlyphName';
import { uiConstants, vardumColors } from '@/core/tokens';
import { navigationService } from '@/shell/navigation/navigationService';

type Props = { onPress?: () => void; style?: StyleProp<ViewStyle> };

/** The chevron in the corner, over whatever the screen shows there. */
export function GoBackButton({ onPress = () => navigationService.goBack(), style }: Props) {
  const name = useGlyphName(GLYPH);
  return (
    <Touchable
      activeOpacity={1}
      hitSlop={0}
      aria-label={name}
      onPress={() => onPress()}
      style={[styles.touch, style]}
      testID="goBackButton">
      <AwesomeIcon name={GLYPH} weight="solid" size={21} color={vardumColors.green} style={styles.icon} />
    </Touchable>
  );
}

const GLYPH = 'chevron-left';
const LEFT = 15;
const TOP = uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT + 15;
/** How much farther than the glyph the button can be hit; on its left, up to the edge of the screen. */
const REACH = 5;

const styles = StyleSheet.create({
  touch: {
    position: 'absolute',
    left: 0,
    top: TOP - REACH,
    zIndex: 1,
    paddingLeft: LEFT,
    paddingRight: REACH,
    paddingVertical: REACH,
  },
  icon: { width: 20 },
});
