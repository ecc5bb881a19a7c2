import { useRef, type ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import ReanimatedSwipeable from 'react-native-gesture-handler/ReanimatedSwipeable';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';

/** Of the front, which is a button. */
type Props = Pick<ComponentProps<typeof Touchable>, 'children' | 'style' | 'testID'> & {
  onPress: () => void;
  buttonText: string;
  /** For who can't see which row the button belongs to. */
  buttonLabel: string;
  onPressButton: () => void;
};

/** Slides to the left and uncovers a button for deleting. */
export function SwipeRow({ buttonText, buttonLabel, onPressButton, onPress, ...front }: Props) {
  // A browser takes the end of a swipe for a press.
  const isAside = useRef(false);
  return (
    <ReanimatedSwipeable
      overshootRight={false}
      onSwipeableOpenStartDrag={() => {
        isAside.current = true;
      }}
      onSwipeableClose={() => {
        isAside.current = false;
      }}
      renderRightActions={(_progress, _translation, { close }) => (
        <Touchable
          aria-label={buttonLabel}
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
      <Touchable {...front} activeOpacity={1} hitSlop={0} onPress={() => isAside.current || onPress()} />
    </ReanimatedSwipeable>
  );
}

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
