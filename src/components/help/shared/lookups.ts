import type { HelpCategory, HelpQuery } from './records';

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

const byId = (nodes: List<HelpQuery>, id: Text) => present(nodes).find((node) => node.id === id);

export const getBuData = byId;

/** A topic of the older tree, by the identifiers that lead to it. */
export function getQueryData(tree: List<HelpQuery>, first?: Text, second?: Text, third?: Text) {
  const unit = byId(tree, first);
  if (!first || !second) return unit;
  const issue = byId(unit?.queries, second);
  return third ? byId(issue?.queries, third) : issue;
}

/** The questions of a topic of the older tree that fit the chosen order, or that concern none. */
export function getQueryDataByOrderStatus(
  node: HelpQuery,
  hasOrder: boolean,
  status?: Text,
  parent?: HelpQuery | null,
  isFromParent?: boolean,
) {
  const all = present(node.queries);
  const listedIn = (one: HelpQuery | null | undefined) =>
    (one?.queriesByOrderStatus as Record<string, string[] | undefined> | null | undefined)?.[status ?? ''];
  const listed = (ids: List<string>) => present(ids).flatMap((id) => all.filter((one) => one.id === id));

  function fitting() {
    if (isFromParent && status && hasOrder) return listed(listedIn(parent));
    if (status && listedIn(node)) return listed(listedIn(node));
    if (!node.nonOrderQueries) return [];
    if (!hasOrder) return present(node.nonOrderQueries).flatMap((id) => byId(all, id) ?? []);
    return all.filter(({ id }) => !node.nonOrderQueries?.includes(id ?? ''));
  }
  const found = fitting();
  return found.length ? found : all;
}
