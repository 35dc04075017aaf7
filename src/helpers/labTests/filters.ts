/*
 * One table gives a filter's event name, its control and, where they are fixed, its options, and
 * three lookups read it. The options of the category filter come from the caller instead.
 */
import { CT_FILTER_TYPES, FILTER_OPTION_LIST_TYPES, FILTER_TYPES } from '@/config/tables/labTestWords';
import { DIAGNOSTICS_TYPE } from '@/graphql/enums/labTests';

const itemTypes = Object.values(DIAGNOSTICS_TYPE);

type Filter = { event: string; control: string; options?: readonly string[] };
const filters: Record<string, Filter | undefined> = {
  [FILTER_TYPES.TYPE]: {
    event: CT_FILTER_TYPES.TYPE,
    control: FILTER_OPTION_LIST_TYPES.RADIOBUTTON,
    options: itemTypes,
  },
  [FILTER_TYPES.CATEGORY]: { event: CT_FILTER_TYPES.CATEGORY, control: FILTER_OPTION_LIST_TYPES.CHECKBOX },
  [FILTER_TYPES.DEALS]: { event: CT_FILTER_TYPES.DEALS, control: FILTER_OPTION_LIST_TYPES.TOGGLE },
};

/** How events name a filter. */
export const filterTypeMapping = (filter: string) => filters[filter]?.event;

/** The control that lists the options of a filter. */
export const getOptionListType = (filter: string) => filters[filter]?.control;

/** The options of a filter. */
export const getOptionsList = <Option>(filter: string, categories: readonly Option[]) => {
  if (filter === FILTER_TYPES.CATEGORY) return categories;
  // The deals filter is a toggle without options, so it yields undefined here, as does a filter
  // that is not in the table.
  return filter === 'default' ? itemTypes : filters[filter]?.options;
};
