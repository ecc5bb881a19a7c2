import { screenOf, type FeatureScreens } from '@/shell/navigation/featureScreens';
import { textOf } from '@/shell/navigation/screenProps';

import type { SearchParams } from './Search/Search';

declare module '@/shell/navigation/routeParams' {
  interface RouteParams {
    Search: SearchParams;
  }
}

export const searchScreens = {
  Search: screenOf('Search', {
    load: async () => (await import('./Search/Search')).Search,
    isInEveryTab: true,
    header: ({ params }) => ({ searchMode: true, boardType: textOf(params.boardType) }),
    records: { SuggestedComponent: true, showOnlyPostTypes: true },
  }),
} satisfies FeatureScreens;
