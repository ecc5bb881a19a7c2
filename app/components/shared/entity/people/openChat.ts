import type { MemberRecord } from '@/core/records/member';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';

type Participant = Pick<MemberRecord, 'id' | 'name' | 'media'>;

/** Opens the conversation with a member. */
export const openChat = ({ id, name, media }: Participant, channelId?: string) =>
  navigationService.navigate(screenNames.Chat, {
    participantId: id,
    participantName: name,
    participantAvatar: media?.thumbnail,
    channelId,
  });
