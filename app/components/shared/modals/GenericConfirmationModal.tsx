import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { Spinner } from '@/components/kit/states/Spinner';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';

import { DialogWindow } from './DialogWindow';
import { DialogCard } from './parts/DialogCard';

export type GenericConfirmationModalProps = {
  show?: boolean;
  headerText?: string;
  /** In place of the title, where there is none. */
  headerComponent?: ReactNode;
  bodyText?: string;
  children?: ReactNode;
  confirmText?: string;
  cancelText?: string;
  /** Its promise keeps the dialog busy; a failure is told. */
  onConfirm?: () => unknown;
  onCancel?: () => void;
  confirmTextColor?: string;
  cancelTextColor?: string;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** Of what lies above the buttons. */
  contentStyle?: StyleProp<ViewStyle>;
};

/** Asks the member to confirm; the owner closes it in either answer. */
export function GenericConfirmationModal({
  show = false,
  headerText,
  headerComponent,
  bodyText,
  children,
  confirmText,
  cancelText,
  onConfirm,
  onCancel,
  confirmTextColor = vardumColors.red,
  cancelTextColor = vardumColors.placeholderGrey,
  wrapperStyle,
  contentStyle,
}: GenericConfirmationModalProps) {
  const { submit, isBusy } = useSubmit(() => onConfirm?.());
  const label = { center: true, size: 16, lineHeight: 30, numberOfLines: 1 };
  return (
    <DialogWindow show={show}>
      <DialogCard style={[styles.card, wrapperStyle]}>
        <View style={[styles.content, contentStyle]}>
          {headerText ? (
            <Text medium center size={22} lineHeight={30} color={vardumColors.black} role="heading">
              {headerText}
            </Text>
          ) : (
            headerComponent
          )}
          {Boolean(bodyText) && (
            <Text center size={15} lineHeight={20} color={vardumColors.buttonGrey}>
              {bodyText}
            </Text>
          )}
          {children}
        </View>
        <View style={styles.buttons}>
          <Touchable activeOpacity={1} disabled={isBusy} onPress={onCancel} style={styles.button}>
            <Text {...label} color={cancelTextColor}>
              {cancelText}
            </Text>
          </Touchable>
          <View style={styles.separator} />
          <Touchable
            activeOpacity={1}
            disabled={isBusy}
            onPress={() => void submit()}
            testID="modalConfirmBtn"
            style={styles.button}>
            {isBusy ? (
              <Spinner color={confirmTextColor} style={styles.busy} />
            ) : (
              <Text {...label} medium color={confirmTextColor}>
                {confirmText}
              </Text>
            )}
          </Touchable>
        </View>
      </DialogCard>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  card: { gap: 0, padding: 0 },
  content: { gap: 10, paddingHorizontal: 20, paddingVertical: 25 },
  buttons: { flexDirection: 'row', height: 61, borderTopWidth: 1, borderTopColor: vardumColors.disabledGrey },
  button: { flex: 1, justifyContent: 'center', paddingHorizontal: 10 },
  busy: { margin: 0 },
  separator: { width: 1, backgroundColor: vardumColors.disabledGrey },
});
