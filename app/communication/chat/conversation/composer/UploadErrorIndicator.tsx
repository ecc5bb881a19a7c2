import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

const STAY = 10_000;

/** Tells that a photo couldn't be sent, for ten seconds or until it is pressed. */
export function UploadErrorIndicator({ onClose }: { onClose?: () => void }) {
  const { t } = useTexts();
  const close = useEffectEvent(() => onClose?.());
  useEffect(() => {
    const timer = setTimeout(() => close(), STAY);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Touchable onPress={onClose} style={styles.pill} testID="uploadErrorIndicator">
      <Text size={12} numberOfLines={1} color={vardumColors.white} style={styles.text}>
        {t('chat.upload_image_error')}
      </Text>
      <AwesomeIcon name="times" size={14} color={vardumColors.white} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 30,
    paddingHorizontal: 12,
    borderRadius: 28,
    backgroundColor: vardumColors.red,
  },
  text: { flexShrink: 1 },
});
