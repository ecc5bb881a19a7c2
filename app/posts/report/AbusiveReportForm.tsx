import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { useUntilOnShow } from '@/components/kit/hooks/useUntilOnShow';
import { CheckboxWithText } from '@/components/kit/inputs/CheckboxWithText';
import { KeyboardAwareScrollView } from '@/components/kit/inputs/KeyboardAwareScrollView';
import { Text } from '@/components/kit/texts/Text';
import { AfterReportModal } from '@/components/shared/modals/AfterReportModal';
import { TextArea } from '@/components/shared/TextArea/TextArea';
import { capitalize } from '@/core/collections';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useUnsavedWork } from '@/shell/navigation/unsavedWork';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { useAppDispatch } from '@/store/hooks';
import { apiCommand } from '@/store/requests/apiCommand';
import { analytics } from '@/telemetry/analytics';

/** Asks what is wrong with something, for those who look after the community. */
export function AbusiveReportForm({ route }: Pick<ScreenProps<'AbusiveReportForm'>, 'route'>) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const { key, params } = route;
  const { formSheet, entityId, entityType } = params;
  const reasons = useNeededParam(formSheet?.options, route) ?? [];
  const [reason, setReason] = useState(reasons[0]);
  const [description, setDescription] = useState('');
  const [isDescriptionMissed, setIsDescriptionMissed] = useState(false);
  useUnsavedWork(description !== '');

  const untilOnShow = useUntilOnShow();
  const { submit, isBusy } = useSubmit(async () => {
    if (!description) return setIsDescriptionMissed(true);
    const report = { entityType, entityId, reportType: reason?.type, description };
    const reportTypeName = reason?.text;
    analytics.actionEvents.abusiveReportSubmission({ ...params, ...report, reportTypeName }).dispatch();
    await dispatch(apiCommand('reports.create', report));
    AfterReportModal.showAlert();
    await untilOnShow();
    navigationService.goBack({ key });
  });

  const names = { entityType: capitalize(entityType) };
  return (
    <KeyboardAwareScrollView extraHeight={230} keyboardDismissMode="on-drag" style={styles.page}>
      <Text bold alignLocale size={24} lineHeight={30} role="heading" style={styles.title}>
        {t('abusive_reports.header', names)}
      </Text>
      <Text alignLocale size={16} lineHeight={22} color={vardumColors.b60} style={styles.subTitle}>
        {t('abusive_reports.sub_header', names)}
      </Text>
      {reasons.map(each => (
        <CheckboxWithText
          key={each.id}
          text={each.text}
          value={each.type === reason?.type}
          action={() => setReason(each)}
        />
      ))}
      <View style={styles.form}>
        <TextArea
          value={description}
          onChange={setDescription}
          placeholder={t('abusive_reports.desc_placeholder')}
          defaultHeight={90}
          style={[styles.description, isDescriptionMissed && styles.missed]}
          testID="reportDescription"
        />
        <NewTextButton
          size="big50"
          busy={isBusy}
          customColor={description ? vardumColors.red : vardumColors.red50}
          onPress={() => void submit()}
          textStyle={styles.buttonText}
          testID="sendReportButton">
          {t('abusive_reports.button')}
        </NewTextButton>
      </View>
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: vardumColors.white },
  title: { marginTop: 15, marginHorizontal: 15 },
  subTitle: { marginTop: 5, marginBottom: 25, marginHorizontal: 15 },
  form: { gap: 20, paddingTop: 10, paddingHorizontal: 15, paddingBottom: 30 },
  description: { padding: 10, borderWidth: 1, borderRadius: 10, borderColor: vardumColors.b90 },
  missed: { borderColor: vardumColors.red },
  buttonText: { color: vardumColors.white },
});
