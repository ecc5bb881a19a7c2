import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { Triangle } from '@/components/kit/layout/Triangle';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { sharing } from '@/platform/sharing/sharing';
import { analytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

import { TitleBetweenLines } from '../TitleBetweenLines';

type Props = {
  /** Shown and told; what is copied says more. */
  downloadLink: string;
  enrichUrl: (link: string) => string;
  analyticsData?: { userId?: string; origin?: string };
  /** On white. */
  isDarkButton?: boolean;
};

/** The member's download link, which a press copies. */
export function CopyDownloadLink({ downloadLink, enrichUrl, analyticsData, isDarkButton = false }: Props) {
  const { t } = useTexts();
  const [isCopied, setIsCopied] = useState(false);

  const copy = async () => {
    analytics.actionEvents
      .invitedFriend({ ...analyticsData, inviteMethod: 'copy link', sentUrl: downloadLink })
      .dispatch();
    try {
      await sharing.copy(enrichUrl(downloadLink));
      setIsCopied(true);
    } catch (err) {
      Logger.error({ message: 'Failed to copy the download link', err });
    }
  };
  const backgroundColor = isCopied ? vardumColors.green : isDarkButton ? vardumColors.paleGreyTwo : vardumColors.white;
  const text = { center: true, size: 15, lineHeight: 20, numberOfLines: 1 };
  return (
    <View style={styles.block}>
      <TitleBetweenLines>{t('people.invite_friends.share_download_link')}</TitleBetweenLines>
      <View>
        <Triangle
          width={16}
          height={8}
          color={isCopied ? vardumColors.green : vardumColors.b90}
          style={styles.pointer}
        />
        <Touchable
          activeOpacity={0.7}
          onPress={() => void copy()}
          style={[styles.box, { backgroundColor }, isCopied && styles.copied]}
          testID="copyDownloadLink">
          {isCopied ? (
            <>
              <AwesomeIcon name="check" weight="solid" size={16} color={vardumColors.white} />
              <Text {...text} bold color={vardumColors.white} aria-live="polite">
                {t('people.invite_friends.copied_download_link')}
              </Text>
            </>
          ) : (
            <Text {...text} color={vardumColors.b30}>
              {downloadLink}
            </Text>
          )}
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10, width: '100%' },
  pointer: { alignSelf: 'center' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 50,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: vardumColors.b90,
  },
  copied: { borderColor: vardumColors.green },
});
