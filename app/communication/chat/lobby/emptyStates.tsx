import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/components/kit/buttons/TextButton';
import { EmptyList } from '@/components/kit/states/emptyStates/EmptyList';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import images from '@/core/images';
import { vardumColors } from '@/core/tokens';
import { chatTabTypes, type ChatTabType } from '@/core/vocabulary/chat';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

const looks = {
  [chatTabTypes.PAGES]: { imageSrc: images.chat.noMessages },
  [chatTabTypes.REQUESTS]: { iconName: 'envelope', iconSize: 45 },
  [chatTabTypes.BLOCKED]: { iconName: 'block', iconSize: 40 },
};

/** A list without conversations. */
export function NoConversations({ tab }: { tab: ChatTabType }) {
  const { t } = useTexts();
  if (tab === chatTabTypes.INBOX) return <InboxEmptyState />;
  const title = t(`communication_center.conversations.empty_states.${tab}.header`);
  return <EmptyList {...looks[tab]} title={title} imageStyle={styles.picture} style={styles.white} />;
}

/** Leads to whom the member could write to. */
export function InboxEmptyState() {
  const { t } = useTexts();
  const [header, text, button] = ['header', 'text', 'button'].map(part =>
    t(`communication_center.conversations.empty_states.inbox.${part}`),
  );
  return (
    <View style={[styles.inbox, styles.white]}>
      <Image source={images.chat.noMessages} resizeMode="contain" style={[styles.picture, styles.corner]} />
      <Text center medium size={22} lineHeight={30} color={vardumColors.b30}>
        {header}
      </Text>
      <Text center size={15} lineHeight={22} color={vardumColors.b60} style={styles.text}>
        {text}
      </Text>
      <TextButton size="big" onPress={() => navigationService.navigate(screenNames.ChatUserSelector)}>
        {button}
      </TextButton>
    </View>
  );
}

const styles = StyleSheet.create({
  white: { backgroundColor: vardumColors.white },
  inbox: { flex: 1, alignItems: 'center', gap: 10, padding: 30 },
  picture: { width: 170, height: 130 },
  corner: { alignSelf: 'flex-end' },
  text: { marginBottom: 15 },
});
