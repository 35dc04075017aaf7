/*
 * Turns the help units into a tree of categories, an older tree of queries, and single articles.
 * Both trees and the lookup of articles are built once at load; only articleOf runs for each
 * question, because only it is given an order. Both trees walk the same units recursively, so a
 * change to a unit reaches both.
 */
import { units, type Issue, type Unit } from './topics.ts';

/** The application opens these topics of the older tree by their identifiers. */
const identifiers: Record<string, string> = {
  medicines: '5df80ade-4eba-4ad3-9caf-e1169fcaeb32',
  doctor_appointments: 'd70e6ee8-ecf1-4c75-ae00-2f968641f260',
  lab_tests: '6ce8d555-9be5-48b5-b4de-06480f9c9cab',
  vaccination: 'd73f3dc4-bc92-11eb-8529-0242ac130003',
  i_would_like_to_return_the_order: 'e2fc95ff-3ef5-4a9d-8fed-31609e426cbc',
  order_delayed: '3df5b586-ce39-478a-a5ec-1e525f5dc42a',
  need_to_know_my_refund_status: '9ae4ad26-f559-4350-b81d-8f751be8e33b',
};
const idOf = ({ key }: { key: string }) => identifiers[key] ?? key;

const articleId = ({ key }: Issue) => `article-${key}`;
/**
 * An orderId of 0 stands for no order and drops the marker.
 */
const textFor = (text: string, orderId = 0) =>
  text.replace('{order}', orderId ? ` for order ${orderId}` : '');
const linkOf = ({ article }: Issue) =>
  article?.link ? { text: article.link.text, linkApp: article.link.app, linkWeb: null } : null;

/**
 * Units are level 1, their issues 2 and the issues below those 3. An issue without further issues
 * gets null for children, not an empty list.
 */
function category(issue: Issue, level: number): object {
  return {
    level,
    codeKey: issue.key,
    displayName: issue.name,
    metadata: {
      redirectToReturn: !!issue.leadsToReturn,
      nonOrderQuery: !!issue.withoutOrder,
      visibleForStatus: issue.statuses ?? [],
      isAttachment: !!issue.needsFile,
      kbs: issue.article
        ? [
            {
              id: articleId(issue),
              isDynamic: issue.article.text.includes('{order}'),
              visibleForStatus: issue.statuses ?? [],
              cta: linkOf(issue),
              checkIssueNotListedConfig: !!issue.article.hidesUsualForm,
              issueNotListedConfig: issue.article.further
                ? { canRaiseTicket: true, ...issue.article.further }
                : null,
            },
          ]
        : [],
    },
    children: issue.issues?.map((one) => category(one, level + 1)) ?? null,
  };
}

const lines = units.map((unit) => ({
  level: 1,
  codeKey: unit.key,
  displayName: unit.name,
  metadata: {
    redirectToReturn: false,
    nonOrderQuery: true,
    visibleForStatus: [],
    isAttachment: false,
    kbs: [],
  },
  children: unit.issues.map((issue) => category(issue, 2)),
}));

/** Listed by its identifier, a topic leads to the latest order first. */
const byLatestOrder = (key: string, displayName: string) => ({
  ...lines.find(({ codeKey }) => codeKey === key)!,
  codeKey: identifiers[key]!,
  displayName,
});

/**
 * The two extra entries share the children of the units they copy but have another codeKey, so
 * these units appear twice.
 */
export const categories = [
  ...lines,
  byLatestOrder('doctor_appointments', 'Prescriptions & Follow-ups'),
  byLatestOrder('lab_tests', 'Reports of Lab Tests'),
];

function query(node: Unit | Issue): object {
  const issues = node.issues ?? [];
  // Collected from the direct issues only, so a parent must itself list each status under which
  // its children should be reached.
  const statuses = [...new Set(issues.flatMap((issue) => issue.statuses ?? []))];
  // Units have no article; the check lets TypeScript accept the access.
  const article = 'article' in node ? node.article : undefined;
  return {
    id: idOf(node),
    title: node.name,
    nonOrderQueries: issues.filter((issue) => issue.withoutOrder).map(idOf),
    queriesByOrderStatus: Object.fromEntries(
      statuses.map((status) => [
        status,
        issues.filter((issue) => issue.statuses?.includes(status)).map(idOf),
      ]),
    ),
    content: article ? { title: node.name, contentType: 'HTML', text: textFor(article.text) } : null,
    queries: issues.map(query),
  };
}

export const queries = units.map(query);

/**
 * Walks depth first, so damaged_item is found although it lies below another issue.
 */
const withArticle = (issues: Issue[]): Issue[] =>
  issues.flatMap((issue) => [...(issue.article ? [issue] : []), ...withArticle(issue.issues ?? [])]);
const articles = new Map(
  withArticle(units.flatMap((unit) => unit.issues)).map((issue) => [issue.key, issue]),
);

/**
 * Takes the plain key, without the prefix that the returned id has. An unknown key or an issue
 * without an article gives null.
 */
export function articleOf(key: string, orderId: number) {
  const issue = articles.get(key);
  return issue?.article
    ? {
        id: articleId(issue),
        title: issue.name,
        description: textFor(issue.article.text, orderId),
        isDynamic: issue.article.text.includes('{order}'),
        visibleForStatus: issue.statuses ?? [],
        cta: linkOf(issue),
      }
    : null;
}
