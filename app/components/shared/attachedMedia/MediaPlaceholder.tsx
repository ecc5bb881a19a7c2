import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { CallToActionArea } from '@/components/kit/buttons/CallToActionArea';
import { commonStyles, vardumColors } from '@/core/tokens';
import { mediaTypes, type MediaType } from '@/core/vocabulary/media';
import { useTexts } from '@/i18n/useTexts';
import { openActionSheet } from '@/store/actions/generalActions';
import { useAppDispatch } from '@/store/hooks';

export type PlaceholderLook = {
  textStyle?: StyleProp<TextStyle>;
  backgroundColor?: string;
  borderColor?: string;
  iconColor?: string;
  iconName?: string;
  iconSize?: number;
};

export type PlaceholderProps = {
  /** Among the placeholders, from 0. */
  position: number;
  /** The text, or that of each placeholder. */
  ctaText?: string | ((position: number) => string | undefined);
  callToActionUIDefinitions?: PlaceholderLook;
  /** A look for each placeholder, in place of the common one. */
  getCallToActionUIDefinitionByChild?: (position: number) => PlaceholderLook;
  /** Of the text. */
  placeholderColor?: string;
  /** Asks whether it is to be a picture or a video. */
  isWithVideo?: boolean;
  isMultiple?: boolean;
  /** The place for the one picture that answers a question. */
  isForAnswer?: boolean;
  /** How many may be added. */
  maxFiles?: number;
  onAddMedia?: (type: MediaType, options?: { maxFiles?: number }) => void;
  style?: StyleProp<ViewStyle>;
};

/** Invites to add a picture. */
export function MediaPlaceholder({
  position,
  ctaText,
  callToActionUIDefinitions = {},
  getCallToActionUIDefinitionByChild,
  placeholderColor = vardumColors.placeholderGrey,
  isWithVideo = false,
  isMultiple = false,
  isForAnswer = false,
  maxFiles,
  onAddMedia,
  style,
}: PlaceholderProps) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const { textStyle, ...look } = getCallToActionUIDefinitionByChild?.(position) ?? callToActionUIDefinitions;
  const text =
    typeof ctaText === 'function' ? ctaText(position) : (ctaText ?? t('post_editor.preview_section.cta_title'));

  // The sheet closes first: what the choice opens may be a sheet too.
  const add = (type: MediaType) => void setTimeout(() => onAddMedia?.(type, { maxFiles }));
  const choose = () => {
    if (!isWithVideo) return add(mediaTypes.IMAGE);
    const row = (id: string, type: MediaType) => ({
      id,
      text: t(`image_picker.options.upload_${id}`),
      shouldClose: true,
      action: () => add(type),
    });
    const options = [row('images', mediaTypes.IMAGE), row('videos', mediaTypes.VIDEO)];
    dispatch(openActionSheet({ options, hasCancelButton: true }));
  };

  return (
    <CallToActionArea
      mediumWeight
      isSecondary={isMultiple || isForAnswer}
      text={text ?? ''}
      aria-label={text ? undefined : t('image_picker.options.upload_images')}
      iconName="camera"
      iconSize={isForAnswer ? 40 : 20}
      textColor={placeholderColor}
      {...(isForAnswer && answerLook)}
      {...look}
      textStyle={textStyle ?? (isForAnswer ? styles.answerText : styles.text)}
      onPress={choose}
      style={[style, isForAnswer && styles.answer]}
      testID="addMedia"
    />
  );
}

const answerLook = {
  iconColor: vardumColors.azure,
  borderColor: vardumColors.azure,
  backgroundColor: vardumColors.paleGreyTwo,
};

const styles = StyleSheet.create({
  text: { fontSize: 16, lineHeight: 30, textAlign: 'center' },
  answer: { ...commonStyles.smallShadow, gap: 10, height: undefined, minHeight: 300, marginHorizontal: 15 },
  answerText: { fontSize: 18, lineHeight: 22, fontWeight: 'bold', textAlign: 'center' },
});
