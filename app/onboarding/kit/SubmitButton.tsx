import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Image } from '@/components/media/Image';
import images from '@/core/images';
import { useTexts } from '@/i18n/useTexts';

import { GreenButton, type GreenButtonProps } from './GreenButton';

type Props = GreenButtonProps & {
  /** "Next" without one; an empty label leaves the place to the children. */
  label?: string;
  /** What scrolls below the button fades away above it. */
  withTopGradient?: boolean;
  /** At the bottom edge of its container. */
  isAbsolute?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
};

/** The wide button that leads on to the next step. */
export function SubmitButton({
  label,
  withTopGradient = false,
  isAbsolute = false,
  wrapperStyle,
  children,
  ...buttonProps
}: Props) {
  const { t } = useTexts();
  const text = label ?? t('common.buttons.next');
  return (
    <View style={[isAbsolute && styles.pinned, wrapperStyle]}>
      {withTopGradient && (
        <Image source={images.common.gradientPaleGreyTwo} resizeMode="stretch" style={styles.gradient} />
      )}
      <GreenButton aria-label={text || undefined} {...buttonProps}>
        {text || children}
      </GreenButton>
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
});
