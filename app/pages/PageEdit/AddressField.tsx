import { LocationInput } from '@/components/kit/inputs/LocationInput';
import { ChosenField } from '@/components/shared/forms/ChosenField';
import { useTexts } from '@/i18n/useTexts';

type Props = {
  value: string;
  onChange: (address: { value: string; googlePlaceId: string | undefined }) => void;
};

/** The address of a page, which is looked up on another screen. */
export function AddressField({ value, onChange }: Props) {
  const { t } = useTexts();
  return (
    <LocationInput
      onAddressChosen={({ value: chosen, googlePlaceId }) => onChange({ value: chosen, googlePlaceId })}
      onClearAddress={() => onChange({ value: '', googlePlaceId: '' })}
      renderInput={({ onPress, onClear }) => (
        <ChosenField
          label={t('page.main_form.address_line_1_input_label')}
          value={value}
          onPress={onPress}
          onClear={onClear}
          testID="pageAddress"
        />
      )}
    />
  );
}
