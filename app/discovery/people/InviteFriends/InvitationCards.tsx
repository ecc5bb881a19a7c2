import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { isIOS } from '@/core/device';
import images from '@/core/images';
import { commonStyles, vardumColors } from '@/core/tokens';
import { downloadLinks } from '@/core/vocabulary/links';
import { i18n } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { dialogs } from '@/platform/dialogs/dialogs';
import { sharing } from '@/platform/sharing/sharing';
import { mailto, sendSMSLink, sendWhatsappLink } from '@/shell/session/linkUtils';
import { analytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

type Props = {
  destinationCountry?: string;
  enrichUrl: (link: string) => string;
  analyticsData: { userId?: string; origin?: string };
};

/** Hands the link alone to whichever app the member picks. */
async function share(link: string) {
  const content = isIOS ? { title: '', message: '', url: link } : { title: '', message: link };
  try {
    await sharing.share(content, { dialogTitle: i18n.t('common.share.dialog_title') });
  } catch (err) {
    Logger.error({ message: 'Failed to share an invitation', err });
  }
}

async function sendWhatsapp(text: string) {
  if (await sendWhatsappLink(text)) return;
  dialogs.alert(i18n.t('people.invite_friends.missing_app.header'), i18n.t('people.invite_friends.missing_app.body'), [
    { text: i18n.t('modals.after_report.button') },
  ]);
}

/** The apps through which members invite. */
export function InvitationCards({ destinationCountry, enrichUrl, analyticsData }: Props) {
  const { t } = useTexts();
  const isRightToLeft = useIsRightToLeft();
  const getInvitationText = (link: string) =>
    t('people.invite_friends.invitation', { destinationCountry, downloadLink: enrichUrl(link) });
  const invite = (inviteMethod: string, send: () => Promise<unknown>) => () => {
    analytics.actionEvents.invitedFriend({ ...analyticsData, inviteMethod }).dispatch();
    void send();
  };
  const { whatsapp, sms, email, messenger } = downloadLinks;
  return (
    <View style={[turnedRow(isRightToLeft), styles.cards]}>
      <Card method="whatsapp" onPress={invite('whatsapp', () => sendWhatsapp(getInvitationText(whatsapp)))}>
        <Image source={images.invite.whatsapp} style={styles.picture} />
      </Card>
      <Card method="text" onPress={invite('sms', () => sendSMSLink(getInvitationText(sms)))}>
        <AwesomeIcon name="comments-alt" weight="solid" size={26} color={vardumColors.pinkishRed} />
      </Card>
      <Card method="email" onPress={invite('email', () => mailto('', '', getInvitationText(email)))}>
        <AwesomeIcon name="envelope" weight="solid" size={26} color={vardumColors.golden} />
      </Card>
      <Card method="more" onPress={invite('more', () => share(enrichUrl(messenger)))}>
        <AwesomeIcon name="plus" weight="solid" size={26} color={vardumColors.b30} />
      </Card>
    </View>
  );
}

type CardProps = { method: string; onPress: () => void; children: ReactNode };

function Card({ method, onPress, children }: CardProps) {
  const { t } = useTexts();
  return (
    <Touchable activeOpacity={0.7} hitSlop={0} onPress={onPress} style={styles.card} testID={`invite-${method}`}>
      {children}
      <Text center size={14} lineHeight={18} numberOfLines={1} color={vardumColors.b30}>
        {t(`people.invite_friends.invitation_method.${method}`)}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  cards: { alignItems: 'stretch', flexWrap: 'wrap', gap: 15 },
  // Two in a row.
  card: {
    ...commonStyles.shadow,
    flexGrow: 1,
    flexBasis: '40%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    minWidth: 120,
    minHeight: 90,
    padding: 8,
    borderRadius: 10,
  },
  picture: { width: 30, height: 30 },
});
