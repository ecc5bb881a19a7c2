import { vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppSelector } from '@/store/hooks';

import { HeaderIconButton } from './HeaderIconButton';

const MOST = 9;

/** Opens the conversations and counts those with unread messages. */
export function ChatHeaderButton() {
  const { t } = useTexts();
  const unreadChats = useAppSelector(({ inbox }) => inbox.unreadChats ?? 0);
  return (
    <HeaderIconButton
      iconName="comment"
      label={t('communication_center.title')}
      count={unreadChats > MOST ? `+${MOST}` : unreadChats}
      badgeColor={vardumColors.pinkishRed}
      action={() => navigationService.navigate(screenNames.ChatLobby)}
      testID="chatTabBtn"
    />
  );
}
