import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { useComponentSize } from '@/components/kit/hooks/useComponentSize';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { Text } from '@/components/kit/texts/Text';
import { debounce } from '@/core/collections';
import { uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

import { BetweenSides } from './BetweenSides';
import { HeaderStatusBar } from './HeaderStatusBar';

type Props = {
  title?: string;
  subTitle?: string;
  showLeftButton?: boolean;
  /** An arrow in place of the cancel text. Without a `cancelAction` it goes back. */
  hasBackBtn?: boolean;
  cancelAction?: () => void;
  cancelText?: string;
  /** Draws the done button. It waits for a promise, takes no press meanwhile, and tells of a failure. */
  doneAction?: () => unknown;
  doneText?: string;
  isDoneBtnActive?: boolean;
  themeColor?: string;
  forceRTL?: boolean;
  /** Of the done button. */
  testID?: string;
};

const SIDE = 55;

/** The bar at the top of screens that edit something. */
export function SimpleHeader({
  title,
  subTitle,
  showLeftButton = true,
  hasBackBtn = false,
  cancelAction,
  cancelText,
  doneAction,
  doneText,
  isDoneBtnActive = true,
  themeColor = vardumColors.green,
  forceRTL = false,
  testID,
}: Props) {
  const { t } = useTexts();
  const [cancelSize, measureCancel] = useComponentSize();
  const [doneSize, measureDone] = useComponentSize();
  const [start, end] = forceRTL ? [styles.right, styles.left] : [styles.left, styles.right];
  // A title keeps clear of long texts beside it.
  const rooms = [cancelSize, doneSize].map(size => Math.max(SIDE, 25 + (size?.width ?? 0)));
  const [leftWidth = SIDE, rightWidth = SIDE] = forceRTL ? rooms.reverse() : rooms;

  return (
    <View style={styles.bar}>
      <HeaderStatusBar barStyle="dark-content" />
      <View
        style={[
          styles.middle,
          Boolean(subTitle) && styles.twoLines,
          { paddingLeft: leftWidth, paddingRight: rightWidth },
        ]}>
        <BetweenSides {...{ leftWidth, rightWidth }}>
          {Boolean(title) && (
            <Text bold center size={16} lineHeight={30} numberOfLines={1} color={vardumColors.b30} role="heading">
              {title}
            </Text>
          )}
          {Boolean(subTitle) && (
            <Text center size={13} lineHeight={15} numberOfLines={1} color={vardumColors.b60}>
              {subTitle}
            </Text>
          )}
        </BetweenSides>
      </View>
      {showLeftButton && hasBackBtn && renderBackButton({ onPress: cancelAction, forceRTL })}
      {showLeftButton && !hasBackBtn && (
        <View onLayout={measureCancel} style={[styles.control, start]}>
          <Touchable onPress={cancelAction} testID="headerCancelBtn">
            <Text size={16} lineHeight={30} numberOfLines={1} color={themeColor}>
              {cancelText ?? t('header.cancel_button')}
            </Text>
          </Touchable>
        </View>
      )}
      {doneAction && (
        <View onLayout={measureDone} style={[styles.control, end]}>
          <DoneButton
            text={doneText ?? t('header.update_button')}
            color={themeColor}
            isActive={isDoneBtnActive}
            onPress={doneAction}
            testID={testID}
          />
        </View>
      )}
    </View>
  );
}

type DoneProps = { text: string; color: string; isActive: boolean; onPress: () => unknown; testID?: string };

function DoneButton({ text, color, isActive, onPress, testID }: DoneProps) {
  const { submit, isBusy } = useSubmit(onPress);
  const pressOnce = debounce(submit, 400, { leading: true, trailing: false });
  const isReady = isActive && !isBusy;
  return (
    <Touchable disabled={!isReady} onPress={() => void pressOnce()} testID={testID}>
      <Text bold size={16} lineHeight={30} numberOfLines={1} color={isReady ? color : vardumColors.b70}>
        {text}
      </Text>
    </Touchable>
  );
}

type BackButtonOptions = { onPress?: () => void; forceRTL?: boolean };

/** The arrow alone, for screens that draw a header of their own. */
function renderBackButton({ onPress = () => navigationService.goBack(), forceRTL = false }: BackButtonOptions = {}) {
  return (
    <IconButton
      name="back-arrow"
      iconColor="b30"
      iconSize={26}
      hitSlop={uiConstants.BTN_HITSLOP}
      onPress={onPress}
      style={[styles.control, forceRTL ? [styles.right, styles.turned] : styles.left]}
    />
  );
}

SimpleHeader.renderBackButton = renderBackButton;

const styles = StyleSheet.create({
  bar: {
    justifyContent: 'flex-end',
    width: '100%',
    height: uiConstants.NAVBAR_HEIGHT,
    paddingTop: uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b90,
    backgroundColor: vardumColors.paleGreyTwo,
  },
  middle: { flexDirection: 'row', paddingBottom: 12 },
  twoLines: { paddingBottom: 5 },
  control: { position: 'absolute', bottom: 12, maxWidth: '38%' },
  left: { left: 15 },
  right: { right: 15 },
  turned: { bottom: 15, transform: [{ rotate: '180deg' }] },
});
