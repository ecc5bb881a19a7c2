import { dateAndTimeFormats } from '@/core/vocabulary/dates';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

import { ChosenField } from './ChosenField';
import type { TypeEditorProps } from '../../contract';
import type { ChosenTexts } from '../../DatesPicker/DatesEditor';

/** When the post is published; without a date, that is at once. */
export function PublishDateField({
  form: { scheduledDate },
  updateForm,
}: Pick<TypeEditorProps, 'form' | 'updateForm'>) {
  const { t, dates } = useTexts();
  const openDates = () =>
    navigationService.navigate(screenNames.DatesPicker, {
      startDate: scheduledDate ?? '',
      title: t('post_editor.dates_editor.schedule_post_header'),
      startDateOnly: true,
      mode: 'datetime',
      saveAction: ({ startDate }: ChosenTexts) => updateForm({ scheduledDate: startDate }),
    });
  return (
    <ChosenField
      isOneLine
      text={dates.getFormattedDateAndTime(scheduledDate, dateAndTimeFormats.dateTimeWithYear)}
      placeholder={t('post_editor.publish_date_header')}
      onPress={openDates}
      testID="publishDate"
    />
  );
}
