import { StyleSheet } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import type { MemberRecord } from '@/core/records/member';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { BaseHeaderSnackbar } from './BaseHeaderSnackbar';
import type { SnackbarProps } from './types';
import { openChat } from '../entity/people/openChat';

type Props = SnackbarProps & {
  /** Whom the message went to. */
  user?: Pick<MemberRecord, 'id' | 'name' | 'media'>;
  channelId?: string;
};

/** Tells that a message is sent; a press opens the conversation. */
export function ChatSnackbar({ user, channelId, hideCurrentSnackbar, ...frameProps }: Props) {
  const { t } = useTexts();
  const title = t('chat.interaction_sent_snackbar.title');
  const open = () => {
    hideCurrentSnackbar();
    if (user) openChat(user, channelId);
  };
  return (
    <BaseHeaderSnackbar {...frameProps} hideCloseButton onPress={open} style={styles.bar}>
      <TurningRow text={title} style={styles.title}>
        <AwesomeIcon name="comment-check" weight="solid" size={16} color={vardumColors.white} />
        <Text bold center size={18} lineHeight={20} letterSpacing={0.2} color={vardumColors.white}>
          {title}
        </Text>
      </TurningRow>
      <Text center size={15} lineHeight={28} letterSpacing={0.2} color={vardumColors.white}>
        {t('chat.interaction_sent_snackbar.subTitle')}
      </Text>
    </BaseHeaderSnackbar>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: vardumColors.green },
  title: { justifyContent: 'center', gap: 8 },
});
