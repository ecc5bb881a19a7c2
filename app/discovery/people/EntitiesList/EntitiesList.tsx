import { StyleSheet, View } from 'react-native';

import { Header } from '@/components/shared/headers/Header';
import { UsersList } from '@/components/shared/users/UsersList';
import type { MemberRecord } from '@/core/records/member';
import { vardumColors } from '@/core/tokens';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import type { QueryDescriptor } from '@/store/requests/apiQuery';
import type { SlotPath } from '@/store/slots/paths';
import type { InfiniteScrollSlot } from '@/store/slots/types';

import { ContactButton } from './ContactButton';

export type EntitiesListParams = {
  /** Answers pages of members, which are kept at the path. */
  query?: QueryDescriptor;
  reducerStatePath?: SlotPath<InfiniteScrollSlot<MemberRecord>>;
  title?: string;
};

/** A link may name any place in the store, but only lists of members are kept at these. */
const isListOfMembers = (path?: string) => /^(postPage|comments|pages)\.[^.]+$/.test(path ?? '');

/** Members who have done something, such as to thank for a post, and how to get in touch with each. */
export function EntitiesList({ route }: Pick<ScreenProps<'EntitiesList'>, 'route'>) {
  const { query, reducerStatePath, title } = route.params;
  const path = useNeededParam(isListOfMembers(reducerStatePath) && query ? reducerStatePath : undefined, route);
  if (!path || !query) return null;

  return (
    <View style={styles.screen} testID="entitiesList">
      <Header hasBackButton isHideSearch title={textOf(title)} />
      <UsersList
        reducerStatePath={path}
        apiQuery={query}
        renderRightComponent={({ user }) => <ContactButton member={user} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: vardumColors.white } });
