import type { PageSuggestion } from '@/components/shared/entity/pages/SuggestionItem';
import type { SearchHit } from '@/core/records/search';
import { placesService, type FoundPlace } from '@/store/requests/placesService';

/** Ten times what a row shows: the preview of the page takes the same photo. */
const PHOTO_SIZE = 700;

const readHit = ({ objectID, name = '', thumbnail, address, googlePlaceId }: SearchHit): PageSuggestion => ({
  title: name,
  mediaUrl: thumbnail,
  location: address,
  pageId: objectID,
  googlePlaceId,
});

function readPlace({ place_id, name, formatted_address, photos }: FoundPlace): PageSuggestion {
  const photoReference = photos?.[0]?.photo_reference;
  return {
    id: place_id,
    title: name,
    mediaUrl:
      photoReference && placesService.placePhoto({ photoReference, maxWidth: PHOTO_SIZE, maxHeight: PHOTO_SIZE }),
    location: formatted_address,
    googlePlaceId: place_id,
  };
}

/** The community's pages come first; a place that is one of them isn't named twice. */
export function mergeSuggestions(hits: readonly SearchHit[] = [], places: readonly FoundPlace[] = []) {
  const known = new Set(hits.map(({ googlePlaceId }) => googlePlaceId));
  return [...hits.map(readHit), ...places.filter(({ place_id }) => !known.has(place_id)).map(readPlace)];
}
