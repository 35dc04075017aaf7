/*
 * Checks that a comment or an enquiry whose answer was lost is not written twice when it is sent
 * again. Each test lets a change reach the server over a client that then loses the connection,
 * expects the outcome "unsure" and sends again over a working one. Both tries go through the same
 * sending function. What the server holds is then read back and compared.
 */
import { askForFamily } from '@/components/shared/people/saving/changes';
import type { VeloraClient } from '@/graphql/client/client';
import { signInForTests } from '../../../../jest/signIn';
import { createCommentSending, type Comment } from '../conversation/sendComment';
import { createTicketSending, type Enquiry } from '../ticketForm/sendTicket';
import { askForMessages, askForTickets } from './conversations';

/** Loses the connection with the first change that it has sent. */
function unsteady(client: VeloraClient) {
  let isCut = false;
  const lose = () => Promise.reject(new TypeError('Network request failed'));
  const held: Pick<VeloraClient, 'query' | 'mutate'> = {
    query: (options) => (isCut ? lose() : client.query(options)),
    async mutate(options) {
      // The change goes through before the line is cut, so the server has it while the caller sees
      // a network error. From then on queries fail without being sent.
      await client.mutate(options);
      isCut = true;
      return lose();
    },
  };
  // Object.assign adds reconnect to held itself, and reconnect later writes the client's own query
  // and mutate over the failing ones. A sender that was given this object therefore works again
  // without being made anew. Inherited methods would not be copied, so both must be the client's
  // own properties.
  return Object.assign(held as VeloraClient, { reconnect: () => Object.assign(held, client) });
}

async function userOf(mobile: string) {
  const { client } = await signInForTests(mobile);
  const enquiry: Enquiry = {
    patientId: (await askForFamily(client))[0]!.id,
    orderId: 0,
    orderType: 'PHARMACY',
    category: 'Medicines',
    reason: 'Late',
    email: 'asha@family.example',
    comments: 'Where is it?',
    attachments: [],
    checkDuplicate: true,
  };
  // Gives the user's own messages in order. An attachment appears as "file" whatever it contains,
  // so the tests compare kind and order, not content.
  const written = async (ticketId: string) => {
    const messages = await askForMessages(client, ticketId);
    const own = messages.filter(({ commenterTypeV2 }) => commenterTypeV2 === 'END_USER');
    return own.map(({ comment, isAttachment }) => (isAttachment ? 'file' : comment));
  };
  return { client, enquiry, written };
}

const file = (content: string) => ({ fileType: 'PNG', base64FileInput: content });

// Each row holds the second try and what it should add to the first: nothing, the new text alone,
// or the new file alone.
test.each<[string, Comment, string[]]>([
  ['unchanged', { comment: 'Tom & Asha\n <3', attachments: [file('aGk=')] }, []],
  ['with another text', { comment: 'Please', attachments: [file('aGk=')] }, ['Please']],
  ['with another file', { comment: 'Tom & Asha\n <3', attachments: [file('aGk='), file('eW8=')] }, ['file']],
])('a comment that arrived without an answer and is sent again %s', async (_, again, added) => {
  const { client, enquiry, written } = await userOf('9700320611');
  const ticketId = (await createTicketSending(client)(enquiry)).id!;
  // Taken before the comment is sent, so that what the ticket already holds can be left out of the
  // comparison.
  const before = await written(ticketId);
  const send = createCommentSending(ticketId);
  const line = unsteady(client);
  const first = { comment: 'Tom & Asha\n <3', attachments: [file('aGk=')] };
  await expect(send(line, first)).rejects.toMatchObject({ outcome: 'unsure' });
  await send(client, again);
  // The first try counts once, its file before its text. The text comes back as HTML, with & and <
  // escaped and the line break turned into a tag.
  expect((await written(ticketId)).slice(before.length)).toEqual([
    'file',
    'Tom &amp; Asha<br> &lt;3',
    ...added,
  ]);
  // What is said once more on purpose is sent once more.
  await send(client, { comment: 'Tom & Asha\n <3', attachments: [] });
  // The three are the file and the text of the first try and this last text; the second try
  // accounts for the added ones.
  expect((await written(ticketId)).length).toBe(before.length + added.length + 3);
});

test('an enquiry that went into an open ticket without an answer is not added to it again', async () => {
  const { client, enquiry, written } = await userOf('9700320612');
  const ticket = await createTicketSending(client)(enquiry);
  // Made after the ticket was raised over the steady client, so the first change on this line, the
  // one that cuts it, is the further enquiry.
  const line = unsteady(client);
  const send = createTicketSending(line);
  const more = { ...enquiry, comments: 'Still not here' };
  await expect(send(more)).rejects.toMatchObject({ outcome: 'unsure' });
  line.reconnect();
  // The answer names the ticket that was already open, and the messages below hold the second text
  // once.
  expect(await send(more)).toMatchObject({ id: ticket.id, isDuplicate: true });
  expect(await written(ticket.id!)).toEqual(['Where is it?', 'Still not here']);
  expect(await askForTickets(client)).toHaveLength(1);
});
