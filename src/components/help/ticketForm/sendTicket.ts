/*
 * Sends a help enquiry so that a repeated try finds the ticket already made instead of making
 * another. Before sending, it lists the matching tickets with their messages and notes their ids;
 * what later appears beyond those ids is taken as the result. The ids noted for an unfinished
 * enquiry live in the closure, so a retry has to use the same function that createTicketSending
 * returned.
 */
import { FILE_LIMIT } from '@/common/inTime';
import type { VeloraClient } from '@/graphql/client/client';
import { SEND_HELP_EMAIL } from '@/graphql/documents/help/tickets';
import type { VariablesOf } from '@/graphql/graphql';
import { askWhatIsHeld, noResult, settle } from '@/helpers/settle';
import { askForMessages, askForTickets, isWritten, type Message } from '../shared/conversations';

export type Enquiry = NonNullable<VariablesOf<typeof SEND_HELP_EMAIL>['HelpEmailInput']>;
type Listed = Awaited<ReturnType<typeof askForTickets>>[number];
export type RaisedTicket = Listed & { isDuplicate?: boolean | null };
type Held = { ticket: Listed; messages: Message[] };

const idsIn = (held: Held[]) =>
  new Set(held.flatMap(({ ticket, messages }) => [ticket.id, ...messages.map(({ id }) => id)]));

/** The ticket that an enquiry has made, or the one that was open already and took it in. */
function arrived(held: Held[], known: ReadonlySet<unknown>, enquiry: Enquiry): RaisedTicket | undefined {
  const sent = { comment: enquiry.comments ?? '', attachments: enquiry.attachments ?? [] };
  const found = held.find(
    ({ ticket, messages }) => !known.has(ticket.id) || isWritten(messages, known, sent),
  )?.ticket;
  // With T1 known, a new ticket T2 gives isDuplicate false, while the enquiry newly written into
  // T1 gives true.
  return found && { ...found, isDuplicate: known.has(found.id) };
}

/** Raises one enquiry, however often it is tried: what is there after a lost answer is not sent again. */
export function createTicketSending(client: VeloraClient) {
  let last: { text: string; known: ReadonlySet<unknown> } | undefined;

  // A ticket's type is matched with the enquiry's category, and its category with the reason: the
  // names cross.
  async function askAbout({ category, reason }: Enquiry): Promise<Held[]> {
    const tickets = await askForTickets(client);
    return Promise.all(
      tickets
        .filter((ticket) => ticket.type === category && ticket.category === reason)
        .map(async (ticket) => ({ ticket, messages: await askForMessages(client, ticket.id ?? '') })),
    );
  }

  return async (enquiry: Enquiry): Promise<RaisedTicket> => {
    const text = JSON.stringify(enquiry);
    const ask = () => askAbout(enquiry);
    const held = await askWhatIsHeld(ask);
    // A retry is compared with the ids noted before the previous try, since the fresh list may
    // already hold the ticket that try made.
    const earlier = last?.text === text ? arrived(held, last.known, enquiry) : undefined;
    const known = idsIn(held);
    if (!earlier) last = { text, known };
    const ticket =
      earlier ??
      (await settle({
        send: async () => {
          const { data } = await client.mutate({
            mutation: SEND_HELP_EMAIL,
            variables: { HelpEmailInput: enquiry },
          });
          if (!data.createHelpTicketv2) throw noResult();
          return data.createHelpTicketv2;
        },
        ask,
        resultIn: (now) => arrived(now, known, enquiry),
        limit: FILE_LIMIT,
      }));
    // Reached only on success. A throw keeps the noted ids for a retry, whereas the same text sent
    // after a success counts as a new enquiry.
    last = undefined;
    return ticket;
  };
}
