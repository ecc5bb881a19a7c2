import { isBoundlessEnabled } from '@/core/communityFeatures';
import { getCountryByCode } from '@/core/countries/countries';
import type { FilterValues } from '@/core/records/filter';
import type { ProfileRecord } from '@/core/records/member';
import type { AddressSearch, ChosenAddress } from '@/core/records/search';
import { destinationPartitionLevel } from '@/core/vocabulary/members';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { initSearchAddress } from '@/store/actions/searchAddressActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectMember } from '@/store/selectors/member';

import type { ProfileForm } from './profileForm';
import { useCityMatch } from './useCityMatch';

type Options = { profile: ProfileRecord; form: ProfileForm; change: (changes: Partial<ProfileForm>) => void };

const noOrigin = { value: null, googlePlaceId: null };
const noNeighborhood = { value: null, id: null };

/** The places of the form. One that lies in another goes with it. */
export function useJourney({ profile, form, change }: Options) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const { community, journey, nationalityGroup } = useAppSelector(selectMember) ?? {};
  /** Once the member has chosen a city of another community. */
  const newCommunity = form.community?.id === community?.id ? undefined : form.community;
  const searchCity = t('profile.edit.my_journey.search_city');

  const choose = (
    search: Partial<AddressSearch>,
    onAddressChosen: (place: ChosenAddress) => void,
    placeholderText?: string,
  ) => {
    dispatch(initSearchAddress(search));
    navigationService.navigate(screenNames.SearchAddress, { onAddressChosen, placeholderText });
  };

  const { isMatching, match, giveUp } = useCityMatch({
    originCountryCode: form.originCountry.countryCode,
    onMatched: ({ value, id, community: found = profile.user.community }) =>
      change({ currentlyLiveInCity: { value, cityId: id }, currentlyLiveIn: noNeighborhood, community: found }),
  });

  return {
    isMatchingCommunity: isMatching,
    /** The origin is asked for by country, and then by place. */
    isBoundless: isBoundlessEnabled(nationalityGroup),
    hasNeighborhoods: Boolean((newCommunity ?? community)?.destinationTagName),

    takeCountry: ({ contextCountryCode }: FilterValues) => {
      const code = contextCountryCode?.[0];
      const { name = null, alpha2: placeSearchCountryFilter = null } = getCountryByCode(code) ?? {};
      change({ originCountry: { countryCode: code, name, placeSearchCountryFilter }, origin: noOrigin });
    },
    clearCountry: () =>
      change({
        originCountry: { countryCode: null, name: null, placeSearchCountryFilter: null },
        origin: noOrigin,
      }),

    chooseOrigin: () => {
      const country =
        form.originCountry.placeSearchCountryFilter ??
        journey?.originCountry?.placeSearchCountryFilter ??
        community?.placeSearchCountryFilter;
      choose({ country, types: '(cities)' }, ({ value, googlePlaceId }) =>
        change({ origin: { value, googlePlaceId } }),
      );
    },
    clearOrigin: () => change({ origin: noOrigin }),

    chooseCity: () =>
      choose({ country: community?.destinationCountryCode, isCities: true }, city => void match(city), searchCity),
    clearCity: () => {
      giveUp();
      change({ currentlyLiveInCity: { value: null, cityId: null }, currentlyLiveIn: noNeighborhood });
    },

    chooseNeighborhood: () =>
      choose(
        { isNeighborhoods: true, destinationTagName: newCommunity?.destinationTagName },
        ({ value, id }) => change({ currentlyLiveIn: { value, id } }),
        community?.destinationPartitionLevel === destinationPartitionLevel.CITY ? searchCity : undefined,
      ),
    clearNeighborhood: () => change({ currentlyLiveIn: noNeighborhood }),
  };
}

export type Journey = ReturnType<typeof useJourney>;
