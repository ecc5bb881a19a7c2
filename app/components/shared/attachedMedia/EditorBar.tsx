import { StyleSheet, View, type ViewProps } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { commonStyles, uiConstants, vardumColors, type ColorName } from '@/core/tokens';

/** Under what is written: the buttons of what may go with it. */
export const EditorBar = (props: ViewProps) => <View {...props} style={styles.row} />;

type ButtonProps = { name: string; color?: ColorName; onPress: () => void };

export const EditorBarButton = ({ name, color = 'b30', onPress }: ButtonProps) => (
  <IconButton
    isAwesomeIcon
    name={name}
    weight="solid"
    iconSize={22}
    iconColor={color}
    onPress={onPress}
    style={styles.button}
    testID={`postEditor-${name}`}
  />
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 70 + uiConstants.FOOTER_MARGIN_BOTTOM,
    paddingHorizontal: 15,
    paddingBottom: uiConstants.FOOTER_MARGIN_BOTTOM,
    backgroundColor: vardumColors.white,
  },
  button: {
    ...commonStyles.smallShadow,
    width: 50,
    height: 50,
    borderWidth: 1,
    borderColor: vardumColors.b90,
    borderRadius: 15,
    backgroundColor: vardumColors.white,
  },
});
