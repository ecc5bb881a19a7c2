import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { useUser } from '@/components/kit/hooks/useUser';
import { KeyboardAvoidingView } from '@/components/kit/inputs/KeyboardAvoidingView';
import { KeyboardAwareScrollView } from '@/components/kit/inputs/KeyboardAwareScrollView';
import { TextInput } from '@/components/kit/inputs/TextInput';
import { dropShadow } from '@/components/kit/layout/dropShadow';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { compact, isEqual, uniq } from '@/core/collections';
import type { ListItemRecord } from '@/core/records/community';
import { toPlainAmount } from '@/core/text/numbers';
import { commonStyles, uiConstants, vardumColors } from '@/core/tokens';
import { listFormTypes } from '@/core/vocabulary/lists';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { servicesQuery } from '@/store/requests/apiQuery';
import { selectList } from '@/store/selectors/entities';
import { slotPath } from '@/store/slots/paths';
import { analytics } from '@/telemetry/analytics';

import { getCurrencyOf } from './currencies';
import { CurrencySelector } from './CurrencySelector';
import { INPUT_HEIGHT } from './formStyles';
import { ListFormHeader } from './ListFormHeader';
import { getOriginCountry, getSourceCountry } from './transferCountries';
import { TransferCountrySelector } from './TransferCountrySelector';

export type TransferFormValues = {
  /** ISO 3166-1 numeric. */
  sourceCountryCode?: number;
  targetCountryCode?: number;
  sourceCurrencyCode?: string;
  targetCurrencyCode?: string;
  /** As typed. */
  sourceAmount: string;
};

type Props = {
  listId: string;
  /** What was submitted last. */
  initialValues?: TransferFormValues;
  /** Gives the list's items, whose pages name the providers. */
  loadItems: () => Promise<readonly ListItemRecord[]>;
  onSubmit: (values: TransferFormValues) => void;
  onBackPress: () => void;
};

