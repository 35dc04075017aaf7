import type { HelpCategory } from '@/components/shared/help/records';

type Text = string | null | undefined;

/** How the issue's answer wants the user asked who is still not helped. */
export function furtherHelpOf(issue: HelpCategory | undefined, answerId: Text) {
  const articles = (issue?.metadata?.kbs ?? []).filter((article) => article !== null);
  const source = articles.find(({ id }) => id === answerId) ?? articles[0];
  const config = source?.issueNotListedConfig;
  return {
    isGeneralShown: !source?.checkIssueNotListedConfig,
    configured: config?.canRaiseTicket ? config : undefined,
  };
}
