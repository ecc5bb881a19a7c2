import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/components/kit/buttons/TextButton';
import { SelectUsers } from '@/components/shared/users/SelectUsers';
import { UsersListItem } from '@/components/shared/users/UsersListItem';
import { vardumColors } from '@/core/tokens';
import { slotPath } from '@/store/slots/paths';

import type { Examples } from '../examples';

const joinedAt = '2026-03-04T10:00:00Z';
const contexts = [
  { memberType: '0', joinedAt },
  { memberType: '2', joinedAt },
  { memberType: '3', joinedAt },
];
type RowsProps = Omit<ComponentProps<typeof UsersListItem>, 'data' | 'index'> & { name: string };

const Rows = ({ name, ...rowOptions }: RowsProps) => (
  <View style={styles.rows}>
    {['7d85f4', '40c9a2', 'ff633d'].map((themeColor, index) => (
      <UsersListItem
        key={index}
        data={{ id: String(index), name, themeColor, contextData: contexts[index] }}
        index={index}
        {...rowOptions}
      />
    ))}
  </View>
);

export const examples: Examples = {
  'rows of UsersList, with a button in each': ({ name, word }) => (
    <Rows name={name} renderRightComponent={() => <TextButton>{word}</TextButton>} />
  ),
  'rows of UsersList, members of a group': ({ name, word }) => (
    <Rows
      name={name}
      showUserJoinDate
      showBadgeCheck={({ id }) => id === '0'}
      badgeProps={{ name: 'star', color: vardumColors.white, size: 8 }}
      stateGetters={[({ id }) => id === '2']}
      stateComponents={[() => <TextButton secondary>{word}</TextButton>]}
    />
  ),
  SelectUsers: ({ title, word }) => (
    <View style={styles.screen}>
      <SelectUsers
        listProps={{
          reducerStatePath: slotPath('friendships', 'recommended'),
          apiQuery: { domain: 'friendships', key: 'recommended' },
        }}
        headerProps={{ title, doneText: word, doneAction: () => {}, mandatorySelect: true }}
      />
    </View>
  ),
};

const styles = StyleSheet.create({
  rows: { marginHorizontal: -15 },
  screen: { height: 500, marginHorizontal: -15 },
});
