import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SubHeader } from '@/components/kit/layout/SubHeader';
import { vardumColors } from '@/core/tokens';
import { chatTabTypes, type ChatTabType } from '@/core/vocabulary/chat';
import { useTexts } from '@/i18n/useTexts';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useAppSelector } from '@/store/hooks';

import { ConversationsList } from './ConversationsList';
import { ConversationsListHeader } from './ConversationsListHeader';
import { Tabs } from './Tabs';

const PRIVATE = 'private';
const { PAGES } = chatTabTypes;

/** All of a member's conversations, and those that they have as a page. */
export function ChatLobby({ route }: ScreenProps<'ChatLobby'>) {
  const { initialTab, filterByMember } = route.params;
  const { t } = useTexts();
  const pagesCount = useAppSelector(({ auth }) => auth.user?.totals?.ownedPages) ?? 0;
  const unreadPages = useAppSelector(({ inbox }) => inbox.unreadTabsChats.pages);
  const [section, setSection] = useState(initialTab === PAGES ? PAGES : PRIVATE);
  const [privateTab, setPrivateTab] = useState<ChatTabType>(chatTabTypes.INBOX);
  const [isUnreadSort, setIsUnreadSort] = useState(false);

  const sections = [
    { name: t('communication_center.conversations.headers.private'), value: PRIVATE },
    { name: t('communication_center.conversations.headers.pages'), value: PAGES, counter: unreadPages },
  ];
  return (
    <View style={styles.page}>
      <ConversationsListHeader disableComposeBtn={section === PAGES} />
      {pagesCount > 0 && <SubHeader fullWidth tabs={sections} activeTab={section} onTabChange={setSection} />}
      {section === PAGES ? (
        <ConversationsList
          key={PAGES}
          isUnreadSort
          activeTab={PAGES}
          filterByMember={filterByMember}
          pagesCount={pagesCount}
        />
      ) : (
        <>
          <Tabs
            activeTab={privateTab}
            onPress={setPrivateTab}
            isUnreadSort={isUnreadSort}
            onSortChange={() => setIsUnreadSort(!isUnreadSort)}
          />
          <ConversationsList key={PRIVATE} activeTab={privateTab} isUnreadSort={isUnreadSort} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: vardumColors.white } });
