import { useState } from 'react';

import { getFlatISODate } from '@/core/dates/calendar';
import type { ChosenAddress, AddressSearch } from '@/core/records/search';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';
import { initSearchAddress } from '@/store/actions/searchAddressActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectMember } from '@/store/selectors/member';

/** Where the member comes from and lives, by name; the ids are those of places that were chosen here. */
export type Journey = {
  origin?: string | null;
  originGoogleId?: string;
  currentlyLiveIn?: string | null;
  currentlyLiveInId?: string;
  arrivedDate?: string | null;
};

const beforeComma = (place: string) => place.split(',')[0] ?? place;

/** What the member's profile says of the way here, and the screens on which one changes it. */
export function useJourney() {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const { journey, community } = useAppSelector(selectMember) ?? {};
  const [changes, setChanges] = useState<Journey>({});
  const change = (change: Journey) => setChanges(before => ({ ...before, ...change }));

  const choosePlace = (search: Partial<AddressSearch>, onAddressChosen: (address: ChosenAddress) => void) => {
    keyboard.dismiss();
    dispatch(initSearchAddress(search));
    navigationService.navigate(screenNames.SearchAddress, { onAddressChosen });
  };
  const chooseOrigin = () => {
    const country = journey?.originCountry?.placeSearchCountryFilter ?? community?.placeSearchCountryFilter;
    choosePlace({ country, types: '(cities)' }, ({ value, googlePlaceId: originGoogleId }) =>
      change({ origin: beforeComma(value), originGoogleId }),
    );
  };
  const chooseNeighborhood = () =>
    choosePlace({ isNeighborhoods: true }, ({ value: currentlyLiveIn, id: currentlyLiveInId }) =>
      change({ currentlyLiveIn, currentlyLiveInId }),
    );

  const { origin, currentlyLiveIn, arrivedDate }: Journey = { ...journey, ...changes };
  const chooseDate = () => {
    keyboard.dismiss();
    navigationService.navigate(screenNames.EditProfileDate, {
      data: { date: arrivedDate },
      dataFields: ['journeyArrivedDate'],
      saveAction: ({ journeyArrivedDate }) =>
        change({ arrivedDate: journeyArrivedDate && getFlatISODate(journeyArrivedDate) }),
      header: t('profile.edit.my_journey.arrival_picker_header'),
      subHeader: t('profile.edit.my_journey.arrival_picker_subheader'),
    });
  };

  return {
    journey: { ...changes, origin, currentlyLiveIn, arrivedDate },
    /** Elsewhere the city is not divided. */
    hasNeighborhoods: Boolean(community?.destinationTagName),
    chooseOrigin,
    chooseNeighborhood,
    chooseDate,
  };
}
