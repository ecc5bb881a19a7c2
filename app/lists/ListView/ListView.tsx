import { StyleSheet, View } from 'react-native';

import { HeaderRoundButton } from '@/components/shared/headers/HeaderRoundButton';
import type { ListRecord } from '@/core/records/community';
import { uiConstants, vardumColors } from '@/core/tokens';
import { listFormTypes } from '@/core/vocabulary/lists';
import { navigationService } from '@/shell/navigation/navigationService';
import { textOf, type ParamsOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { analytics } from '@/telemetry/analytics';

import { ListItems } from './ListItems';
import { ListViewLoadingState } from './loadingStates';
import { TransferList } from './TransferList';
import { useOpenedList } from './useOpenedList';

type Props = ScreenProps<'ListView'>;

/** One list: what it is about, and its items. */
export function ListView(props: Props) {
  const listId = useNeededParam(textOf(props.route.params?.entityId), props.route);
  return listId ? <OpenedList key={listId} {...props} listId={listId} /> : null;
}

type Viewed = { list: ListRecord; params?: ParamsOf<'ListView'>; screenName: 'ListView' | 'ListForm' };

function tellView({ list: { id: entityId, name: entityName, formType }, params = {}, screenName }: Viewed) {
  const { origin = params.previousScreenName, originType } = params;
  const extraData = { ...params.extraData, ...(formType && { 'Form Type': formType }) };
  analytics.viewEvents.entityView({ screenName, origin, originType, entityId, entityName, extraData }).dispatch();
}

function OpenedList({ route, navigation, listId }: Props & { listId: string }) {
  const { params } = route;
  const opened = useOpenedList({
    listId,
    initialSortBy: textOf(params?.initialSortBy),
    onOpened: list => tellView({ list, params, screenName: list.formType ? 'ListForm' : 'ListView' }),
  });
  const { list } = opened;
  if (!list) {
    return (
      <View style={styles.screen}>
        <ListViewLoadingState />
        <HeaderRoundButton name="back-arrow" onPress={() => navigationService.goBack()} style={styles.back} />
      </View>
    );
  }
  return (
    <View style={styles.screen}>
      {list.formType === listFormTypes.TRANSFER_MONEY ? (
        <TransferList
          {...opened}
          list={list}
          onFirstOffers={() => tellView({ list, params, screenName: 'ListView' })}
        />
      ) : (
        <ListItems {...opened} list={list} route={route} navigation={navigation} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo },
  back: { position: 'absolute', top: uiConstants.HEADER_BUTTONS_TOP, left: 15 },
});
