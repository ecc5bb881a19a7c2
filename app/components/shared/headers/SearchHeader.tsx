import { useState } from 'react';

import { featureComponent } from '../featureComponent';
import { HeaderSearchInput } from './HeaderSearchInput';

export type SearchHeaderProps = {
  /** The field is live, as on the search screen. */
  searchMode?: boolean;
  searchAddressMode?: boolean;
  boardType?: string;
  testId?: string;
  /** The field is pressed outside search mode. */
  handleSearchFocus: () => void;
};

/** Stands for the search field that searches, which is still to be built, and says so. */
function SearchHeaderStandIn({ searchMode, testId, handleSearchFocus }: SearchHeaderProps) {
  const [text, setText] = useState<string | null>('');
  return (
    <HeaderSearchInput
      searchMode={searchMode}
      testId={testId}
      value={text}
      onChange={setText}
      onCancel={() => setText('')}
      onPress={handleSearchFocus}
      searchPlaceholder={searchMode ? 'The search is still to be built' : undefined}
    />
  );
}

/** The search field in the middle of a header. */
export const { Component: SearchHeader, provide: provideSearchHeader } = featureComponent(SearchHeaderStandIn);
