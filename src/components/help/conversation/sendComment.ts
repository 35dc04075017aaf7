/*
 * Sends a comment to a ticket so that a repeated try does not double it. The returned function
 * keeps state between tries: it first asks for the messages held, works out which parts of earlier
 * tries got through, and sends just the rest.
 */
import { FILE_LIMIT } from '@/common/inTime';
import type { VeloraClient } from '@/graphql/client/client';
import { ADD_COMMENTS_HELPDESK_TICKET } from '@/graphql/documents/help/conversation';
import { askWhatIsHeld, noResult, settle } from '@/helpers/settle';
import { askForMessages, isWritten } from '../shared/conversations';

export type Comment = { comment: string; attachments: { fileType: string; base64FileInput: string }[] };

/** What is left to send when some of it has arrived before. */
const withoutArrived = ({ comment, attachments }: Comment, arrived: Comment[]): Comment => {
  const files = new Set(arrived.flatMap((one) => one.attachments.map((file) => file.base64FileInput)));
  return {
    comment: arrived.some((one) => one.comment === comment) ? '' : comment,
    attachments: attachments.filter((file) => !files.has(file.base64FileInput)),
  };
};

/** Sends a comment once, however often it is tried, and also when the user changes it in between. */
export function createCommentSending(ticketId: string) {
  // The try whose outcome is unknown. Its known ids are those held before it, so that an older
  // message with the same words is not taken for it.
  let last: { sent: Comment; known: ReadonlySet<unknown> } | undefined;
  let arrived: Comment[] = [];

  return async (client: VeloraClient, given: Comment) => {
    const ask = () => askForMessages(client, ticketId);
    const messages = await askWhatIsHeld(ask);
    if (last && isWritten(messages, last.known, last.sent)) arrived.push(last.sent);
    last = undefined;
    // If text A and file F arrived after all and the user now sends B with F, only B goes out.
    const sent = withoutArrived(given, arrived);
    if (sent.comment || sent.attachments.length) {
      const known = new Set(messages.map(({ id }) => id));
      last = { sent, known };
      await settle({
        send: async () => {
          const { data } = await client.mutate({
            mutation: ADD_COMMENTS_HELPDESK_TICKET,
            variables: { AddCommentHelpdeskTicketInputType: { ticketId, ...sent } },
          });
          const isAdded = data.addCommentHelpdeskTicketv2?.status;
          if (!isAdded) throw noResult(isAdded);
          return true;
        },
        ask,
        resultIn: (held) => isWritten(held, known, sent) || undefined,
        limit: FILE_LIMIT,
      });
    }
    // Reached only on success. A throw from settle skips this and leaves last for the next try to
    // check.
    last = undefined;
    arrived = [];
  };
}
