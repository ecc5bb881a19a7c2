import { useEffect, useEffectEvent, useState } from 'react';

import type { ChosenPlace } from '@/core/records/filter';
import { useTexts } from '@/i18n/useTexts';
import { useAppDispatch } from '@/store/hooks';
import { apiQuery } from '@/store/requests/apiQuery';

import type { EditorProps } from './EditorProps';
import { NothingFound } from './NothingFound';
import { PlaceMenu } from './PlaceMenu';
import { SearchBand } from './SearchBand';

type Region = { id: string; name: string };

/** Null after a failure. */
function useRegions(ids?: readonly string[]) {
  const dispatch = useAppDispatch();
  const [regions, setRegions] = useState<Region[] | null>();
  const load = useEffectEvent(() => {
    const query = { domain: 'regions', key: 'getRegions', params: { perPage: 100, ids } } as const;
    return dispatch(apiQuery({ query }));
  });
  const [tries, setTries] = useState(1);
  useEffect(() => {
    let isWaiting = true;
    load().then(
      ({ data }) => isWaiting && setRegions(data.data),
      () => isWaiting && setRegions(null),
    );
    return () => {
      isWaiting = false;
    };
  }, [tries]);
  const retry = () => {
    setRegions(undefined);
    setTries(tries + 1);
  };
  return { regions, retry };
}

export function RegionFilter({ chosen, regionOptionIds, withHeader = true, isWithAll, color, change }: EditorProps) {
  const { t } = useTexts();
  const [text, setText] = useState('');
  const { regions, retry } = useRegions(regionOptionIds);
  const found = regions?.filter(({ name }) => name.toLowerCase().includes(text.toLowerCase())) ?? [];
  return (
    <>
      {withHeader && (
        <SearchBand value={text} placeholder={t('filters.region.search')} color={color} onChange={setText} />
      )}
      <PlaceMenu<ChosenPlace>
        places={found.map(({ id, name }) => ({ text: name, place: { id, name } }))}
        chosenId={chosen.region?.id}
        allText={isWithAll ? t('filters.region.all') : undefined}
        color={color}
        onChoose={region => change({ region }, { submits: !withHeader })}
        bottom={
          <NothingFound
            isSearching={regions === undefined}
            onRetry={regions === null ? retry : undefined}
            query={text}
          />
        }
      />
    </>
  );
}
