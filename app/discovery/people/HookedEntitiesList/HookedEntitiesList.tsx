import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { useUser } from '@/components/kit/hooks/useUser';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { Text } from '@/components/kit/texts/Text';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import type { IdentityRecord } from '@/core/records/common';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useCallbackParam } from '@/shell/navigation/useNeededParam';
import { slotPath } from '@/store/slots/paths';

type Identity = Omit<IdentityRecord, 'entityType'> & { entityType?: string };

/** The member and their pages, to choose whom to act as. */
export function HookedEntitiesList({ route }: Pick<ScreenProps<'HookedEntitiesList'>, 'route'>) {
  const save = useCallbackParam(route.params.saveAction, route);
  const user = useUser();
  if (!save || !user) return null;

  const choose = (identity: IdentityRecord) => {
    save(identity);
    navigationService.goBack({ key: route.key });
  };
  const { id, name, media, themeColor } = user;
  const member = { id, name, media, themeColor, entityType: entityTypes.USER };
  return (
    <InfiniteScroll
      reducerStatePath={slotPath('pages', 'owned')}
      apiQuery={{ domain: 'pages', key: 'getOwned', params: { userId: id } }}
      extraTopComponent={<IdentityRow data={member} index={0} onChoose={choose} />}
      ListItemComponent={IdentityRow}
      listItemProps={{ onChoose: choose }}
      ListEmptyComponent={null}
    />
  );
}

type RowProps = ListItemProps<Identity> & { onChoose: (identity: IdentityRecord) => void };

/** The server doesn't always say that a page is one. */
function IdentityRow({ data, onChoose }: RowProps) {
  const { id, name, media, themeColor, entityType = entityTypes.PAGE } = data;
  const isRightToLeft = useIsRightToLeft();
  return (
    <Touchable activeOpacity={0.5} hitSlop={0} onPress={() => onChoose({ ...data, entityType })}>
      <View style={[turnedRow(isRightToLeft), styles.row]}>
        <Avatar
          size="medium2"
          entityId={id}
          entityType={entityType}
          name={name}
          themeColor={themeColor}
          thumbnail={media?.thumbnail}
          linkable={false}
          imageStyle={styles.picture}
        />
        <Text
          bold
          size={16}
          lineHeight={20}
          numberOfLines={1}
          color={vardumColors.b30}
          style={[styles.name, isRightToLeft && styles.right]}>
          {name}
        </Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: 12,
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b90,
    backgroundColor: vardumColors.white,
  },
  picture: { borderRadius: 12 },
  name: { flex: 1 },
  right: { textAlign: 'right' },
});
