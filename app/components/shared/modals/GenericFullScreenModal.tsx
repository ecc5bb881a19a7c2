import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useComponentSize } from '@/components/kit/hooks/useComponentSize';
import { Text } from '@/components/kit/texts/Text';
import { uiConstants, vardumColors } from '@/core/tokens';

import { BetweenSides } from '../headers/BetweenSides';

type Props = {
  headerText?: string;
  doneText?: string;
  cancelText?: string;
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
  const [cancelSize, measureCancel] = useComponentSize();
  const [doneSize, measureDone] = useComponentSize();
  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <View onLayout={measureCancel} style={styles.side}>
          {onCancelAction && <Action text={cancelText} color={cancelTextColor} onPress={onCancelAction} />}
        </View>
        <BetweenSides leftWidth={cancelSize?.width ?? 0} rightWidth={doneSize?.width ?? 0}>
          <Text {...label} center color={vardumColors.black} role="heading">
            {headerText}
          </Text>
        </BetweenSides>
        <View onLayout={measureDone} style={styles.side}>
          {onDoneAction && <Action text={doneText} color={doneTextColor} onPress={onDoneAction} />}
        </View>
      </View>
      {children}
    </View>
  );
}

const label = { medium: true, size: 16, lineHeight: 30, numberOfLines: 1 };

type ActionProps = { text?: string; color: string; onPress: () => void };

const Action = ({ text, color, onPress }: ActionProps) => (
  <Touchable hitSlop={uiConstants.BTN_HITSLOP_15} onPress={onPress}>
    <Text {...label} color={color}>
      {text}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: uiConstants.PHONE_BAR_HEIGHT, backgroundColor: vardumColors.white },
  header: { flexDirection: 'row', gap: 10, height: 30, paddingHorizontal: 15 },
  side: { maxWidth: '35%' },
});
