import { common } from '@/config/strings/common';

type Text = string | null | undefined;

/** What a card reads of the record that it shows. */
export type ShownRecord = { siteDisplayName?: Text; data?: { siteDisplayName?: Text } | null };

/** As much of a name as its tag has room for. */
export const tagName = (firstName: string) =>
  firstName.length > 8 ? `${firstName.slice(0, 8)}..` : firstName;

/** Who brought in a record of a list to which the user also uploads. */
export function sourceText({ siteDisplayName, data }: ShownRecord, sourceName: Text) {
  const { clicnical_document_text: own } = common;
  return sourceName === own ? own : siteDisplayName || data?.siteDisplayName || '-';
}
