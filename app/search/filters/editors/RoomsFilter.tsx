import { StyleSheet } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import type { EditorProps } from './EditorProps';

/** The least number of rooms. */
export function RoomsFilter({ chosen, color, change }: EditorProps) {
  const { t } = useTexts();
  const rooms = chosen.rooms ?? 0;
  const title = t('filters.rooms.header');
  const step = (name: string, by: number) => (
    <IconButton
      isAwesomeIcon
      name={name}
      aria-label={`${Math.max(0, rooms + by)}+`}
      weight="solid"
      size="large"
      iconSize={21}
      iconStyle={{ color: rooms + by < 0 ? vardumColors.b70 : color }}
      disabled={rooms + by < 0}
      onPress={() => change({ rooms: rooms + by })}
      style={styles.step}
    />
  );
  return (
    <TurningRow text={title} style={styles.line}>
      <Text size={16} lineHeight={20} color={vardumColors.b30} style={styles.title}>
        {title}
      </Text>
      {step('caret-down', -1)}
      <Text center size={16} lineHeight={20} color={vardumColors.b30} style={styles.number}>
        {`${rooms}+`}
      </Text>
      {step('caret-up', 1)}
    </TurningRow>
  );
}

const styles = StyleSheet.create({
  line: { paddingVertical: 20 },
  title: { flex: 1 },
  step: { borderRadius: 20, backgroundColor: vardumColors.b95 },
  number: { width: 60 },
});
