/*
 * Loads an enquiry's messages together with its ticket, which takes the place of the one the
 * screen was opened with. The result feeds the list, the state behind banner and field, and the
 * feedback question. It also reports a view when loading ends.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { HelpTicket } from '@/components/shared/help/records';
import { useClient } from '@/graphql/client/context';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import { CommonBugFender } from '@/platform/logging';
import { askForMessages, askForTickets } from '../shared/conversations';
import { useHelpEvent } from '../shared/useHelpEvent';
import { inOrder } from './model';
import type { HelpChatParams } from './params';

const CLOSED = { status: 'Closed', statusType: 'Closed' };

/** The messages of an enquiry and how it stands. */
export function useConversation({ ticket: given, sourcePage = '' }: HelpChatParams) {
  const client = useClient();
  const post = useHelpEvent('Help Chat Screen');
  const [isClosedByUser, setClosedByUser] = useState(false);
  const id = given?.id ?? '';

  // A failure here is only logged and the given ticket returned, so the messages can still show.
  // The same fallback serves an id that is not in the list.
  const findTicket = async () => {
    try {
      return (await askForTickets(client)).find((ticket) => ticket.id === id) ?? given;
    } catch (error) {
      void CommonBugFender('HelpChatScreen_getTickets', error);
      return given;
    }
  };

  const { state, answer, retry } = useLoad(
    'HelpChatScreen_getConversation',
    async () => {
      const [messages, ticket] = await Promise.all([askForMessages(client, id), findTicket()]);
      return { messages: inOrder(messages), ticket };
    },
    { key: id, isLive: true, onFailure: () => handleGraphQlError() },
  );

  // The loaded ticket wins over the given one. A closing by the user then overrides both, so a
  // later load cannot reopen it on this screen.
  const known: HelpTicket = answer?.ticket ?? given ?? {};
  const ticket = isClosedByUser ? { ...known, ...CLOSED } : known;
  // Without an id this stays false, so no spinner waits for a ticket that nobody named.
  const isLoading = Boolean(id) && state === 'loading';

  // An effect event reads the newest ticket and source without making them triggers of the effect
  // below.
  const report = useEffectEvent(() =>
    post(CleverTapEventName.TICKET_CHAT_VIEWED, {
      'BU Name': ticket.type,
      'Ticket number': ticket.ticketNumber,
      'Ticket title': ticket.subject,
      'Ticket status': ticket.status,
      'Ticket created on': ticket.createdTime,
      'Navigation Source': sourcePage,
    }),
  );
  // What is only asked again because of news is no further view.
  useEffect(() => {
    if (id && !isLoading) report();
  }, [id, isLoading]);

  // The state is in capitals: Closed becomes CLOSED, and a missing statusType gives an empty
  // string.
  return {
    ticket,
    state: (ticket.statusType ?? '').toUpperCase(),
    messages: answer?.messages ?? [],
    /** The last answer: a new object after each load, even if nothing has changed. */
    latest: answer,
    isLoading,
    retry,
    close: () => setClosedByUser(true),
  };
}

export type Conversation = ReturnType<typeof useConversation>;
