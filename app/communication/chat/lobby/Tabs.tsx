import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { chatTabTypes, type ChatTabType } from '@/core/vocabulary/chat';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectIsAppAdmin } from '@/store/selectors/member';

type Props = {
  activeTab: ChatTabType;
  onPress: (tab: ChatTabType) => void;
  isUnreadSort: boolean;
  /** Only administrators can change the order. */
  onSortChange: () => void;
};

const tabs = [chatTabTypes.INBOX, chatTabTypes.REQUESTS, chatTabTypes.BLOCKED];

/** Chooses among a member's own conversations, and tells how many of each kind have something new. */
export function Tabs({ activeTab, onPress, isUnreadSort, onSortChange }: Props) {
  const { t } = useTexts();
  const counts = useAppSelector(({ inbox }) => inbox.unreadTabsChats);
  const canSort = useAppSelector(selectIsAppAdmin);
  const direction = turnedRow(useIsRightToLeft());
  return (
    <View style={[direction, styles.bar]}>
      <View role="tablist" style={[direction, styles.tabs]} testID="conversationTabs">
        {tabs.map((tab, index) => {
          const name = t(`chat.tabs.${tab}`);
          const isActive = tab === activeTab;
          return (
            <Touchable
              key={tab}
              role="tab"
              aria-selected={isActive}
              activeOpacity={0.7}
              hitSlop={0}
              onPress={() => onPress(tab)}
              style={[styles.tab, index === 1 && styles.middle, isActive && styles.active]}>
              <Text center size={14} numberOfLines={1} color={isActive ? vardumColors.green : vardumColors.b60}>
                {counts[tab] ? `${counts[tab]} ${name}` : name}
              </Text>
            </Touchable>
          );
        })}
      </View>
      {canSort && (
        <IconButton
          isAwesomeIcon
          name="pizza-slice"
          weight="solid"
          iconSize={28}
          iconColor={isUnreadSort ? 'green' : 'b60'}
          aria-label={t('chat.tabs.unread_first')}
          aria-pressed={isUnreadSort}
          onPress={onSortChange}
          testID="unreadSortBtn"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 10, padding: 15, backgroundColor: vardumColors.white },
  tabs: {
    flex: 1,
    alignItems: 'stretch',
    overflow: 'hidden',
    height: 36,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: vardumColors.b90,
  },
  tab: { flex: 1, justifyContent: 'center', paddingHorizontal: 4 },
  middle: { borderLeftWidth: 1, borderRightWidth: 1, borderColor: vardumColors.b90 },
  active: { backgroundColor: vardumColors.paleGreyTwo },
});
