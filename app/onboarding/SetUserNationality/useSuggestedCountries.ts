import { useEffect, useState } from 'react';

import { Image } from '@/components/media/Image';
import { countries, getIconAsset } from '@/core/countries/countries';
import { useAppDispatch } from '@/store/hooks';
import type { SuggestedCountries } from '@/store/requests/answers';
import { apiQuery } from '@/store/requests/apiQuery';
import { Logger } from '@/telemetry/log/Logger';

/** The search shows them all, one after another. */
const fetchFlagsAhead = () => countries.forEach(country => void Image.prefetch(getIconAsset(country) ?? ''));

/** What the server suggests for both fields; nothing until it answers. */
export function useSuggestedCountries() {
  const dispatch = useAppDispatch();
  const [suggested, setSuggested] = useState<SuggestedCountries>();

  useEffect(() => {
    dispatch(apiQuery({ query: { domain: 'auth', key: 'getSuggestedCountries' } }))
      .then(({ data }) => setSuggested(data.data))
      .catch((err: unknown) => Logger.error({ msg: 'Failed to fetch suggested countries for onboarding', err }))
      // The flags wait: on a slow network they would come before the answer.
      .finally(fetchFlagsAhead);
  }, [dispatch]);

  return suggested;
}
