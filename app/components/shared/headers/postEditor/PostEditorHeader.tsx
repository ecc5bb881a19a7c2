import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useComponentSize } from '@/components/kit/hooks/useComponentSize';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Spinner } from '@/components/kit/states/Spinner';
import { Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import { uiConstants, vardumColors } from '@/core/tokens';
import { postTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

import { BetweenSides } from '../BetweenSides';
import { HeaderStatusBar } from '../HeaderStatusBar';
import { firstRow, offsetFromTop } from './offsetFromTop';
import { PublishingRow, type PublishingProps } from './PublishingRow';
import { UploadErrorToast, type ToastProps } from './UploadErrorToast';
import { UploadsHeader } from './UploadProgressHeader';

export type PostEditorHeaderProps = PublishingProps &
  ToastProps & {
    /** A post type, "event" or "list". */
    postType?: string;
    /** In place of the type's name. */
    headerTitle?: string;
    /** Opens and closes the list of post types. */
    onPostTypePress?: () => void;
    isPickerHidden?: boolean;
    /** Of these it is the title alone that goes; both buttons stay. */
    isButtonsAndTitleHidden?: boolean;
    /** Hides who writes and who will see it. */
    isMiddleSectionHidden?: boolean;
    isWithCancelButton?: boolean;
    renderCancelButton?: (onClose?: () => void) => ReactNode;
    cancelButtonText?: string;
    /** Without it, cancelling goes back. */
    onClose?: () => void;
    isWithSubmitButton?: boolean;
    isSubmitEnabled?: boolean;
    submitButtonText?: string;
    onSubmit?: () => void;
    onDisabledSubmitClick?: () => void;
    /** What was submitted is on its way. */
    isSubmitting?: boolean;
    uploadIds?: readonly string[];
    /** The submission waits for the uploads, and their progress is all there is to see. */
    isUploading?: boolean;
    themeColor?: string;
    forceLTR?: boolean;
  };

/** The top of every editor. It decides nothing: the editor below says whether there is something to submit. */
export function PostEditorHeader(props: PostEditorHeaderProps) {
  const { themeColor = vardumColors.green, isMiddleSectionHidden = false } = props;
  return (
    <>
      {props.isUploading && props.uploadIds ? (
        <UploadsHeader uploadIds={props.uploadIds}>
          <CancelButton {...props} themeColor={themeColor} />
        </UploadsHeader>
      ) : (
        <>
          <HeaderStatusBar barStyle="dark-content" />
          <FirstRow {...props} themeColor={themeColor} />
          {!isMiddleSectionHidden && <PublishingRow {...props} themeColor={themeColor} />}
        </>
      )}
      {/* It comes down on a change alone, so it has to be there before an upload fails. */}
      <UploadErrorToast {...props} />
    </>
  );
}

type RowProps = PostEditorHeaderProps & { themeColor: string };

function FirstRow(props: RowProps) {
  const { isWithCancelButton = true, isWithSubmitButton = true, renderCancelButton, forceLTR = false } = props;
  const { t } = useTexts();
  const [cancelSize, measureCancel] = useComponentSize();
  const [submitSize, measureSubmit] = useComponentSize();

  const isRightToLeft = !forceLTR && isRTL(t('post_editor.post_button'));
  const cancelWidth = (isWithCancelButton && !renderCancelButton && cancelSize?.width) || 0;
  const submitWidth = (isWithSubmitButton && submitSize?.width) || 0;
  const [leftWidth, rightWidth] = isRightToLeft ? [submitWidth, cancelWidth] : [cancelWidth, submitWidth];

  return (
    <View style={[styles.row, turnedRow(isRightToLeft)]}>
      {isWithCancelButton &&
        (renderCancelButton?.(props.onClose) ?? <CancelButton {...props} onLayout={measureCancel} />)}
      <View style={styles.middle}>
        <BetweenSides leftWidth={leftWidth} rightWidth={rightWidth}>
          <Title {...props} isRightToLeft={isRightToLeft} />
        </BetweenSides>
      </View>
      {isWithSubmitButton && <SubmitButton {...props} onLayout={measureSubmit} />}
    </View>
  );
}

type MeasuredProps = RowProps & { onLayout?: ReturnType<typeof useComponentSize>[1] };

function CancelButton({ cancelButtonText, onClose, themeColor, onLayout }: MeasuredProps) {
  const { t } = useTexts();
  return (
    <Touchable
      hitSlop={uiConstants.BTN_HITSLOP_15}
      onPress={onClose ?? (() => navigationService.goBack())}
      onLayout={onLayout}
      testID="postEditorHeaderCloseButton">
      <Text size={16} lineHeight={20} color={themeColor}>
        {cancelButtonText ?? t('common.buttons.cancel')}
      </Text>
    </Touchable>
  );
}

function SubmitButton({ submitButtonText, isSubmitEnabled = false, isSubmitting, ...props }: MeasuredProps) {
  const { onSubmit, onDisabledSubmitClick, themeColor, onLayout } = props;
  const { t } = useTexts();
  return (
    <Touchable
      activeOpacity={isSubmitEnabled ? undefined : 1}
      aria-disabled={!isSubmitEnabled}
      aria-busy={isSubmitting}
      hitSlop={uiConstants.BTN_HITSLOP_15}
      onPress={isSubmitEnabled ? onSubmit : onDisabledSubmitClick}
      onLayout={onLayout}
      testID="postEditorSubmitCommand">
      <Text bold size={16} lineHeight={20} color={isSubmitEnabled ? themeColor : vardumColors.b70}>
        {submitButtonText ?? t('post_editor.post_button')}
      </Text>
      {isSubmitting && <Spinner center color={themeColor} style={styles.busy} />}
    </Touchable>
  );
}

function Title({ isRightToLeft, ...props }: RowProps & { isRightToLeft: boolean }) {
  const { postType, headerTitle, onPostTypePress, isPickerHidden, isButtonsAndTitleHidden, themeColor } = props;
  const { t } = useTexts();
  if (isButtonsAndTitleHidden) return null;

  const typeName = postType
    ? t(`post_editor.post_type_definitions.${postType}.text`, {
        defaultValue: t('post_editor.post_type_definitions.statusUpdate.text'),
      })
    : t('post_editor.create_post_title');
  const title = (
    <Text bold size={16} lineHeight={20} numberOfLines={1} color={vardumColors.b30} role="heading" style={styles.title}>
      {headerTitle ?? (postType === postTypes.ACTIVATION ? '' : typeName)}
    </Text>
  );
  if (!postType || !onPostTypePress) return title;
  return (
    <Touchable
      aria-expanded={!isPickerHidden}
      onPress={onPostTypePress}
      style={[turnedRow(isRightToLeft), styles.toggle]}
      testID="postEditorTypeToggle">
      {title}
      <AwesomeIcon name={isPickerHidden ? 'sort-down' : 'sort-up'} weight="solid" size={16} color={themeColor} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    height: offsetFromTop,
    paddingTop: firstRow.paddingTop,
    paddingBottom: firstRow.paddingBottom,
    paddingHorizontal: 15,
    borderBottomWidth: firstRow.border,
    borderBottomColor: vardumColors.b90,
    backgroundColor: vardumColors.white,
    zIndex: 1,
  },
  middle: { flex: 1, flexDirection: 'row', marginHorizontal: 10 },
  title: { flexShrink: 1 },
  toggle: { gap: 6, height: firstRow.height, maxWidth: '100%' },
  busy: { backgroundColor: vardumColors.white },
});
