import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/components/kit/buttons/TextButton';
import { EmptySearch } from '@/components/shared/EmptySearch';
import { SelectUsers } from '@/components/shared/users/SelectUsers';
import { UsersList } from '@/components/shared/users/UsersList';
import { vardumColors } from '@/core/tokens';

import type { Examples } from '../examples';

type ListProps = Partial<ComponentProps<typeof UsersList>>;

const List = (props: ListProps) => (
  <View style={styles.frame}>
    <UsersList
      reducerStatePath="friendships.gallery"
      apiQuery={{ domain: 'friendships', key: 'recommended' }}
      externalDataSource={[]}
      {...props}
    />
  </View>
);

const joinedAt = '2026-03-04T10:00:00Z';
const contexts = [
  { memberType: '0', joinedAt },
  { memberType: '2', joinedAt },
  { memberType: '3', joinedAt },
];
const people = (name: string) =>
  ['7d85f4', '40c9a2', 'ff633d'].map((themeColor, index) => ({
    id: String(index),
    name,
    themeColor,
    contextData: contexts[index],
  }));

export const examples: Examples = {
  'UsersList, with a button in each row': ({ name, word }) => (
    <List externalDataSource={people(name)} renderRightComponent={() => <TextButton>{word}</TextButton>} />
  ),
  'UsersList, members of a group': ({ name, word }) => (
    <List
      externalDataSource={people(name)}
      showUserJoinDate
      showBadgeCheck={({ id }) => id === '0'}
      badgeProps={{ name: 'star', color: vardumColors.white, size: 8 }}
      stateGetters={[({ id }) => id === '2']}
      stateComponents={[() => <TextButton secondary>{word}</TextButton>]}
    />
  ),
  'UsersList, empty': ({ sentence }) => <List ListEmptyComponent={<EmptySearch text={sentence} />} />,
  SelectUsers: ({ title, word }) => (
    <View style={styles.screen}>
      <SelectUsers
        listProps={{ reducerStatePath: 'friendships.choice', apiQuery: { domain: 'friendships', key: 'recommended' } }}
        headerProps={{ title, doneText: word, doneAction: () => {}, mandatorySelect: true }}
      />
    </View>
  ),
};

const styles = StyleSheet.create({
  frame: { height: 220, marginHorizontal: -15 },
  screen: { height: 500, marginHorizontal: -15 },
});
