import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { ListMenu } from '@/components/lists/listMenu/ListMenu';
import { filterValues } from '@/core/vocabulary/filters';
import { checkboxStyles } from '@/core/vocabulary/interface';

import { editorStyles } from './editorStyles';

export type PlaceRow<Place> = { text: string; itemsCount?: number; place: Place };

type Props<Place> = {
  places: readonly PlaceRow<Place>[];
  chosenId?: string;
  /** Names the row that stands for all places; without it there is none. */
  allText?: string;
  color: string;
  /** Receives an empty record when the chosen place is pressed again. */
  onChoose: (place: Place) => void;
  /** Above and below the places. */
  top?: ReactNode;
  bottom?: ReactNode;
};

/** Places of which one is chosen, or all. */
export function PlaceMenu<Place extends { id?: string }>(props: Props<Place | { id?: string }>) {
  const { places, chosenId, allText, color, onChoose, top, bottom } = props;
  const all: typeof places = allText === undefined ? [] : [{ text: allText, place: { id: filterValues.ALL } }];
  const items = [...all, ...places].map(({ text, itemsCount, place }) => ({
    id: place.id,
    text,
    extraProps: { itemsCount },
    place,
  }));
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={editorStyles.content}>
      {top}
      <ListMenu
        isSelectable
        checkboxStyle={checkboxStyles.RECTANGLE}
        items={items}
        selectedIds={chosenId ? [chosenId] : []}
        isAllSelected={allText !== undefined && chosenId === filterValues.ALL}
        activeColor={color}
        onClick={({ data }) => data && onChoose(data.id === chosenId ? {} : data.place)}
      />
      {places.length === 0 && bottom}
    </ScrollView>
  );
}
