import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { vardumColors } from '@/core/tokens';

type Props = {
  name: string;
  onPress: () => void;
  isAwesomeIcon?: boolean;
  iconSize?: number;
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  'aria-label'?: string;
};

/** For headers that lie over a picture. */
export const HeaderRoundButton = ({ iconSize = 24, activeOpacity = 0.9, style, ...buttonProps }: Props) => (
  <IconButton
    {...buttonProps}
    iconSize={iconSize}
    iconColor="white"
    activeOpacity={activeOpacity}
    hitSlop={{ left: 15, top: 5, right: 5, bottom: 5 }}
    style={[styles.circle, style]}
  />
);

const styles = StyleSheet.create({
  circle: {
    width: 45,
    height: 45,
    borderWidth: 1,
    borderRadius: 45,
    borderColor: vardumColors.white50,
    backgroundColor: vardumColors.realBlack40,
  },
});
