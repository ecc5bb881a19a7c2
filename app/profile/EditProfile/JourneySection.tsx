import { StyleSheet, View } from 'react-native';

import { ChosenField } from '@/components/shared/forms/ChosenField';
import { FormSection } from '@/components/shared/forms/FormSection';
import { FormTitle } from '@/components/shared/forms/FormTitle';
import { getExplicitDate } from '@/core/dates/calendar';
import { destinationPartitionLevel } from '@/core/vocabulary/members';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectCommunity } from '@/store/selectors/member';

import type { ProfileForm } from './profileForm';
import type { Journey } from './useJourney';

type Props = { form: ProfileForm; journey: Journey; openCountryPicker: () => void; editArrival: () => void };

/** Where the member comes from, lives now, and since when. The community decides how exactly it is asked. */
export function JourneySection({ form, journey, openCountryPicker, editArrival }: Props) {
  const { t, dates } = useTexts();
  const isCityAPart = useAppSelector(selectCommunity)?.destinationPartitionLevel === destinationPartitionLevel.CITY;
  const label = (key: string) => t(`profile.edit.my_journey.${key}`);
  return (
    <FormSection>
      <FormTitle>{label('title')}</FormTitle>
      <View style={styles.fields}>
        {journey.isBoundless && (
          <ChosenField
            label={label('origin_label')}
            value={form.originCountry.name}
            onPress={openCountryPicker}
            onClear={journey.clearCountry}
            testID="originCountryField"
          />
        )}
        <ChosenField
          label={label(journey.isBoundless ? 'from_city_label' : 'origin_label')}
          value={form.origin.value}
          onPress={journey.chooseOrigin}
          onClear={journey.clearOrigin}
          testID="originField"
        />
        {!isCityAPart && (
          <ChosenField
            label={label('current_city_label')}
            value={form.currentlyLiveInCity.value}
            isBusy={journey.isMatchingCommunity}
            onPress={journey.chooseCity}
            onClear={journey.clearCity}
            testID="currentCityField"
          />
        )}
        {journey.hasNeighborhoods && (
          <ChosenField
            label={label(isCityAPart ? 'current_city_label' : 'current_label')}
            value={form.currentlyLiveIn.value}
            onPress={journey.chooseNeighborhood}
            onClear={journey.clearNeighborhood}
            testID="neighborhoodField"
          />
        )}
        <ChosenField
          label={label('arrival_date_header')}
          value={dates.translateDate(getExplicitDate(form.journeyArrivedDate))}
          onPress={editArrival}
          testID="arrivalDateField"
        />
      </View>
    </FormSection>
  );
}

const styles = StyleSheet.create({ fields: { gap: 5 } });
