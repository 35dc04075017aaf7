import type { VeloraClient } from '@/graphql/client/client';
import { GET_HELPDESK_TICKETS, SEND_HELP_EMAIL } from '@/graphql/documents/help/tickets';
import type { ResultOf, VariablesOf } from '@/graphql/graphql';
import { SaveError, settle } from '@/helpers/settle';

export type Enquiry = NonNullable<VariablesOf<typeof SEND_HELP_EMAIL>['HelpEmailInput']>;
type Listed = NonNullable<
  NonNullable<NonNullable<ResultOf<typeof GET_HELPDESK_TICKETS>['getHelpdeskTicketsv2']>['tickets']>[number]
>;
export type RaisedTicket = Listed & { isDuplicate?: boolean | null };

/** Files take their time on a slow connection. */
const LIMIT = 120_000;

const isAbout = (ticket: Listed, { category, reason }: Enquiry) =>
  ticket.type === category && ticket.category === reason;

/** Raises one enquiry, however often it is tried: a ticket that is there after a lost answer is not raised again. */
export function createTicketSending(client: VeloraClient) {
  let last: { text: string; known?: Set<unknown> } | undefined;

  async function ask(): Promise<Listed[]> {
    const { data } = await client.query({ query: GET_HELPDESK_TICKETS, fetchPolicy: 'no-cache' });
    return (data.getHelpdeskTicketsv2?.tickets ?? []).filter((ticket) => ticket !== null);
  }

  const arrived = (tickets: Listed[], enquiry: Enquiry): RaisedTicket | undefined =>
    last?.known && tickets.find((ticket) => isAbout(ticket, enquiry) && !last!.known!.has(ticket.id));

  return async (enquiry: Enquiry): Promise<RaisedTicket> => {
    const text = JSON.stringify(enquiry);
    const tickets = await ask().catch(() => undefined);
    const earlier = tickets && last?.text === text ? arrived(tickets, enquiry) : undefined;
    if (!earlier) last = { text, known: tickets && new Set(tickets.map(({ id }) => id)) };
    const ticket =
      earlier ??
      (await settle({
        send: async () => {
          const { data } = await client.mutate({
            mutation: SEND_HELP_EMAIL,
            variables: { HelpEmailInput: enquiry },
          });
          if (!data.createHelpTicketv2) throw new SaveError('refused', 'The answer holds no ticket');
          return data.createHelpTicketv2;
        },
        ask,
        resultIn: (held) => arrived(held, enquiry),
        limit: LIMIT,
      }));
    last = undefined;
    return ticket;
  };
}
