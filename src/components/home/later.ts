export { Attendants } from './Attendants';
export { lookUp } from './search/lookUp';
export { RecentSearches } from './search/RecentSearches';
export { SearchResults } from './search/SearchResults';
export { MoreSections } from './sections/MoreSections';
