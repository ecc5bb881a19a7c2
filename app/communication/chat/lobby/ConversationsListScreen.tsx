import { StyleSheet, View } from 'react-native';

import { Header } from '@/components/shared/headers/Header';
import { vardumColors } from '@/core/tokens';
import { chatTabTypes } from '@/core/vocabulary/chat';
import { useTexts } from '@/i18n/useTexts';
import type { ScreenProps } from '@/shell/navigation/screenProps';

import { ConversationsList } from './ConversationsList';

/** The conversations of one tab alone: the inbox, unless another one is named. */
export function ConversationsListScreen({ route }: ScreenProps<'ConversationsList'>) {
  const { t } = useTexts();
  const { activeTab, filterByMember } = route.params;
  const tab = Object.values(chatTabTypes).find(known => known === activeTab) ?? chatTabTypes.INBOX;
  const isBlocked = tab === chatTabTypes.BLOCKED;
  return (
    <View style={styles.page}>
      <Header
        hasBackButton
        title={t(`communication_center.${isBlocked ? 'conversations.single_tab_header.blocked' : 'title'}`)}
      />
      <ConversationsList activeTab={tab} filterByMember={filterByMember} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: vardumColors.white } });
