import { StyleSheet, View } from 'react-native';

import { HeaderRoundButton } from '@/components/shared/headers/HeaderRoundButton';
import type { ListRecord } from '@/core/records/community';
import { uiConstants, vardumColors } from '@/core/tokens';
import { navigationService } from '@/shell/navigation/navigationService';
import { textOf, type ParamsOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { analytics } from '@/telemetry/analytics';

import { ListItems } from './ListItems';
import { ListViewLoadingState } from './loadingStates';
import { useOpenedList } from './useOpenedList';

type Props = ScreenProps<'ListView'>;

/** One list: what it is about, and its items. */
export function ListView(props: Props) {
  const listId = useNeededParam(textOf(props.route.params?.entityId), props.route);
  return listId ? <OpenedList key={listId} {...props} listId={listId} /> : null;
}

function tellView({ id: entityId, name: entityName }: ListRecord, params: ParamsOf<'ListView'> = {}) {
  const { origin = params.previousScreenName, originType, extraData } = params;
  analytics.viewEvents
    .entityView({ screenName: 'ListView', origin, originType, entityId, entityName, extraData: { ...extraData } })
    .dispatch();
}

function OpenedList({ route, navigation, listId }: Props & { listId: string }) {
  const { params } = route;
  const opened = useOpenedList({
    listId,
    initialSortBy: textOf(params?.initialSortBy),
    onOpened: list => tellView(list, params),
  });
  if (!opened.list) {
    return (
      <View style={styles.screen}>
        <ListViewLoadingState />
        <HeaderRoundButton name="back-arrow" onPress={() => navigationService.goBack()} style={styles.back} />
      </View>
    );
  }
  return (
    <View style={styles.screen}>
      <ListItems {...opened} list={opened.list} route={route} navigation={navigation} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo },
  back: { position: 'absolute', top: uiConstants.HEADER_BUTTONS_TOP, left: 15 },
});
