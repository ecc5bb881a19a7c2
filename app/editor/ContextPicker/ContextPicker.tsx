import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import { entityTypes } from '@/core/vocabulary/content';
import { groupType } from '@/core/vocabulary/groups';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useCallbackParam } from '@/shell/navigation/useNeededParam';
import { useAppSelector } from '@/store/hooks';
import { selectMemberId, selectTopics } from '@/store/selectors/member';
import { slotPath } from '@/store/slots/paths';

import { ContextPickerRow, type Context } from './ContextPickerRow';

export type ContextPickerParams = { onContextChosen?: (context: Context & { entityType: string }) => void };

const reducerStatePath = slotPath('groups', 'memberedInTypeGroup');

/** The app's topics and the member's groups, one of which a post is to go to. */
export function ContextPicker({ route }: ScreenProps<'ContextPicker'>) {
  const userId = useAppSelector(selectMemberId) ?? '';
  const topics = useAppSelector(selectTopics);
  const onContextChosen = useCallbackParam(route.params?.onContextChosen, route);
  if (!onContextChosen) return null;

  const choose = (context: Context) => {
    onContextChosen({ ...context, entityType: entityTypes.GROUP });
    navigationService.goBack({ key: route.key });
  };
  return (
    <InfiniteScroll
      reducerStatePath={reducerStatePath}
      apiQuery={{ domain: 'groups', key: 'getMembered', params: { userId, groupType: groupType.GROUP } }}
      addedData={topics}
      ListItemComponent={ContextPickerRow}
      listItemProps={{ onPress: choose }}
    />
  );
}
