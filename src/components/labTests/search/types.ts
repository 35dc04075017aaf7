import type { PopularLabTest } from '@/api/contentTypes';
import type { ResultOf } from '@/graphql/graphql';
import type { GET_DIAGNOSTIC_SEARCH_RESULTS } from '@/graphql/documents/labTests/catalogue';
import type { ItemId } from '@/helpers/labTests/types';

type Answer = ResultOf<typeof GET_DIAGNOSTIC_SEARCH_RESULTS>['searchDiagnosticItem'];

/** A test or a package that the back end has found. */
export type FoundTest = NonNullable<NonNullable<NonNullable<Answer>['data']>[number]>;

/** One from the popular or from the recent list. It has no price, and the lists name its tests differently. */
export type ListedTest = Partial<PopularLabTest> & {
  diagnostic_item_inclusion_ids?: (ItemId | null)[] | null;
  isRecent?: boolean;
};

export type SearchParams = {
  searchText?: string;
  /** One of `DIAGNOSTICS_SEARCH_PAGE_SOURCES`. */
  sourcePage?: string;
  movedFrom?: string;
};
