import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { Touchable, type TouchableProps } from '@/components/kit/buttons/Touchable';
import { Text } from '@/components/kit/texts/Text';
import { transparentize } from '@/core/text/colors';
import { vardumColors } from '@/core/tokens';

export type GreenButtonProps = Omit<TouchableProps, 'children'> & {
  /** The label. */
  children?: ReactNode;
  busy?: boolean;
  /** Pale, yet pressable: the press tells the member what is missing. */
  isDisabled?: boolean;
};

/** The look of the onboarding's main button. The first picture draws it, so it is made of little. */
export function GreenButton({
  children,
  busy = false,
  isDisabled = false,
  disabled = false,
  style,
  ...touchableProps
}: GreenButtonProps) {
  const isPale = isDisabled || disabled;
  const color = isPale ? transparentize(vardumColors.green, 30) : vardumColors.green;
  return (
    <Touchable
      activeOpacity={0.5}
      aria-busy={busy}
      {...touchableProps}
      disabled={disabled || busy}
      style={[styles.button, { backgroundColor: color }, style]}>
      {busy ? (
        <ActivityIndicator size="small" color={vardumColors.white} />
      ) : (
        <Text
          center
          bold
          size={16}
          lineHeight={19}
          color={isPale ? vardumColors.b30 : vardumColors.white}
          numberOfLines={1}>
          {children}
        </Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: '100%',
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 15,
    borderRadius: 10,
  },
});
