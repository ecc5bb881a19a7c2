import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { CheckboxWithText } from '@/components/kit/inputs/CheckboxWithText';
import { Picker } from '@/components/kit/inputs/Picker';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { GenericConfirmationModal } from '@/components/shared/modals/GenericConfirmationModal';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

type Props = { count: number; onChange: (count: number) => void };

const kidsCountOptions = Array.from({ length: 30 }, (_, index) => ({ label: String(index + 1), value: index + 1 }));

/** Whether the member has children, and how many: the dialog that asks for the number writes it at once. */
export function KidsRow({ count, onChange }: Props) {
  const { t } = useTexts();
  const { height } = useWindowDimensions();
  /** Opened by the tick, or by a press on the number. */
  const [dialog, setDialog] = useState<'first' | 'update'>();
  const gotKids = count > 0;
  const text = t('profile.edit.relationship.have_kids');

  const tick = () => {
    onChange(gotKids ? 0 : 1);
    if (!gotKids) setDialog('first');
  };
  const cancel = () => {
    if (dialog === 'first') onChange(0);
    setDialog(undefined);
  };
  return (
    <View style={[turnedRow(isRTL(text)), styles.row]}>
      <CheckboxWithText text={text} value={gotKids} action={tick} style={styles.box} />
      {gotKids && (
        <Touchable onPress={() => setDialog('update')} style={styles.count} testID="numOfKids">
          <Text medium center size={16} lineHeight={22}>
            {count}
          </Text>
        </Touchable>
      )}
      <GenericConfirmationModal
        show={dialog !== undefined}
        headerText={t('profile.edit.kid_selector_modal.header')}
        cancelText={t('profile.edit.kid_selector_modal.cancel_button')}
        confirmText={t('profile.edit.kid_selector_modal.ok_button')}
        confirmTextColor={vardumColors.green}
        onCancel={cancel}
        onConfirm={() => setDialog(undefined)}
        wrapperStyle={{ minHeight: height / 2 }}
        contentStyle={styles.dialog}>
        <Picker data={kidsCountOptions} selectedValue={count} onChange={onChange} />
      </GenericConfirmationModal>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'space-between', marginBottom: 15 },
  box: { flexShrink: 1, marginBottom: 0 },
  count: { minWidth: 40, marginHorizontal: 15, borderBottomWidth: 2, borderBottomColor: vardumColors.green },
  dialog: { flexGrow: 1, justifyContent: 'space-evenly' },
});
