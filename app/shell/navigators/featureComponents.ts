import { createElement } from 'react';

import { providePostFooter } from '@/components/shared/entity/PostFooter';
import { provideSearchHeader } from '@/components/shared/headers/SearchHeader';
import { PostFooter } from '@/posts/footer/PostFooter';
import { SearchHeader } from '@/search/SearchHeader';

/** Gives the shared components what features have built for them. */
export function provideFeatureComponents() {
  provideSearchHeader(SearchHeader);
  // Its modules load when a member sees the first one.
  providePostFooter(props => createElement(PostFooter, props));
}
