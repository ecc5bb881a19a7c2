import { useState } from 'react';

import type { ChosenPlace } from '@/core/records/filter';
import { searchTypes } from '@/core/vocabulary/filters';
import { useTexts } from '@/i18n/useTexts';

import type { EditorProps } from './EditorProps';
import { NothingFound } from './NothingFound';
import { PlaceMenu } from './PlaceMenu';
import { SearchBand } from './SearchBand';
import { useFoundPlaces } from './useFoundPlaces';

export function NationalityGroupsFilter({ chosen, withHeader = true, isWithAll, color, change }: EditorProps) {
  const { t } = useTexts();
  const [text, setText] = useState('');
  const { hits, state, look } = useFoundPlaces(searchTypes.NATIONALITY_GROUPS);
  return (
    <>
      {withHeader && (
        <SearchBand
          value={text}
          placeholder={t('filters.nationalityGroup.search')}
          color={color}
          onChange={setText}
          onPause={look}
        />
      )}
      <PlaceMenu<ChosenPlace>
        places={hits.map(({ objectID, name = '' }) => ({ text: name, place: { id: objectID, name } }))}
        chosenId={chosen.nationalityGroup?.id}
        allText={isWithAll ? t('filters.nationalityGroup.all') : undefined}
        color={color}
        onChoose={nationalityGroup => change({ nationalityGroup }, { submits: !withHeader })}
        bottom={<NothingFound {...state} />}
      />
    </>
  );
}
