import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import ReanimatedSwipeable from 'react-native-gesture-handler/ReanimatedSwipeable';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';

type Props = {
  buttonText: string;
  onPressButton: () => void;
  /** The front. */
  children: ReactNode;
};

/** Slides to the left and uncovers a button for deleting. */
export const SwipeRow = ({ buttonText, onPressButton, children }: Props) => (
  <ReanimatedSwipeable
    overshootRight={false}
    renderRightActions={(_progress, _translation, { close }) => (
      <Touchable
        activeOpacity={0.8}
        hitSlop={0}
        onPress={() => {
          close();
          onPressButton();
        }}
        style={styles.button}
        testID="deleteConversationBtn">
        <AwesomeIcon name="trash-alt" size={20} color={vardumColors.white} />
        <Text center size={14} numberOfLines={1} color={vardumColors.white}>
          {buttonText}
        </Text>
      </Touchable>
    )}>
    {children}
  </ReanimatedSwipeable>
);

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    width: 80,
    height: 90,
    paddingHorizontal: 5,
    backgroundColor: vardumColors.red,
  },
});
