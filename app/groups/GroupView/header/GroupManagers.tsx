import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { Text } from '@/components/kit/texts/Text';
import { openProfile } from '@/components/shared/entity/actors';
import type { MemberRecord } from '@/core/records/member';
import { getFirstName } from '@/core/text/names';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { AdminStar } from './AdminStar';

/** Tells those outside who runs the group. */
export function GroupManagers({ managers = [] }: { managers?: readonly MemberRecord[] }) {
  const { t } = useTexts();
  if (managers.length === 0) return null;
  return (
    <View style={styles.row}>
      {managers.map(manager => (
        <Touchable key={manager.id} onPress={() => openProfile(manager)} style={styles.manager}>
          <View>
            <Avatar
              size="large"
              linkable={false}
              name={manager.name}
              themeColor={manager.themeColor}
              thumbnail={manager.media?.thumbnail}
              imageStyle={styles.picture}
            />
            <AdminStar style={styles.star} />
          </View>
          <Text bold center size={14} lineHeight={18} numberOfLines={1} color={vardumColors.b30} style={styles.name}>
            {getFirstName(manager.name)}
          </Text>
          <Text center size={13} lineHeight={16} color={vardumColors.b60}>
            {t('groups.view.manager_info.title')}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 20 },
  manager: { alignItems: 'center', maxWidth: 130 },
  picture: { borderRadius: 30 },
  star: { right: 2, bottom: 0 },
  name: { marginTop: 6 },
});
