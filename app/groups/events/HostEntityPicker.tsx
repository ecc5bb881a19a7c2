import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { Text } from '@/components/kit/texts/Text';
import type { IdentityRecord } from '@/core/records/common';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';

import { ownedEntities } from './useIdentityCount';

type Props = {
  /** The host. */
  entity: IdentityRecord;
  handlePress: () => void;
  /** Above the name. */
  pickerText: string;
  /** In place of a member's name. */
  userEntityText?: string;
};

/** Shows who hosts an event; a press leads to the choice of another host. */
export function HostEntityPicker({ entity, handlePress, pickerText, userEntityText }: Props) {
  const { id, entityType, name, themeColor, media } = entity;
  const text = (entityType === entityTypes.USER && userEntityText) || name;
  const side = isRTL(pickerText) ? styles.right : styles.left;
  return (
    <Touchable activeOpacity={0.5} hitSlop={0} onPress={handlePress}>
      <TurningRow text={pickerText} style={styles.row}>
        <Avatar
          size="medium1"
          entityId={id}
          entityType={entityType}
          name={name}
          themeColor={themeColor}
          thumbnail={media?.thumbnail}
          linkable={false}
        />
        <View style={styles.texts}>
          <Text size={13} lineHeight={16} color={vardumColors.b60} style={side}>
            {pickerText}
          </Text>
          <Text medium size={16} lineHeight={20} numberOfLines={1} color={vardumColors.b30} style={side}>
            {text}
          </Text>
        </View>
      </TurningRow>
    </Touchable>
  );
}

export function openHosts(saveAction: (host: IdentityRecord) => void) {
  keyboard.dismiss();
  navigationService.navigate(screenNames.HookedEntitiesList, { saveAction, apiQueryParams: ownedEntities });
}

const styles = StyleSheet.create({
  row: { gap: 10, paddingVertical: 12 },
  texts: { flex: 1, gap: 1 },
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
});
