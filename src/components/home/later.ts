export { Attendants } from './Attendants';
export { lookUp } from './search/lookUp';
export { RecentSearches } from './search/RecentSearches';
export { SearchResults } from './search/SearchResults';
export { HomeMedibar } from './sections/HomeMedibar';
export { MoreSections } from './sections/MoreSections';