/** Asks how much money goes where, and the list's providers for their offers. */
export function TransferMoney({ listId, initialValues, loadItems, onSubmit, onBackPress }: Props) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const isRightToLeft = useIsRightToLeft();
  const user = useUser();
  const quotes = useAppSelector(state => selectList(state, listId)?.quotes);
  const [values, setValues] = useState<TransferFormValues>(
    () =>
      initialValues ?? {
        sourceCountryCode: getSourceCountry(user),
        targetCountryCode: getOriginCountry(user),
        sourceCurrencyCode: getCurrencyOf(getSourceCountry(user)),
        targetCurrencyCode: getCurrencyOf(getOriginCountry(user)),
        sourceAmount: '',
      },
  );
  const change = (changes: Partial<TransferFormValues>) => setValues(current => ({ ...current, ...changes }));

  const { submit, isBusy } = useSubmit(async () => {
    keyboard.dismiss();
    const items = await loadItems();
    if (!quotes?.data || !isEqual(values, initialValues)) {
      const providerNames = uniq(compact(items.map(({ page }) => page?.serviceType)));
      const params = { providerNames, ...values, sourceAmount: toPlainAmount(values.sourceAmount) };
      const query = { domain: 'money', key: 'getTransferQuotes', params } as const;
      // The cards show the offers as they come; a failure has been reported, and another press asks again.
      dispatch(servicesQuery({ reducerStatePath: slotPath('lists', 'byId', listId, 'quotes'), query })).catch(() => {});
    }
    const formType = listFormTypes.TRANSFER_MONEY;
    analytics.actionEvents.listFormSubmission({ listId, formType, formData: values }).dispatch();
    onSubmit(values);
  });

  const canSubmit = Boolean(values.sourceAmount.trim() && values.sourceCurrencyCode && values.targetCurrencyCode);
  const say = (name: string) => t(`list.forms.transfer_money.${name}`);
  return (
    <KeyboardAvoidingView style={styles.screen}>
      <KeyboardAwareScrollView contentContainerStyle={styles.page}>
        <ListFormHeader
          withNewTag
          title={say('title')}
          subtitle={say('subtitle')}
          onBackPress={initialValues && onBackPress}
        />
        <View style={styles.fields}>
          <TransferFormField label={say('country_selection_label')}>
            <TransferCountrySelector
              value={values.targetCountryCode}
              onSelect={targetCountryCode =>
                change({ targetCountryCode, targetCurrencyCode: getCurrencyOf(targetCountryCode) })
              }
            />
          </TransferFormField>
          <View style={[turnedRow(isRightToLeft), styles.row]}>
            <View style={styles.wide}>
              <TransferFormField label={say('source_currency_selection_label')}>
                <AmountField
                  value={values.sourceAmount}
                  placeholder={say('source_currency_selection_placeholder')}
                  onChange={sourceAmount => change({ sourceAmount })}>
                  <CurrencySelector
                    name="sourceCurrency"
                    value={values.sourceCurrencyCode}
                    onSelect={sourceCurrencyCode => change({ sourceCurrencyCode })}
                  />
                </AmountField>
              </TransferFormField>
            </View>
            <View style={styles.narrow}>
              <TransferFormField label={say('target_currency_selection_label')}>
                <CurrencySelector
                  name="targetCurrency"
                  value={values.targetCurrencyCode}
                  onSelect={targetCurrencyCode => change({ targetCurrencyCode })}
                  style={styles.target}
                />
              </TransferFormField>
            </View>
          </View>
        </View>
        <NewTextButton
          size="big55"
          customColor={canSubmit ? vardumColors.lightIndigo : vardumColors.lightIndigo10}
          disabled={!canSubmit}
          busy={isBusy}
          onPress={() => void submit()}
          style={[styles.submit, canSubmit && dropShadow(vardumColors.lightIndigo, { opacity: 0.3, offsetY: 5 })]}
          textStyle={styles.submitText}
          testID="showOffersButton">
          {say('cta')}
        </NewTextButton>
      </KeyboardAwareScrollView>
    </KeyboardAvoidingView>
  );
}

const TransferFormField = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.field}>
    <Text alignLocale bold size={20} lineHeight={30} color={vardumColors.b30}>
      {label}
    </Text>
    {children}
  </View>
);

type AmountProps = { value: string; placeholder: string; onChange: (amount: string) => void; children: ReactNode };

/** It is typed from left to right in every language. */
const AmountField = ({ value, placeholder, onChange, children }: AmountProps) => (
  <TextInput
    forceLTR
    value={value}
    placeholder={placeholder}
    keyboardType="numeric"
    caretColor={vardumColors.lightIndigo}
    onChange={text => onChange(text ?? '')}
    containerStyle={styles.amount}
    containerFocusStyle={styles.focused}
    inputStyle={styles.amountText}
    testID="transferAmount">
    {children}
  </TextInput>
);

const box = {
  height: INPUT_HEIGHT,
  paddingHorizontal: 15,
  borderWidth: 1,
  borderRadius: 10,
  borderColor: vardumColors.transparent,
  backgroundColor: vardumColors.white,
  ...commonStyles.smallShadow,
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo },
  page: { flexGrow: 1, paddingBottom: 20 + uiConstants.FOOTER_MARGIN_BOTTOM },
  fields: { gap: 20, padding: 15 },
  field: { gap: 12 },
  row: { gap: 15 },
  wide: { flex: 1 },
  narrow: { minWidth: 100 },
  amount: { ...box, flexDirection: 'row', alignItems: 'center', gap: 10 },
  focused: { borderColor: vardumColors.lightIndigo },
  amountText: { flex: 1, minWidth: 0, fontSize: 16 },
  target: { ...box, justifyContent: 'center' },
  submit: { marginTop: 'auto', marginHorizontal: 15, width: 'auto', borderRadius: 10 },
  submitText: { fontSize: 16, fontWeight: 'bold', color: vardumColors.white },
});
