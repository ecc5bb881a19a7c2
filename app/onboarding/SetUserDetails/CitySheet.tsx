import { StyleSheet, View } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons';
import type { ChosenAddress, AddressHit } from '@/core/records/search';
import { uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { SearchHeader } from '@/search/SearchHeader';

import { SearchAddress } from '../SearchAddress';

type Props = {
  /** Offered until something is found. */
  topCities: readonly AddressHit[];
  onCityChosen: (city: ChosenAddress) => void;
  onClose: () => void;
};

/** Where the member looks for their city. */
export function CitySheet({ topCities, onCityChosen, onClose }: Props) {
  const { t } = useTexts();
  return (
    <View style={styles.sheet}>
      <SearchAddress
        defaultValues={topCities}
        onAddressChosen={onCityChosen}
        renderIcon={drawPin}
        keyboardVerticalOffset={uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT + 20 + PADDING_TOP}
        renderHeaderComponent={() => (
          <View style={styles.header}>
            <SearchHeader
              isOnboarding
              searchMode
              searchAddressMode
              isSearchIcon={false}
              searchPlaceholder={t('onboarding.set_user_details.destination_city_field.search_input_placeholder')}
              onPressClose={onClose}
            />
          </View>
        )}
      />
    </View>
  );
}

export const drawPin = () => <AwesomeIcon name="map-marker-alt" size={20} color={vardumColors.green} />;

const PADDING_TOP = 15;

const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    paddingTop: PADDING_TOP,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: vardumColors.white,
  },
  header: { flexDirection: 'row', paddingHorizontal: 15, paddingBottom: 10 },
});
