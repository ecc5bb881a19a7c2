import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { getStartAndEndTimeFormatted } from '@/components/shared/entity/texts/dealTexts';
import { once } from '@/core/collections';
import { vardumColors } from '@/core/tokens';
import { dateTimeSelectorModes } from '@/core/vocabulary/events';
import { editModes } from '@/core/vocabulary/interface';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppSelector } from '@/store/hooks';
import { selectIsAppAdmin } from '@/store/selectors/member';
import { analytics } from '@/telemetry/analytics';

import { DealHeader } from './DealHeader';
import {
  getLatestEnd,
  getPresetPeriod,
  getPublication,
  isFutureDate,
  MAX_DURATION,
  readPickedPeriod,
  type DealPeriod,
  type PresetDuration,
} from './dealPeriod';
import { readDeal, type DealEditorProps } from './dealSteps';
import type { PostEditorForm } from '../contract';
import type { DatesEditorProps } from '../DatesPicker/DatesEditor';

const { startDate, endDate } = dateTimeSelectorModes;

/** From when until when the deal holds: one of the presets, or dates of the member's own choice. */
export function useDealPeriod(props: DealEditorProps, onSet: (form: PostEditorForm) => void) {
  const { mode, form, postData, isUpdateDuration = false, updateForm, updateTemplateData } = props;
  const { t } = useTexts();
  const isAdmin = useAppSelector(selectIsAppAdmin);
  const [preset, setPreset] = useState<PresetDuration>();
  const picked = useRef<DealPeriod>({});
  const hasPicked = useRef(isUpdateDuration);
  const { startTime, endTime } = readDeal(form);
  const isEdited = mode === editModes.EDIT;
  const stored = isEdited ? postData.templateData : undefined;

  const set = (period: DealPeriod, chosenPreset?: PresetDuration) => {
    setPreset(chosenPreset);
    updateTemplateData(period);
    updateForm(getPublication(period), onSet);
  };

  const keepPicked = (dates: Parameters<typeof readPickedPeriod>[0]) => {
    picked.current = readPickedPeriod(dates, stored);
  };
  const canMoveStart = isAdmin && (!isEdited || isFutureDate(stored?.startTime));
  const picker: DatesEditorProps = {
    startDate: startTime ?? '',
    endDate: endTime ?? '',
    color: vardumColors.lightIndigo,
    focusOn: canMoveStart ? startDate : endDate,
    disabledFields: canMoveStart ? [] : [startDate],
    getMaxDate: chosen =>
      chosen.selectorMode === endDate ? getLatestEnd(isEdited ? undefined : chosen.startDate) : undefined,
    onInitialDatesUpdate: isEdited ? undefined : keepPicked,
    onUpdateDates: dates => {
      hasPicked.current = true;
      keepPicked(dates);
    },
  };

  /** A date that was cleared stays as it was. */
  const savePicked = () =>
    set({ startTime: picked.current.startTime ?? startTime, endTime: picked.current.endTime ?? endTime });
  const renderHeader = (onSave: () => void, onBack?: () => void) => (
    <>
      <DealHeader
        renderHeader={props.renderHeader}
        headerTitle={t(`post_editor.deal.preview.duration_modal.header.${isEdited ? 'edit' : 'create'}`)}
        submitButtonText={t('common.buttons.save')}
        onSubmit={onSave}
        onBack={onBack}
      />
      <MaximumHint />
    </>
  );

  return {
    text: preset
      ? t(`post_editor.deal.preview.duration_modal.${preset}`)
      : startTime && endTime
        ? getStartAndEndTimeFormatted(startTime, endTime)
        : '',
    choosePreset: (type: PresetDuration) => set(getPresetPeriod(type), type),
    picker,
    renderHeader,
    savePicked,
    openPicker: () => {
      keyboard.dismiss();
      // What was picked before and not saved doesn't count.
      picked.current = {};
      const close = once(() => navigationService.goBack());
      const save = once(() => {
        savePicked();
        close();
      });
      const params = {
        ...picker,
        title: t('post_editor.dates_editor.header'),
        headerComponent: renderHeader(save, close),
      };
      // A second press finds the first one's screen.
      navigationService.navigate(screenNames.DatesPicker, params, { noPush: true });
    },
    reportChange: () => {
      if (hasPicked.current) analytics.actionEvents.extendDealDuration({ id: postData.id }).dispatch();
      hasPicked.current = false;
    },
  };
}

function MaximumHint() {
  const { t } = useTexts();
  return (
    <View style={styles.place}>
      <View style={styles.hint}>
        <TranslatedText size={13} color={vardumColors.b30}>
          {t('post_editor.deal.preview.duration_modal.maximum_hint', { numberOfMonths: MAX_DURATION })}
        </TranslatedText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { paddingTop: 15, paddingHorizontal: 15, backgroundColor: vardumColors.white },
  hint: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 35,
    borderRadius: 10,
    backgroundColor: vardumColors.paleGreyTwo,
  },
});
