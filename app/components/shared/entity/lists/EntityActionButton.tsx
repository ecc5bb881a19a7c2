import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { vardumColors } from '@/core/tokens';

type Props = Omit<ComponentProps<typeof NewTextButton>, 'children'> & { text: string; color?: string };

/** The large button that adds one more to what is listed. */
export const EntityActionButton = ({ text, color, iconName = 'plus-circle', style, ...button }: Props) => (
  <NewTextButton
    withShadow
    size={NewTextButton.sizes.BIG50}
    width="auto"
    iconName={iconName}
    iconWeight="solid"
    iconSize={18}
    iconStyle={styles.white}
    customColor={color}
    {...button}
    style={[styles.button, style]}
    textStyle={styles.text}>
    {text}
  </NewTextButton>
);

const styles = StyleSheet.create({
  button: { marginHorizontal: 10, borderRadius: 10 },
  white: { color: vardumColors.white },
  text: { fontSize: 16, color: vardumColors.white },
});
