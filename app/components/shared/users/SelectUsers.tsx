import { useState, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Checkbox } from '@/components/kit/inputs/Checkbox';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectMemberId } from '@/store/selectors/member';

import { EmptySearch } from '../EmptySearch';
import { UsersList } from './UsersList';
import type { ListedUser } from './UsersListItem';
import { UsersSearchField } from './UsersSearchField';
import { SimpleHeader } from '../headers/SimpleHeader';

/** By id, in the order in which they were chosen. */
export type SelectedUsers = ReadonlyMap<string, { user: ListedUser }>;

type Props = {
  listProps: Pick<ComponentProps<typeof UsersList>, 'reducerStatePath' | 'apiQuery'>;
  headerProps: {
    title?: string;
    doneText?: string;
    /** In place of going back. */
    cancelAction?: () => void;
    /** While its answer is awaited nothing is sent again. */
    doneAction: (choice: { selectedUsers: SelectedUsers }) => unknown;
    /** Nothing is done before somebody is chosen. */
    mandatorySelect?: boolean;
  };
  /** Between the header and the search field. */
  subHeader?: ReactNode;
};

const PER_PAGE = 15;

/** The body of a screen on which members are searched for and chosen. */
export function SelectUsers({ listProps, headerProps, subHeader }: Props) {
  const { t } = useTexts();
  const { title, doneText, cancelAction, doneAction, mandatorySelect = false } = headerProps;
  const ownId = useAppSelector(selectMemberId);
  const [searchTerm, setSearchTerm] = useState('');
  const [selectedUsers, setSelectedUsers] = useState<SelectedUsers>(new Map());

  const toggle = (user: ListedUser) => {
    const next = new Map(selectedUsers);
    if (!next.delete(user.id)) next.set(user.id, { user });
    setSelectedUsers(next);
  };
  const { reducerStatePath, apiQuery } = listProps;
  const params = { ...apiQuery.params, perPage: PER_PAGE, searchTerm };

  return (
    <View style={styles.screen}>
      <SimpleHeader
        hasBackBtn
        title={title}
        cancelAction={cancelAction}
        doneText={doneText}
        doneAction={() => doneAction({ selectedUsers })}
        isDoneBtnActive={!mandatorySelect || selectedUsers.size > 0}
        testID="selectUsersSubmitCommand"
      />
      {subHeader}
      <UsersSearchField placeholder={t('select_users.search_input_placeholder')} onSearch={setSearchTerm} />
      <UsersList
        reducerStatePath={reducerStatePath}
        apiQuery={Object.assign({}, apiQuery, { params })}
        ListEmptyComponent={<EmptySearch text={t('select_users.empty_state')} />}
        renderRightComponent={({ user, index }) => {
          if (user.userStatusType) return <StatusLabel type={user.userStatusType} />;
          // The members of a group are listed with the one who looks for guests among them.
          if (user.id === ownId) return null;
          return (
            <Checkbox
              size="small"
              aria-label={user.name}
              value={selectedUsers.has(user.id)}
              selectedBackgroundColor={vardumColors.azure}
              onChange={() => toggle(user)}
              testID={`selectUserCheckbox${index}`}
            />
          );
        }}
      />
    </View>
  );
}

function StatusLabel({ type }: { type: number }) {
  const { t } = useTexts();
  return (
    <View style={styles.status}>
      <Text color={vardumColors.b60}>{t(`select_users.user_status_type.${type}`)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.white },
  status: {
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: vardumColors.b90,
  },
});
