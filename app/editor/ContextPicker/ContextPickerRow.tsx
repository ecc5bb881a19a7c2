import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { Text } from '@/components/kit/texts/Text';
import { useContextName } from '@/components/shared/themes/useContextName';
import { vardumColors } from '@/core/tokens';
import { groupRoleTypes, groupType } from '@/core/vocabulary/groups';
import { useTexts } from '@/i18n/useTexts';

/** A topic or a group. */
export type Context = {
  id?: string;
  name?: string;
  entityType?: string;
  themeColor?: string;
  media?: { thumbnail?: string };
  groupType?: string;
  memberType?: string | null;
};

type Props = { data: Context; onPress: (context: Context) => void };

function getKind({ groupType: kind, memberType }: Context) {
  if (kind === groupType.TOPIC) return 'topic';
  if (kind !== groupType.GROUP) return undefined;
  return memberType === groupRoleTypes.OWNER ? 'group_admin' : 'group';
}

export function ContextPickerRow({ data, onPress }: Props) {
  const { t } = useTexts();
  const isRightToLeft = useIsRightToLeft();
  const atStart = isRightToLeft && styles.right;
  const { id, entityType, themeColor, media } = data;
  const name = useContextName(data);
  const kind = getKind(data);
  return (
    <Touchable
      activeOpacity={1}
      hitSlop={0}
      onPress={() => onPress(data)}
      style={[turnedRow(isRightToLeft), styles.row]}>
      <Avatar
        linkable={false}
        entityId={id}
        entityType={entityType}
        size="medium2"
        name={name}
        themeColor={themeColor}
        thumbnail={media?.thumbnail}
        imageStyle={styles.picture}
      />
      <View style={styles.texts}>
        <Text bold size={16} lineHeight={20} numberOfLines={1} color={vardumColors.b30} style={atStart}>
          {name}
        </Text>
        {kind && (
          <Text color={vardumColors.b60} style={atStart}>
            {t(`context_picker.entity_types.${kind}`)}
          </Text>
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { gap: 12, paddingHorizontal: 15, paddingVertical: 10, backgroundColor: vardumColors.white },
  picture: { width: 50, height: 50, borderWidth: 1, borderColor: vardumColors.b90, borderRadius: 10 },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  right: { textAlign: 'right' },
});
