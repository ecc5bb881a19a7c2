import type { ComponentProps } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { Image } from '@/components/media/Image';
import images from '@/core/images';
import { transparentize } from '@/core/text/colors';
import { vardumColors, vardumFonts, vardumFontWeights } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

type Props = ComponentProps<typeof NewTextButton> & {
  /** "Next" without one; an empty label leaves the place to the children. */
  label?: string;
  /** Pale, yet pressable: the press tells the member what is missing. */
  isDisabled?: boolean;
  /** What scrolls below the button fades away above it. */
  withTopGradient?: boolean;
  /** At the bottom edge of its container. */
  isAbsolute?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
};

/** The wide button that leads on to the next step. */
export function SubmitButton({
  label,
  isDisabled = false,
  disabled = false,
  withTopGradient = false,
  isAbsolute = false,
  wrapperStyle,
  children,
  style,
  textStyle,
  ...buttonProps
}: Props) {
  const { t } = useTexts();
  const text = label ?? t('common.buttons.next');
  const color = isDisabled || disabled ? transparentize(vardumColors.green, 30) : vardumColors.green;
  return (
    <View style={[isAbsolute && styles.pinned, wrapperStyle]}>
      {withTopGradient && (
        <Image source={images.common.gradientPaleGreyTwo} resizeMode="stretch" style={styles.gradient} />
      )}
      <NewTextButton
        size={NewTextButton.sizes.BIG50}
        activeOpacity={0.5}
        aria-label={text || undefined}
        aria-busy={buttonProps.busy}
        {...buttonProps}
        disabled={disabled}
        style={[styles.button, { backgroundColor: color }, style]}
        textStyle={[styles.label, textStyle]}>
        {text || children}
      </NewTextButton>
    </View>
  );
}

const GRADIENT_HEIGHT = 50;

const styles = StyleSheet.create({
  pinned: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  gradient: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: -GRADIENT_HEIGHT,
    width: '100%',
    height: GRADIENT_HEIGHT,
    pointerEvents: 'none',
  },
  button: { borderWidth: 0, borderRadius: 10, paddingHorizontal: 15 },
  label: {
    fontSize: 16,
    lineHeight: 19,
    fontFamily: vardumFonts.bold,
    fontWeight: vardumFontWeights.bold,
    color: vardumColors.white,
  },
});
