import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useAnimation } from '@/components/kit/hooks/useAnimation';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import type { ScrollHandle } from '@/components/kit/inputs/keyboardAwareScrollViewProps';
import type { PageEditorProps } from '@/components/shared/PageEditor';
import { vardumColors } from '@/core/tokens';
import { editModes } from '@/core/vocabulary/interface';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { getPage } from '@/store/actions/pageActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectPage } from '@/store/selectors/entities';

import { readContacts } from './pageChoice';
import { PageDetailsStep } from './PageDetailsStep';
import { PageTitleStep } from './PageTitleStep';
import { findMissing, isClaimNeeded } from './submitRules';
import { usePageChoice } from './usePageChoice';
import { useWebsitePicture } from './useWebsitePicture';

/** First the page is named or found, then comes what is still to be known of it. */
export function PageEditor({ ref, ...props }: PageEditorProps) {
  const { type, mode, form, renderHeader, withBottomButton = false, onSubmit } = props;
  const { t } = useTexts();
  const { width } = useWindowDimensions();
  const ownedByYou = useAppSelector(state => selectPage(state, form.pageId)?.ownedByYou);
  /** The host may have shown something else since the member has chosen. */
  const [isChosen] = useState('isNewPage' in form);
  const [isEdited] = useState(() => mode === editModes.EDIT || (Boolean(form.pageId) && !isChosen));
  const [step, setStep] = useState<'title' | 'details'>(isEdited || isChosen ? 'details' : 'title');
  /** The fields of the second step begin anew with each choice. */
  const [choices, setChoices] = useState(isEdited || isChosen ? 1 : 0);
  const [hasErrors, setHasErrors] = useState(false);
  const scroller = useRef<ScrollHandle>(null);
  useEditedPage(props, isEdited);
  const takeWebsitePicture = useWebsitePicture(props);

  const offset = step === 'title' ? 0 : -width;
  const translateX = useAnimation({ initialValue: offset, value: offset, duration: 300 });

  const { choose, isChoosing } = usePageChoice(props, () => {
    setChoices(count => count + 1);
    setStep('details');
  });
  const goBack = () => {
    setHasErrors(false);
    setStep('title');
  };
  const canGoBack = step === 'details' && !isEdited;
  useImperativeHandle(ref, () => ({
    stepBack: () => {
      if (canGoBack) goBack();
      return canGoBack;
    },
  }));

  const missing = findMissing(type, form, ownedByYou);
  const { submit, isBusy } = useSubmit(() => {
    keyboard.dismiss();
    setHasErrors(missing.length > 0);
    if (missing.length === 0) return onSubmit();
    scroller.current?.showMissing();
    return undefined;
  });
  const canSubmit = step === 'details' && !isClaimNeeded(type, form);
  const submitText = t(`page.create.part2.${isEdited ? 'save_button' : `submit_button.${type}`}`);

  return (
    <View style={styles.editor}>
      {renderHeader?.({
        isWithSubmitButton: canSubmit,
        isSubmitEnabled: true,
        isSubmitting: isBusy,
        submitButtonText: submitText,
        onSubmit: () => void submit(),
      })}
      <Animated.View style={[styles.steps, { width: 2 * width, transform: [{ translateX }] }]}>
        <View aria-hidden={step !== 'title'} style={[{ width }, step !== 'title' && styles.away]}>
          {!isEdited && <PageTitleStep {...props} isChoosing={isChoosing} onChoose={item => void choose(item)} />}
        </View>
        <View aria-hidden={step !== 'details'} style={[{ width }, step !== 'details' && styles.away]}>
          {choices > 0 && (
            <PageDetailsStep
              {...props}
              key={choices}
              scroller={scroller}
              ownedByYou={ownedByYou}
              missing={hasErrors ? missing : []}
              onWebsiteWritten={takeWebsitePicture}
              onBack={isEdited ? undefined : goBack}
              submitButton={withBottomButton && canSubmit ? { text: submitText, isBusy, onPress: submit } : undefined}
            />
          )}
        </View>
      </Animated.View>
    </View>
  );
}

/** Of a page that is edited, the form's owner may not know all. */
function useEditedPage({ form: { pageId }, updateForm }: PageEditorProps, isEdited: boolean) {
  const dispatch = useAppDispatch();
  const load = useEffectEvent(async () => {
    if (!isEdited || !pageId) return;
    const { page } = await dispatch(getPage({ pageId, resetData: false }));
    updateForm({ ...readContacts(page), translatedLanguage: page.translatedLanguage });
  });
  useEffect(() => {
    // The request reports its own failure; what the form holds stays.
    load().catch(() => undefined);
  }, []);
}

const styles = StyleSheet.create({
  editor: { flex: 1, overflow: 'hidden', backgroundColor: vardumColors.white },
  steps: { flex: 1, flexDirection: 'row' },
  away: { pointerEvents: 'none' },
});
