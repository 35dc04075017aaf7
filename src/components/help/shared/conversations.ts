/*
 * Reads the user's tickets and the messages of one ticket, and judges from such messages whether
 * something sent without an answer has arrived after all. Both readers turn a missing result into
 * an empty list and drop null entries. isWritten asks for nothing itself: its caller passes the
 * messages and the ids that were known before sending.
 */
import { unescape } from 'es-toolkit/string/unescape';
import type { VeloraClient } from '@/graphql/client/client';
import { GET_HELPDESK_TICKET_CONVERSATION } from '@/graphql/documents/help/conversation';
import { GET_HELPDESK_TICKETS } from '@/graphql/documents/help/tickets';

export async function askForTickets(client: VeloraClient) {
  const { data } = await client.query({ query: GET_HELPDESK_TICKETS });
  return (data.getHelpdeskTicketsv2?.tickets ?? []).filter((ticket) => ticket !== null);
}

/** What has been written to an enquiry, by the user and by others. */
export async function askForMessages(client: VeloraClient, ticketId: string) {
  const variables = { ticketId };
  const { data } = await client.query({ query: GET_HELPDESK_TICKET_CONVERSATION, variables });
  return (data.getHelpdeskTicketConversationV2?.conversations ?? []).filter((message) => message !== null);
}

export type Message = Awaited<ReturnType<typeof askForMessages>>[number];

type Written = { comment: string; attachments: readonly { base64FileInput?: string | null }[] };

/**
 * Spaces do not count, because a line break is whitespace in what was typed but a tag in what is
 * stored.
 */
const withoutSpaces = (text: string) => text.replace(/\s/g, '');
/**
 * Tags are removed before entities are decoded; the other way round, a < typed by the user could
 * be taken for the start of a tag.
 */
const textOf = (html: string) => withoutSpaces(unescape(html.replace(/<[^>]*>/g, '')));

/** Whether what the user has sent without an answer stands among the messages that were not known before. */
export function isWritten(
  messages: Message[],
  known: ReadonlySet<unknown>,
  { comment, attachments }: Written,
) {
  // Older messages must not count, or a text repeated on purpose would pass for written already.
  const added = messages.filter(
    ({ id, commenterTypeV2 }) => commenterTypeV2 === 'END_USER' && !known.has(id),
  );
  // Without a text any new attachment is proof, as contents are not compared. With neither text
  // nor files the result is false.
  if (!comment) return attachments.length > 0 && added.some(({ isAttachment }) => isAttachment);
  // With a text, that alone decides, and the attachments are left aside.
  return added.some((one) => !one.isAttachment && textOf(one.comment ?? '') === withoutSpaces(comment));
}
