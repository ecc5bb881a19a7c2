import { useEffect, useState } from 'react';

import { Image } from '@/components/media/Image';
import { countries, getIconAsset } from '@/core/countries/countries';
import { useAppDispatch } from '@/store/hooks';
import type { SuggestedCountries } from '@/store/requests/answers';
import { apiQuery } from '@/store/requests/apiQuery';
import { Logger } from '@/telemetry/log/Logger';

/** For the search, which shows them all. One after another: neither the screen nor its requests wait for them. */
async function fetchFlagsAhead(isWanted: () => boolean) {
  for (const country of countries) {
    if (!isWanted()) return;
    await Image.prefetch(getIconAsset(country) ?? '').catch(() => {});
  }
}

/** What the server suggests for both fields; nothing until it answers. */
export function useSuggestedCountries() {
  const dispatch = useAppDispatch();
  const [suggested, setSuggested] = useState<SuggestedCountries>();

  useEffect(() => {
    let isOpen = true;
    dispatch(apiQuery({ query: { domain: 'auth', key: 'getSuggestedCountries' } }))
      .then(({ data }) => setSuggested(data.data))
      .catch((err: unknown) => Logger.error({ msg: 'Failed to fetch suggested countries for onboarding', err }))
      .finally(() => void fetchFlagsAhead(() => isOpen));
    return () => {
      isOpen = false;
    };
  }, [dispatch]);

  return suggested;
}
