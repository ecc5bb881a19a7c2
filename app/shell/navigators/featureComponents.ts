import { provideSearchHeader } from '@/components/shared/headers/SearchHeader';
import { SearchHeader } from '@/search/SearchHeader';

/** Gives the shared components what features have built for them. */
export function provideFeatureComponents() {
  provideSearchHeader(SearchHeader);
}
