/*
 * Follows help tickets through the GraphQL client, from the first question to the refused comment
 * after the close, and checks one reply directly on the ticket functions. The steps of the first
 * test build on one another and share one ticket, so their order matters. The agent answers after
 * a delay, which is why the status is polled with `waitFor`.
 */
import { waitFor } from '@testing-library/react-native';
import { signInForTests } from '../../../jest/signIn';
import {
  ADD_COMMENTS_HELPDESK_TICKET,
  GET_HELPDESK_TICKET_CONVERSATION,
  GET_TICKET_FEEDBACK_DATA,
  UPDATE_FEEDBACK_ON_TICKET,
} from '@/graphql/documents/help/conversation';
import { GET_RECENT_UNRESOLVED_TICKET, SEND_HELP_EMAIL } from '@/graphql/documents/help/tickets';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import { accountOf } from '../core/accounts.ts';
import { reply, statusOf, tickets } from './tickets.ts';

/**
 * Compared as base64 again after the download, to show that the content came through unchanged.
 */
const picture = 'iVBORw0KGgo=';

test('a ticket from the question to its close', async () => {
  const { client } = await signInForTests('9711000021');
  const family = await client.query({ query: GET_PATIENTS_MOBILE });
  const patientId = family.data.getPatientByMobileNumber?.patients?.[0]?.id ?? '';
  const raise = async (comments: string) => {
    const HelpEmailInput = {
      patientId,
      email: 'asha.rao@example.com',
      orderId: 4711,
      orderType: 'PHARMACY' as const,
      category: 'Medicines',
      reason: 'A strip is missing',
      comments,
      attachments: [{ fileType: 'PNG', base64FileInput: picture }],
      checkDuplicate: true,
    };
    return (await client.mutate({ mutation: SEND_HELP_EMAIL, variables: { HelpEmailInput } })).data
      .createHelpTicketv2;
  };
  const ticket = await raise('Only <b>one</b> strip came');
  const ticketId = ticket?.id ?? '';
  expect(ticket).toMatchObject({ status: 'Open', isDuplicate: false, type: 'Medicines' });
  // Person, category, reason and order are the same as before, so the text joins the first ticket
  // and its id comes back.
  expect(await raise('Nobody answers')).toMatchObject({ id: ticketId, isDuplicate: true });

  const messages = async () => {
    const variables = { ticketId };
    const { data } = await client.query({ query: GET_HELPDESK_TICKET_CONVERSATION, variables });
    return (data.getHelpdeskTicketConversationV2?.conversations ?? []).flatMap((one) => one ?? []);
  };
  // Undefined once no ticket is unresolved, because the resolver then answers null.
  const status = async () =>
    (await client.query({ query: GET_RECENT_UNRESOLVED_TICKET })).data.getRecentUnresolvedTicket?.status;
  const comment = (text: string) =>
    client.mutate({
      mutation: ADD_COMMENTS_HELPDESK_TICKET,
      variables: { AddCommentHelpdeskTicketInputType: { ticketId, comment: text } },
    });

  const written = await messages();
  // Markup typed by the user has to come back escaped, as the conversation is shown as HTML.
  expect(written.map((one) => one.comment)).toContain('Only &lt;b&gt;one&lt;/b&gt; strip came');
  expect(written.map((one) => one.comment)).toContain('Nobody answers');
  // The message for an attachment holds the address of the file as its comment.
  const file = await fetch(written.find((one) => one.isAttachment)?.comment ?? '');
  expect(file.headers.get('content-type')).toBe('image/png');
  expect(Buffer.from(await file.arrayBuffer()).toString('base64')).toBe(picture);

  // The second text has to arrive before the agent's first answer shows. That answer is then
  // dropped and made anew, so the agent still asks for more here; had it been seen, the next one
  // would have resolved the ticket.
  await waitFor(async () => expect(await status()).toBe('Awaiting Customer Reply'));
  expect((await messages()).at(-1)?.commenterTypeV2).toBe('AGENT');
  // The agent has asked once by now, so the answer to this comment resolves the ticket.
  await comment('That is all');
  // A resolved ticket does not count as unresolved.
  await waitFor(async () => expect(await status()).toBeUndefined());

  const feedback = async () =>
    (
      await client.query({
        query: GET_TICKET_FEEDBACK_DATA,
        variables: { ticketId, ticketStatus: 'Resolved' },
      })
    ).data.getTicketFeedbackData?.allowFeedback;
  expect(await feedback()).toBe(true);
  await client.mutate({
    mutation: UPDATE_FEEDBACK_ON_TICKET,
    variables: { UpdateTicketFeedbackInput: { ticketId, feedbackScore: 1, isFeedbackSkipped: false } },
  });
  // The score of 1 closed the ticket, which ends both feedback and comments.
  expect(await feedback()).toBe(false);
  await expect(comment('One more thing')).rejects.toThrow('TICKET_CLOSED');
});

test('what is asked about one person does not go into the ticket of another', async () => {
  const { client } = await signInForTests('9711090000');
  const { data } = await client.query({ query: GET_PATIENTS_MOBILE });
  const isDuplicate = [];
  const [one, other] = data.getPatientByMobileNumber!.patients!;
  // The first person comes twice: the second request differs in the patient alone and starts a
  // ticket of its own, while the third finds the one from the first.
  for (const { id: patientId } of [one!, other!, one!]) {
    const HelpEmailInput = {
      patientId,
      category: 'Orvana Membership',
      reason: 'Benefits',
      checkDuplicate: true,
    };
    const answer = await client.mutate({ mutation: SEND_HELP_EMAIL, variables: { HelpEmailInput } });
    isDuplicate.push(answer.data.createHelpTicketv2?.isDuplicate);
  }
  expect(isDuplicate).toEqual([false, false, true]);
});

test('an enquiry that was resolved is open again once the patient writes', () => {
  const account = accountOf('9811090000');
  // The newest ticket that a member account starts with, answered long ago and not yet rated.
  const [ticket] = tickets(account);
  expect(statusOf(ticket!)).toBe('Resolved');
  // Without attachments no address has to be built, so empty headers are enough.
  reply(ticket!, 'It has not arrived', null, { account, headers: new Headers() });
  // The agent's next answer is in the list already, but lies ahead and does not count yet.
  expect(statusOf(ticket!)).toBe('Open');
});
