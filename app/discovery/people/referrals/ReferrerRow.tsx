import { StyleSheet, View } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { Text } from '@/components/kit/texts/Text';
import { openChat } from '@/components/shared/entity/people/openChat';
import { useFriendship } from '@/components/shared/entity/people/useFriendship';
import type { MemberRecord } from '@/core/records/member';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';

import { ContactIcon } from '../ContactIcon';

type Props = { user: MemberRecord; hasBottomBorder: boolean };

/** Somebody whom the member has brought into the app. */
export function ReferrerRow({ user, hasBottomBorder }: Props) {
  const isRightToLeft = useIsRightToLeft();
  const { id, name, themeColor, media } = user;
  return (
    <View style={[turnedRow(isRightToLeft), styles.row, hasBottomBorder && styles.border]} testID={`referrer_${id}`}>
      <Avatar
        size="small1"
        entityId={id}
        entityType={entityTypes.USER}
        name={name}
        themeColor={themeColor}
        thumbnail={media?.thumbnail}
      />
      <Text
        numberOfLines={1}
        size={16}
        lineHeight={20}
        color={vardumColors.b30}
        style={[styles.name, isRightToLeft && styles.right]}>
        {name}
      </Text>
      <Contact user={user} />
    </View>
  );
}

function Contact({ user }: Pick<Props, 'user'>) {
  const { t } = useTexts();
  const { state, message, request, invite } = useFriendship(user);
  if (state === 'friends' && message.isOffered) {
    return (
      <ContactIcon name="comment" label={t('common.buttons.contact')} right={message} onPress={() => openChat(user)} />
    );
  }
  if (!request.isOffered) return null;
  return (
    <ContactIcon name="add-friend" label={t('user_entity_component.add_button')} right={request} onPress={invite} />
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 12, paddingVertical: 12, borderBottomColor: vardumColors.b90 },
  border: { borderBottomWidth: 1 },
  name: { flex: 1 },
  right: { textAlign: 'right' },
});
