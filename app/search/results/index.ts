export { SearchInput } from '@/components/kit/inputs/SearchInput';
export { EmptySearch } from '@/components/shared/EmptySearch';

export { EntitySearchResultRow } from './EntitySearchResultRow';
export { PeopleSearchResultRow } from './PeopleSearchResultRow';
export { SearchAddressResultRow } from './SearchAddressResultRow';
export { SearchMentionsResults } from './SearchMentionsResults';
export { SearchMentionsResultsList } from './SearchMentionsResultsList';
export { ITEM_HEIGHT as SearchResultRowHeight, SearchResultRow } from './SearchResultRow';
export { SearchResultsList } from './SearchResultsList';
export { TopicSearchResultRow } from './TopicSearchResultRow';
export { SearchCountry } from '../SearchCountry';
