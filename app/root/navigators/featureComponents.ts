import { createElement } from 'react';

import { providePostFooter } from '@/components/shared/entity/PostFooter';
import { provideFilter } from '@/components/shared/Filter';
import { provideSearchHeader } from '@/components/shared/headers/SearchHeader';
import { providePageEditor } from '@/components/shared/PageEditor';
import { SolutionSections } from '@/feed/solutions/SolutionSections';
import { PageEditor } from '@/pages/pageEditor/PageEditor';
import { PostFooter } from '@/posts/footer/PostFooter';
import { Filter } from '@/search/filters/Filter';
import { SearchHeader } from '@/search/SearchHeader';
import { provideSolutionSections } from '@/search/SolutionSections';

/** Gives the shared components what features have built for them. */
export function provideFeatureComponents() {
  provideSearchHeader(SearchHeader);
  // The modules of these load when a member sees the first one.
  providePostFooter(props => createElement(PostFooter, props));
  providePageEditor(props => createElement(PageEditor, props));
  provideFilter(props => createElement(Filter, props));
  provideSolutionSections(() => createElement(SolutionSections));
}
