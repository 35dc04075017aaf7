import { useState } from 'react';
import { useCurrentPatient } from '@/providers/patients';
import { reportFilters, reportSorting, type ListingPage } from './events';
import { hasChoices, type FilterGroup, type Selection } from './filter/model';
import { usePagedProducts, type PageOfProducts } from './usePagedProducts';

export type Choice = { id: string; name: string };

type Criteria = {
  sorting?: Choice;
  selection: Selection;
  /** The part of a category that is shown in place of the whole. */
  part?: string;
};

export type ListingAnswer = PageOfProducts & { sortings: Choice[]; groups: FilterGroup[] };

type Asking = { criteria: Criteria; groups: readonly FilterGroup[] };

type ListingOptions<Answer> = {
  tag: string;
  /** No dialog tells of a failure. */
  failsQuietly?: boolean;
  opening: Criteria;
  page: ListingPage;
  ask: (asking: Asking, page: number) => Promise<Answer>;
  tell?: (answer: Answer, page: number) => void;
};

/** Products that can be sorted and filtered. */
export function useListing<Answer extends ListingAnswer>(options: ListingOptions<Answer>) {
  const { opening, page, ask, tell } = options;
  const patient = useCurrentPatient();
  const [offer, setOffer] = useState<Pick<ListingAnswer, 'sortings' | 'groups'>>({
    sortings: [],
    groups: [],
  });
  // The groups from which the filters were chosen: every page of a list is asked for with the same ones.
  const [{ criteria, groups, turn }, askFor] = useState({ criteria: opening, groups: offer.groups, turn: 0 });
  const setCriteria = (changed: Criteria) =>
    askFor({ criteria: changed, groups: offer.groups, turn: turn + 1 });

  const list = usePagedProducts<Answer>({
    tag: options.tag,
    failsQuietly: options.failsQuietly,
    // The same choice made again loads again.
    key: String(turn),
    ask: (number) => ask({ criteria, groups }, number),
    tell(answer, number) {
      // A search that finds nothing offers what the one before has offered.
      if (answer.total || page.name === 'Category') setOffer(answer);
      tell?.(answer, number);
    },
  });

  return {
    list,
    criteria,
    change: setCriteria,
    sortings: offer.sortings,
    groups: offer.groups,
    isFiltered: hasChoices(criteria.selection),
    sort(sorting: Choice) {
      setCriteria({ ...criteria, sorting });
      reportSorting(page, patient, sorting.name);
    },
    filter(selection: Selection) {
      reportFilters(page, patient, selection, criteria.selection);
      const isSamePart = String(selection.category) === criteria.part;
      setCriteria({ ...criteria, selection, part: isSamePart ? criteria.part : undefined });
    },
    withoutFilters: () => setCriteria({ sorting: criteria.sorting, selection: {} }),
  };
}

export type Listing = Omit<ReturnType<typeof useListing>, 'change'>;
