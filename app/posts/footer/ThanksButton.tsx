import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useAnimation } from '@/components/kit/hooks/useAnimation';
import { useUser } from '@/components/kit/hooks/useUser';
import { AwesomeIcon } from '@/components/kit/icons';
import { animationAssets } from '@/core/animationAssets';
import { isIOS } from '@/core/device';
import { soundAssets } from '@/core/soundAssets';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { Animation } from '@/platform/animation/animation';
import type { AnimationHandle } from '@/platform/animation/types';
import { sound } from '@/platform/sound/sound';

import { FooterButton, ICON_SIZE } from './FooterButton';

type Props = { isActive: boolean; onPress: () => void };

const fill = (heart: AnimationHandle | null) => heart?.play(4, 30);

/** Thanks, or takes the thanks back. A feed has many: the animation loads with the first press, before that the heart is a glyph. */
export function ThanksButton({ isActive, onPress }: Props) {
  const { t } = useTexts();
  const hasSounds = useUser()?.settings?.enableSound;
  const [hasJustThanked, setHasJustThanked] = useState(false);
  const [passive, active] = [vardumColors.b30, vardumColors.heart];
  const value = isActive ? 1 : 0;
  const glow = useAnimation({ initialValue: value, value, duration: 200 * value, useNativeDriver: false });

  const press = () => {
    setHasJustThanked(!isActive);
    if (!isActive && hasSounds && !isIOS) sound.play(soundAssets.actions.thanks);
    onPress();
  };

  return (
    <FooterButton
      text={t('posts.actions.thanks')}
      labelColor={glow.interpolate({ inputRange: [0, 1], outputRange: [passive, active] })}
      icon={
        isActive && hasJustThanked ? (
          <Animation ref={fill} source={animationAssets.actions.thanks} speed={2} style={styles.heart} />
        ) : (
          <AwesomeIcon
            name="heart"
            weight={isActive ? 'solid' : 'light'}
            size={ICON_SIZE}
            color={isActive ? active : passive}
            style={styles.icon}
          />
        )
      }
      aria-pressed={isActive}
      onPress={press}
      testID="thanksButton"
    />
  );
}

const styles = StyleSheet.create({
  heart: { width: ICON_SIZE, height: ICON_SIZE },
  icon: { lineHeight: ICON_SIZE },
});
