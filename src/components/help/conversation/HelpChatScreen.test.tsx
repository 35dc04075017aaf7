/*
 * Runs the help chat from the opened screen to what the back end holds afterwards. Each test signs
 * in with its own mobile number, so none works on the tickets of another. Requests are spoiled or
 * replaced by name with disturb, whose returned function ends that again, and tellNews makes the
 * live conversation ask once more. The order counts: a request has to be disturbed before the
 * press or the news that triggers it.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { tellNews } from '@/common/news';
import { pickFiles } from '@/platform/files';
import { disturb, familyOf } from '../../../../jest/showScreen';
import { showWidget, toldBy } from '../../../../jest/showWidget';
import { signInForTests } from '../../../../jest/signIn';
import { askForMessages, askForTickets } from '../shared/conversations';
import { createTicketSending } from '../ticketForm/sendTicket';
import { press } from '../testFrame';
import { HelpChatScreen } from './HelpChatScreen';
import type { HelpChatParams } from './params';

// The picker has no answer until a test gives it one, and each file reads as the same fixed
// content.
jest.mock('@/platform/files', () => ({ pickFiles: jest.fn(), readBase64: async () => 'cGhvdG8=' }));
const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
// mockClear forgets the calls but keeps the empty implementation, so alerts stay silent and a test
// sees only its own.
beforeEach(() => told.mockClear());

const field = () => screen.findByPlaceholderText('Type here…');
const open = (mobile: string, params: HelpChatParams) =>
  showWidget(mobile, HelpChatScreen, [], undefined, params);

test('a comment with a file stays while there is no connection, and is sent by the next press, once', async () => {
  const mobile = '9700320601';
  const [patient] = await (await familyOf(mobile))();
  const { client } = await signInForTests(mobile);
  const ticket = await createTicketSending(client)({
    patientId: patient!.id,
    orderId: 0,
    orderType: 'PHARMACY',
    category: 'Medicines',
    reason: 'Late',
    email: 'asha@family.example',
    comments: 'Where is it?',
  });
  await open(mobile, { ticket });
  await screen.findByText('Where is it?');
  // Nothing has been typed or chosen yet, so submit stops at the alert before it sends anything.
  await press('Send');
  expect(told).toHaveBeenCalledWith('Velora', 'Please write something to send message.', expect.any(Array));

  await fireEvent.changeText(await field(), ' Here is the bill ');
  jest
    .mocked(pickFiles)
    .mockResolvedValueOnce([{ name: 'bill.png', uri: 'bill', type: 'image/png', size: 7 }]);
  await press('Upload Files');
  await press('Photo Library');
  await screen.findByLabelText('Remove bill');

  // From here on adding a comment fails until reconnect is called, and the draft has to survive
  // that.
  const reconnect = disturb('addCommentHelpdeskTicket', 'noConnection');
  await press('Send');
  await waitFor(() =>
    expect(told).toHaveBeenLastCalledWith('Uh oh.. :(', expect.any(String), expect.any(Array)),
  );
  // The field keeps its outer blanks: submit trims only the copy it sends, which is why the
  // message found further down has none.
  expect((await field()).props.value).toBe(' Here is the bill ');
  expect(screen.getByLabelText('Remove bill')).toBeOnTheScreen();

  reconnect();
  await press('Send');
  await screen.findByText('Hi :)');
  await screen.findByText('Here is the bill');
  expect((await field()).props.value).toBe('');
  expect(screen.queryByLabelText('Remove bill')).toBeNull();
  // Three messages of the user's own are expected, two plain ones and one with the file. Had the
  // second press sent something twice, the list would be longer.
  const own = (await askForMessages(client, ticket.id!)).filter((one) => one.commenterTypeV2 === 'END_USER');
  expect(own.map(({ isAttachment }) => isAttachment)).toEqual([false, true, false]);
  await press('Open image');
  await fireEvent.press(screen.getByTestId('button-closeFile'));
  expect(screen.queryByTestId('button-closeFile')).toBeNull();
});

test('an answer shows when there is news', async () => {
  const mobile = '9800320603';
  const { client } = await signInForTests(mobile);
  const [ticket] = await askForTickets(client);
  // Only the id is passed, as with a link; the number and status have to come from the loaded
  // ticket.
  await open(mobile, { ticket: { id: ticket!.id } });
  await screen.findByText(/Raised on/);
  // The first load has to be over, or it could pick up the replaced answer and the test would
  // prove nothing about news.
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  disturb('getHelpdeskTicketConversationV2', () => {
    const answer = {
      id: 'a',
      comment: 'It is on its way',
      commenterTypeV2: 'AGENT',
      createdTime: new Date(),
    };
    return { data: { getHelpdeskTicketConversationV2: { conversations: [answer] } } };
  });
  tellNews();
  await screen.findByText('It is on its way');
});

test('what the user is writing stays when an answer arrives, which asks how it went only afterwards', async () => {
  const mobile = '9800320604';
  const { client } = await signInForTests(mobile);
  const resolved = (await askForTickets(client)).find(({ status }) => status === 'Resolved')!;
  // The back end already holds this ticket as resolved, so it is passed off as open until the user
  // has begun to write.
  const unanswered = { ...resolved, status: 'Open', statusType: 'Open' };
  const resolve = [
    disturb('getHelpdeskTicketsv2', () => ({ data: { getHelpdeskTicketsv2: { tickets: [unanswered] } } })),
    disturb('getTicketFeedbackData', () => ({ data: { getTicketFeedbackData: { allowFeedback: false } } })),
  ];
  await open(mobile, { ticket: { id: resolved.id } });
  await fireEvent.changeText(await field(), 'One more thing');
  resolve.forEach((end) => end());
  tellNews();
  // The ticket now counts as resolved, yet the text keeps isWriting true, so the banner appears
  // and the feedback panel waits.
  await screen.findByText(/^This ticket has been resolved/);
  expect((await field()).props.value).toBe('One more thing');
  await fireEvent.changeText(await field(), '');
  await screen.findByText('Did we resolve your query?');
});

test('a link leads to an enquiry that asks how it went, and ends it', async () => {
  const mobile = '9800320602';
  const { client } = await signInForTests(mobile);
  const resolved = (await askForTickets(client)).find(({ status }) => status === 'Resolved')!;
  // Messages and ticket load together, so when the messages fail the screen knows just the id.
  // Without a status it is neither closed nor asking for feedback, and the field shows.
  const reconnect = ['getTicketFeedbackData', 'getHelpdeskTicketConversationV2'].map((one) =>
    disturb(one, 'noConnection'),
  );
  await open(mobile, { ticket: { id: resolved.id } });
  await screen.findByPlaceholderText('Type here…');
  reconnect.forEach((mend) => mend());
  await press('Refresh');
  await screen.findByText('Did we resolve your query?');
  expect(screen.getByText(new RegExp(`#${resolved.ticketNumber} | Raised on`))).toBeOnTheScreen();
  expect(screen.queryByPlaceholderText('Type here…')).toBeNull();
  await toldBy(mobile, 'Ticket chat Viewed', { 'Ticket status': 'Resolved' });

  await fireEvent.press(screen.getByRole('radio', { name: 'Yes' }));
  // The answer to the update is disturbed, so success has to be found by asking whether feedback
  // is still wanted.
  const answerAgain = disturb('updateFeedbackOnTicket', 'lostAnswer');
  await press('SUBMIT FEEDBACK');
  await screen.findByText('This ticket has now been closed');
  answerAgain();
  await screen.findByText(/^This ticket is closed/);
  expect(screen.queryByPlaceholderText('Type here…')).toBeNull();
  // close() changes only what the screen shows, so the back end is asked for the status too.
  expect((await askForTickets(client)).find(({ id }) => id === resolved.id)).toMatchObject({
    status: 'Closed',
  });
});
