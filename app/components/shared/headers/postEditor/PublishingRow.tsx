import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { Text } from '@/components/kit/texts/Text';
import { useContextName } from '@/components/shared/themes/useContextName';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

export type PublishingProps = {
  publishAs?: {
    id?: string;
    type?: string;
    entityType?: string;
    name?: string;
    media?: { thumbnail?: string | null } | null;
    themeColor?: string | null;
  } | null;
  publishIn?: { id?: string | number; name?: string };
  /** A box reacts to a press ... */
  isPostAsPickerEnabled?: boolean;
  isPostInPickerEnabled?: boolean;
  /** ... and takes the theme's colour while what it opens is on show. */
  isPostAsPickerOpen?: boolean;
  isPostInPickerOpen?: boolean;
  onPostAs?: () => void;
  onPostIn?: () => void;
};

/** Who writes the post, and who will see it. */
export function PublishingRow({
  publishAs,
  publishIn,
  themeColor,
  ...props
}: PublishingProps & { themeColor: string }) {
  const { t } = useTexts();
  const direction = turnedRow(useIsRightToLeft());
  return (
    <View style={[direction, styles.row]}>
      <Avatar
        size="medium1"
        linkable={false}
        entityId={publishAs?.id}
        entityType={publishAs?.type ?? publishAs?.entityType}
        name={publishAs?.name}
        thumbnail={publishAs?.media?.thumbnail}
        themeColor={publishAs?.themeColor}
      />
      <Box
        label={t('post_editor.post_as', { publisherName: '' })}
        name={publishAs?.name}
        color={themeColor}
        isOpen={props.isPostAsPickerOpen}
        isEnabled={props.isPostAsPickerEnabled}
        onPress={props.onPostAs}
        testID="postAsBox"
      />
      <Box
        label={`${t('post_editor.post_to')} `}
        name={useContextName(publishIn)}
        color={themeColor}
        isOpen={props.isPostInPickerOpen}
        isEnabled={props.isPostInPickerEnabled}
        onPress={props.onPostIn}
        testID="postInBox"
      />
    </View>
  );
}

type BoxProps = {
  label: string;
  name?: string;
  color: string;
  isOpen?: boolean;
  isEnabled?: boolean;
  onPress?: () => void;
  testID: string;
};

function Box({ label, name, color, isOpen, isEnabled, onPress, testID }: BoxProps) {
  const isRightToLeft = useIsRightToLeft();
  const side = isRightToLeft ? styles.right : styles.left;
  const textColor = isOpen ? color : vardumColors.b30;
  return (
    <Touchable disabled={!isEnabled} onPress={onPress} testID={testID} style={[turnedRow(isRightToLeft), styles.box]}>
      <View style={styles.texts}>
        <Text size={10} lineHeight={13} numberOfLines={1} color={textColor} style={side}>
          {label}
        </Text>
        <Text medium size={11} lineHeight={15} numberOfLines={1} color={textColor} style={side}>
          {name}
        </Text>
      </View>
      <AwesomeIcon name="sort-down" weight="solid" size={14} color={color} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: 10,
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b90,
    backgroundColor: vardumColors.white,
  },
  box: {
    flex: 1,
    gap: 5,
    height: 38,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: vardumColors.b90,
    borderRadius: 10,
  },
  texts: { flex: 1 },
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
});
