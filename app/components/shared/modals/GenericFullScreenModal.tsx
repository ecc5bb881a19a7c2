import type { ReactNode } from 'react';
import { StyleSheet, View, type TextStyle } from 'react-native';

import { Text } from '@/components/kit/Text';
import { Touchable } from '@/components/kit/Touchable';
import { uiConstants, vardumColors } from '@/core/tokens';

type Props = {
  headerText?: string;
  doneText?: string;
  cancelText?: string;
  /** Without an action, an empty place keeps the title in the middle. */
  onDoneAction?: () => void;
  onCancelAction?: () => void;
  doneTextColor?: string;
  cancelTextColor?: string;
  children?: ReactNode;
};

/** The frame of a form that fills the screen: a title between the two ways out. */
export function GenericFullScreenModal({
  headerText,
  doneText,
  cancelText,
  onDoneAction,
  onCancelAction,
  doneTextColor = vardumColors.green,
  cancelTextColor = vardumColors.placeholderGrey,
  children,
}: Props) {
  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <Action text={cancelText} color={cancelTextColor} onPress={onCancelAction} />
        <Text {...label} center color={vardumColors.black} role="heading" style={styles.title}>
          {headerText}
        </Text>
        <Action text={doneText} color={doneTextColor} onPress={onDoneAction} style={styles.done} />
      </View>
      {children}
    </View>
  );
}

const label = { medium: true, size: 16, lineHeight: 30, numberOfLines: 1 };

type ActionProps = { text?: string; color: string; onPress?: () => void; style?: TextStyle };

function Action({ text, color, onPress, style }: ActionProps) {
  return (
    <View style={styles.side}>
      {onPress ? (
        <Touchable onPress={onPress}>
          <Text {...label} color={color} style={style}>
            {text}
          </Text>
        </Touchable>
      ) : (
        <Text {...label}>{'\u00A0'}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: uiConstants.PHONE_BAR_HEIGHT, backgroundColor: vardumColors.white },
  header: { flexDirection: 'row', justifyContent: 'space-between', gap: 10, height: 30, paddingHorizontal: 15 },
  // Equal sides keep the title in the middle, whatever their texts.
  side: { flex: 1 },
  title: { flexShrink: 1 },
  done: { textAlign: 'right' },
});
