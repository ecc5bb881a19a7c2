import type { MemberRecord } from '@/core/records/member';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';

export const openChat = ({ id, name, media }: MemberRecord) =>
  navigationService.navigate(screenNames.Chat, {
    participantId: id,
    participantName: name,
    participantAvatar: media?.thumbnail,
  });
