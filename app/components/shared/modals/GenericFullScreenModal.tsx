import type { ReactNode } from 'react';
import { StyleSheet, View, type TextStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { Text } from '@/components/kit/texts/Text';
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
        <Action
          text={cancelText}
          color={cancelTextColor}
          onPress={onCancelAction}
          opposite={onDoneAction && doneText}
        />
        <Text {...label} center color={vardumColors.black} role="heading" style={styles.title}>
          {headerText}
        </Text>
        <Action
          text={doneText}
          color={doneTextColor}
          onPress={onDoneAction}
          opposite={onCancelAction && cancelText}
          style={styles.done}
        />
      </View>
      {children}
    </View>
  );
}

const label = { medium: true, size: 16, lineHeight: 30, numberOfLines: 1 };

type ActionProps = {
  text?: string;
  color: string;
  onPress?: () => void;
  /** The action on the other side, whose room this side takes as well: so the title is in the middle. */
  opposite?: string;
  style?: TextStyle;
};

function Action({ text, color, onPress, opposite, style }: ActionProps) {
  return (
    <View style={styles.side}>
      {onPress && (
        <Touchable hitSlop={uiConstants.BTN_HITSLOP_15} onPress={onPress}>
          <Text {...label} color={color} style={style}>
            {text}
          </Text>
        </Touchable>
      )}
      <Text {...label} aria-hidden style={styles.unseen}>
        {opposite}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: uiConstants.PHONE_BAR_HEIGHT, backgroundColor: vardumColors.white },
  header: { flexDirection: 'row', justifyContent: 'space-between', gap: 10, height: 30, paddingHorizontal: 15 },
  side: { flexGrow: 1, flexShrink: 0, maxWidth: '35%' },
  unseen: { height: 0, opacity: 0 },
  title: { flexShrink: 1 },
  done: { textAlign: 'right' },
});
