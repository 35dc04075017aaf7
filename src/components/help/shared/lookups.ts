import type { HelpCategory, HelpQuery } from '@/components/shared/help/records';

/** The topic for what the others do not name. */
export const MY_ISSUE_NOT_LISTED_CODE_KEY = 'my_issue_not_listed';

type Text = string | null | undefined;
type List<Item> = readonly (Item | null)[] | null | undefined;

const present = <Item>(list: List<Item>) => (list ?? []).filter((item) => item !== null);

/** A line of business, or an issue in it. There is no third level. */
export function getCategoriesData(tree: List<HelpCategory>, first?: Text, second?: Text, third?: Text) {
  if (first && second && third) return undefined;
  const unit = present(tree).find(({ codeKey }) => codeKey === first);
  return first && second ? present(unit?.children).find(({ codeKey }) => codeKey === second) : unit;
}

/** The issues that fit the chosen order, or that concern none. All of them when none does. */
export function getCategoriesDataByOrderStatus(issues: List<HelpCategory>, hasOrder: boolean, status?: Text) {
  const all = present(issues);
  const fitting = all.filter(({ metadata }) =>
    hasOrder ? metadata?.visibleForStatus?.includes(status ?? '') : metadata?.nonOrderQuery,
  );
  return fitting.length ? fitting : all;
}

/** The same of the older tree, where it has an identifier. */
export const getBuData = (tree: List<HelpQuery>, id: Text) => present(tree).find((node) => node.id === id);
