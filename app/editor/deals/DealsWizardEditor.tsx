import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { KeyboardAwareScrollView } from '@/components/kit/inputs/KeyboardAwareScrollView';
import type { ScrollHandle } from '@/components/kit/inputs/keyboardAwareScrollViewProps';
import { ArrivalCover } from '@/components/kit/layout/ArrivalCover';
import { without } from '@/core/collections';
import { editModes } from '@/core/vocabulary/interface';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { useAppSelector } from '@/store/hooks';
import { selectNationalityGroup } from '@/store/selectors/member';
import { analytics } from '@/telemetry/analytics';

import { CustomizeStep } from './CustomizeStep';
import { DealHeader } from './DealHeader';
import { findErrors, type DealEditorProps, type DealField, type DealStep } from './dealSteps';
import { PreviewStep } from './PreviewStep';
import { RedeemStep } from './RedeemStep';
import { isTakenOver, useDealPage } from './useDealPage';
import { useDealPeriod } from './useDealPeriod';
import { DatesEditor } from '../DatesPicker/DatesEditor';
import { isPostChanged } from '../postChanges';
import { nationalityPostIn } from '../postTo/postToValues';

/** Of a page, a group ... on whose screen the editor was opened. */
type OpenerParams = { entityId?: string; data?: { entityId?: string } };

/** A deal is written in three steps: who offers it and where it is redeemed, what it is, and how it will look. */
export function DealsWizardEditor(props: DealEditorProps) {
  const { ref, mode, form, postData, isUpdateDuration = false, onSubmit } = props;
  const { t } = useTexts();
  const isEdited = mode === editModes.EDIT;
  const [step, setStep] = useState<DealStep>(isUpdateDuration ? 'preview' : isEdited ? 'customize' : 'redeem');
  /** Of the fields below, since the member wanted to go on. */
  const [errors, setErrors] = useState(() => (isEdited ? findErrors(step, props) : []));
  const scroller = useRef<ScrollHandle>(null);
  const nationalityGroup = useAppSelector(selectNationalityGroup);

  const begin = useEffectEvent(() => {
    if (isEdited || isTakenOver(form)) return;
    const { screenNameBeforeEditorShow: previousScreenName, screenParamsBeforeEditorShow } = props;
    const opener: OpenerParams = screenParamsBeforeEditorShow ?? {};
    const entityId = opener.entityId ?? opener.data?.entityId;
    props.updatePostIn(nationalityPostIn(nationalityGroup));
    analytics.actionEvents.clickedOnCreateDeal({ previousScreenName, entityId }).dispatch();
  });
  useEffect(() => begin(), []);

  const check = (checked = form) => {
    const found = findErrors(step, { ...props, form: checked });
    setErrors(found);
    scroller.current?.showMissing();
    return found.length === 0;
  };
  const setFieldValid = (field: DealField, isValid = true) =>
    setErrors(known => (isValid ? without(known, field) : [...without(known, field), field]));
  const open = (next: DealStep) => {
    keyboard.dismiss();
    setErrors([]);
    setStep(next);
  };

  useDealPage(props, () => setErrors([]));
  const period = useDealPeriod(props, check);

  const before: Partial<Record<DealStep, DealStep>> = isUpdateDuration
    ? {}
    : { preview: 'customize', ...(!isEdited && { customize: 'redeem' }) };
  const previous = before[step];
  const goBack = previous ? () => open(previous) : props.leaveDeal;
  const isChanged = useAppSelector(({ urlScraping }) => isEdited && isPostChanged(props, urlScraping));
  useImperativeHandle(ref, () => ({
    isSubmitEnabled: () => isChanged,
    stepBack: () => {
      goBack?.();
      return goBack !== undefined;
    },
  }));

  if (isUpdateDuration) {
    const save = () => {
      period.savePicked();
      period.reportChange();
      onSubmit();
    };
    return (
      <>
        {period.renderHeader(save)}
        <DatesEditor {...period.picker} />
      </>
    );
  }

  const goOn: Record<DealStep, () => void> = {
    redeem: () => open('customize'),
    customize: () => {
      const { id, name } = { ...form.page, ...postData.page };
      analytics.actionEvents.clickedOnPreviewDeal({ pageId: id ?? form.pageId, pageName: name }).dispatch();
      open('preview');
    },
    preview: () => {
      if (isEdited) period.reportChange();
      onSubmit();
    },
  };
  const stepProps = { ...props, errors, setFieldValid };
  return (
    <>
      <DealHeader
        renderHeader={props.renderHeader}
        headerTitle={t(`post_editor.deal.${step}.header`)}
        submitButtonText={t(`post_editor.deal.${step}.next`)}
        isSubmitEnabled={step !== 'redeem' || findErrors(step, props).length === 0}
        onSubmit={() => check() && goOn[step]()}
        onBack={goBack}
      />
      <KeyboardAwareScrollView
        key={step}
        ref={scroller}
        alwaysBounceVertical={false}
        contentContainerStyle={styles.content}
        testID="DealsWizardEditor">
        {step === 'redeem' && <RedeemStep {...stepProps} />}
        {step === 'customize' && <CustomizeStep {...stepProps} />}
        {step === 'preview' && <PreviewStep {...stepProps} period={period} />}
      </KeyboardAwareScrollView>
      <ArrivalCover duration={400} content={step} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 20, paddingBottom: 40 },
});
