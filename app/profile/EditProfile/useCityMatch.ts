import { useRef, useState } from 'react';

import type { CommunityRecord, JourneyCountry } from '@/core/records/member';
import type { ChosenAddress } from '@/core/records/search';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { apiQuery } from '@/store/requests/apiQuery';
import { selectNationalityGroup } from '@/store/selectors/member';
import { Logger } from '@/telemetry/log/Logger';

type City = ChosenAddress & {
  /** Serves the city; nothing where none does. */
  community?: CommunityRecord;
};

type Options = {
  originCountryCode?: JourneyCountry['countryCode'] | null;
  onMatched: (city: City) => void;
};

/** Asks which community a city belongs to. Of several choices the last one counts, whichever answer comes first. */
export function useCityMatch({ originCountryCode, onMatched }: Options) {
  const dispatch = useAppDispatch();
  const nationalityGroupId = useAppSelector(selectNationalityGroup)?.id;
  const [isMatching, setIsMatching] = useState(false);
  const lastChoice = useRef<object>(undefined);

  const giveUp = () => {
    lastChoice.current = undefined;
    setIsMatching(false);
  };

  const match = async (city: ChosenAddress) => {
    const choice = {};
    lastChoice.current = choice;
    setIsMatching(true);
    const params = { originCountryCode, nationalityGroupId, destinationCityId: city.id };
    try {
      const { data } = await dispatch(apiQuery({ query: { domain: 'auth', key: 'matchedCommunity', params } }));
      // A list holds communities nearby, and none that serves the city.
      const community = Array.isArray(data.data) ? undefined : (data.data ?? undefined);
      if (lastChoice.current === choice) onMatched({ ...city, community });
    } catch (err) {
      Logger.error({ message: 'Failed to change destination city', err });
    }
    if (lastChoice.current === choice) giveUp();
  };
  return { isMatching, match, giveUp };
}
