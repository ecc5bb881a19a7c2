import { featureComponent } from '../featureComponent';

export type SearchHeaderProps = {
  /** The field is live, as on the search screen. */
  searchMode?: boolean;
  searchAddressMode?: boolean;
  boardType?: string;
  testId?: string;
  /** The field is pressed outside search mode. */
  handleSearchFocus: () => void;
};

/** The search field in the middle of a header. The search provides it. */
export const { Component: SearchHeader, provide: provideSearchHeader } = featureComponent<SearchHeaderProps>(
  () => null,
);
