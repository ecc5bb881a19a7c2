import { StyleSheet, View } from 'react-native';

import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { ChangeCover } from '@/components/kit/layout/ChangeCover';
import { vardumColors } from '@/core/tokens';

import type { ActionButton, ActionsProps } from './actionButtons';
import { tellAction } from './tellAction';
import { useActionButtons } from './useActionButtons';

/** Up to two buttons that answer a notification on the spot. */
export function NotificationActions(props: ActionsProps) {
  const buttons = useActionButtons(props);
  if (!buttons.length) return null;
  return (
    <View style={styles.row}>
      {buttons.map((button, index) => (
        <Action key={index} {...button} />
      ))}
    </View>
  );
}

function Action({
  text,
  icon,
  isOwnIcon = false,
  isActive = false,
  isRed = false,
  isRinged = false,
  ...button
}: ActionButton) {
  const { submit } = useSubmit(() => {
    if (button.action) tellAction(button.action);
    return button.onPress();
  });
  const color = isActive ? vardumColors[isRed ? 'pinkishRed' : 'azure'] : vardumColors.b30;
  return (
    <View style={styles.shrinking}>
      <NewTextButton
        size={NewTextButton.sizes.SMALL35}
        customColor={vardumColors.paleGreyTwo}
        active={isActive}
        aria-pressed={isActive}
        iconName={icon}
        iconWeight={isOwnIcon ? undefined : 'solid'}
        iconSize={isRinged ? 10 : 13}
        iconStyle={{ color: isRinged ? vardumColors.white : color }}
        iconWrapperStyle={isRinged && [styles.ring, { backgroundColor: color }]}
        textStyle={[styles.label, { color }]}
        onPress={() => void submit()}
        style={styles.button}>
        {text}
      </NewTextButton>
      <ChangeCover content={String(isActive)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, marginTop: 15 },
  shrinking: { flexShrink: 1 },
  button: { paddingHorizontal: 8 },
  label: { fontSize: 13 },
  ring: { alignItems: 'center', justifyContent: 'center', width: 18, height: 18, borderRadius: 9 },
});
