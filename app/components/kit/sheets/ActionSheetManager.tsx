import { Fragment, useEffect } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { closeActionSheet } from '@/store/actions/generalActions';
import type { ActionSheetDefinition, ActionSheetOption } from '@/store/actionSheet';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Logger } from '@/telemetry/log/Logger';

import { ModalWindow } from './ModalWindow';
import { Touchable } from '../buttons/Touchable';
import { ArrivalCover } from '../layout/ArrivalCover';
import { turnedRow } from '../layout/TurningRow';
import { Picture } from '../pictures/Picture';
import { ShareTypeIcon } from '../pictures/ShareTypeIcon';
import { Text } from '../texts/Text';

type Props = {
  /** In place of the store's. */
  actionSheet?: ActionSheetDefinition;
};

/** Draws the action sheet that any screen has opened; the root view holds the one that there is. */
export function ActionSheetManager({ actionSheet }: Props) {
  const opened = useAppSelector(({ general }) => general.actionSheet);
  const dispatch = useAppDispatch();

  const definition = actionSheet ?? opened;
  const close = () => void dispatch(closeActionSheet());
  return (
    <ModalWindow isOpen={definition !== null} onBack={close}>
      {definition && <ActionSheet definition={definition} onClose={close} />}
    </ModalWindow>
  );
}

type ActionSheetProps = { definition: ActionSheetDefinition; onClose: () => void };

function ActionSheet({ definition, onClose }: ActionSheetProps) {
  const { t } = useTexts();
  const { height } = useWindowDimensions();
  const sheet = typeof definition === 'function' ? definition() : definition;
  const hasOptions = Array.isArray(sheet.options);
  const options = hasOptions ? sheet.options : [];

  useEffect(() => {
    if (!hasOptions) Logger.error('Actionsheet called with no options!');
  }, [hasOptions]);

  const choose = ({ action, shouldClose }: ActionSheetOption) => {
    action?.();
    if (shouldClose) onClose();
  };
  const cancel = () => {
    // Its turn comes when the sheet has left the store.
    if (typeof definition !== 'function' && definition.onCancel) setTimeout(definition.onCancel);
    onClose();
  };

  const isMirrored = options.length > 0 && options.every(({ text }) => isRTL(text));
  return (
    <View style={styles.backdrop}>
      <ScrollView
        alwaysBounceVertical={false}
        // The keyboard may still be open, and would take the first press.
        keyboardShouldPersistTaps="handled"
        style={[styles.list, { maxHeight: height - 150 }]}>
        {sheet.header && (
          <>
            <Row option={{ text: sheet.header.text, textStyle: styles.header }} />
            <View style={styles.separator} />
          </>
        )}
        {options.map((option, index) => (
          <Fragment key={option.id}>
            {index > 0 && <View style={styles.separator} />}
            <Row option={option} isMirrored={isMirrored} onPress={() => choose(option)} />
          </Fragment>
        ))}
      </ScrollView>
      {(sheet.hasCancelButton || !hasOptions) && <Row option={{ text: t('action_sheets.cancel') }} onPress={cancel} />}
      <ArrivalCover duration={300} content={definition} />
    </View>
  );
}

type RowProps = { option: Omit<ActionSheetOption, 'id'>; isMirrored?: boolean; onPress?: () => void };

function Row({ option, isMirrored = false, onPress }: RowProps) {
  const { text, textStyle, testID, color = vardumColors.black, iconName, awesomeIconName } = option;
  const name = iconName ?? awesomeIconName;
  const isAwesomeIcon = iconName === undefined;
  const hasIcon = name !== undefined && onPress !== undefined;
  const content = (
    <>
      {option.picture && <Picture source={{ uri: option.picture }} style={styles.picture} />}
      {hasIcon && (
        <ShareTypeIcon
          iconName={name}
          isAwesomeIcon={isAwesomeIcon}
          iconWeight={option.awesomeIconWeight}
          iconSize={option.iconSize ?? option.awesomeIconSize ?? 19}
          color={color}
          iconStyle={option.iconStyle}
          style={option.iconWrapperStyle}
          // The row is pressed as a whole, and its text says what for.
          aria-hidden
          tabIndex={-1}
          onPress={onPress}
        />
      )}
      <Text
        center
        size={16}
        lineHeight={30}
        testID="actionSheetItemText"
        style={[
          styles.label,
          (hasIcon || option.picture) && (isMirrored ? styles.right : styles.left),
          textStyle,
          option.color !== undefined && { color },
        ]}>
        {text}
      </Text>
    </>
  );
  const style = [turnedRow(isMirrored), styles.item, !hasIcon && !option.picture && styles.centred];
  return (
    <View style={styles.row}>
      {onPress ? (
        <Touchable hitSlop={0} onPress={onPress} testID={testID} style={style}>
          {content}
        </Touchable>
      ) : (
        <View style={style}>{content}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'flex-end',
    paddingHorizontal: 15,
    paddingBottom: 20,
    backgroundColor: vardumColors.paleBlack,
  },
  list: { flexGrow: 0, marginBottom: 20, borderRadius: 10, backgroundColor: vardumColors.white },
  row: { borderRadius: 10, backgroundColor: vardumColors.white },
  item: { gap: 20, minHeight: 60, paddingVertical: 8, paddingHorizontal: 20 },
  centred: { justifyContent: 'center' },
  picture: { width: 24, height: 24, borderRadius: 12 },
  label: { flexShrink: 1, minWidth: 0 },
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
  header: { fontSize: 14, color: vardumColors.buttonGrey },
  separator: { height: 1, backgroundColor: vardumColors.disabledGrey },
});
