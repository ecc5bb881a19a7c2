import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Picker } from '@/components/kit/inputs/Picker';
import { GenericConfirmationModal } from '@/components/shared/modals/GenericConfirmationModal';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { ChosenField } from './ChosenField';

type Props = { rooms?: number; onPress: () => void; onChange: (rooms: number) => void; style?: StyleProp<ViewStyle> };

const numbers = Array.from({ length: 10 }, (_, index) => ({ label: String(index + 1), value: index + 1 }));

/** How many rooms a home has, which a dialog asks for. */
export function RoomsField({ rooms, onPress, onChange, style }: Props) {
  const { t, p } = useTexts();
  const [selected, select] = useState<number>();
  const close = () => select(undefined);
  const open = () => {
    onPress();
    select(rooms ?? 1);
  };
  return (
    <>
      <ChosenField
        text={rooms ? p(rooms, 'post_editor.real_estate.values.rooms') : undefined}
        placeholder={t('post_editor.real_estate.placeholders.rooms')}
        onPress={open}
        isOneLine
        style={style}
        testID="realEstateRooms"
      />
      <GenericConfirmationModal
        show={selected !== undefined}
        headerText={t('post_editor.real_estate.rooms_picker_title')}
        confirmText={t('common.buttons.set')}
        confirmTextColor={vardumColors.green}
        cancelText={t('common.buttons.cancel')}
        onCancel={close}
        onConfirm={() => {
          if (selected) onChange(selected);
          close();
        }}>
        <Picker data={numbers} selectedValue={selected} onChange={select} />
      </GenericConfirmationModal>
    </>
  );
}
