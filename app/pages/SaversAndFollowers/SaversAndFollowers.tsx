import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SubHeader } from '@/components/kit/layout/SubHeader';
import { EmptySearch } from '@/components/shared/EmptySearch';
import { UsersList } from '@/components/shared/users/UsersList';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { getPage } from '@/store/actions/pageActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectPage } from '@/store/selectors/entities';
import { slotPath } from '@/store/slots/paths';

import { ContactButton } from './ContactButton';

const queries = { saved: 'saves', followers: 'follows' } as const;

type Tab = keyof typeof queries;

const isTab = (value?: string): value is Tab => value !== undefined && Object.hasOwn(queries, value);

/** Who has saved a page, and who follows it. */
export function SaversAndFollowers({ route }: Pick<ScreenProps<'SaversAndFollowers'>, 'route'>) {
  const { initialTabValue } = route.params;
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const pageId = useNeededParam(textOf(route.params.pageId), route) ?? '';
  const page = useAppSelector(state => selectPage(state, pageId));
  const [activeTab, setActiveTab] = useState<Tab>(isTab(initialTabValue) ? initialTabValue : 'saved');
  const [addedFriends, setAddedFriends] = useState<ReadonlySet<string>>(new Set());

  const loadCounts = useEffectEvent(() => {
    // The request reports its own failure; the lists do without.
    if (pageId && !page) dispatch(getPage({ pageId })).catch(() => {});
  });
  useEffect(() => loadCounts(), []);
  if (!pageId) return null;

  const tabs = [
    { name: t('savers_and_followers.tabs.savers'), value: 'saved', counter: Number(page?.totalSaves ?? 0) },
    { name: t('savers_and_followers.tabs.followers'), value: 'followers', counter: page?.totalFollowed },
  ];
  return (
    <View style={styles.screen}>
      <SubHeader
        fullWidth
        tabs={tabs}
        activeTab={activeTab}
        activeUnderlineColor={vardumColors.blueberry}
        counterColor={vardumColors.blueberry}
        onTabChange={value => isTab(value) && setActiveTab(value)}
      />
      <UsersList
        key={activeTab}
        reducerStatePath={slotPath('pages', 'saversAndFollowers', pageId)}
        apiQuery={{ domain: 'pages', key: queries[activeTab], params: { pageId } }}
        ListEmptyComponent={<EmptySearch text={t('select_users.empty_state')} />}
        renderRightComponent={({ user }) => (
          <ContactButton
            member={user}
            isInvited={addedFriends.has(user.id)}
            onInvited={() => setAddedFriends(added => new Set([...added, user.id]))}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: vardumColors.white } });
