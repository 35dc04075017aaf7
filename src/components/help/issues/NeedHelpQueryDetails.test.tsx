/*
 * Follows an enquiry from the choice of an issue to the ticket at the help desk. Each test signs
 * in, opens the page with the parameters another page would pass, acts as a user would, and then
 * checks both where the page led and what was stored. openFor does the setup and returns readers
 * for tickets and messages; write fills in the form. disturb makes chosen requests fail or answer
 * differently, and the function it returns ends that.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect, type ComponentType } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { AppRoutes } from '@/common/routes';
import type { IssuesParams } from '@/components/shared/help/params';
import type { OrderRecord } from '@/components/shared/help/records';
import { getDiagnosticsOrder } from '@/graphql/calls/labTestOrders';
import { GET_HELPDESK_TICKET_CONVERSATION } from '@/graphql/documents/help/conversation';
import { GET_HELPDESK_TICKETS } from '@/graphql/documents/help/tickets';
import { pickFiles } from '@/platform/files';
import { storage } from '@/platform/storage';
import { useAllCurrentPatients } from '@/providers/patients';
import { passTime } from '../../../../jest/passTime';
import { disturb, familyOf } from '../../../../jest/showScreen';
import { showWidget, toldBy, whereItLed } from '../../../../jest/showWidget';
import { signInForTests } from '../../../../jest/signIn';
import { press } from '../testFrame';
import { NeedHelpQueryDetails } from './NeedHelpQueryDetails';

// Picking and reading files are replaced, so no device library is needed. pickFiles gets its
// result inside the test that uses it.
jest.mock('@/platform/files', () => ({
  pickFiles: jest.fn(),
  // The uri decides the outcome: the one called broken fails to be read, and any other gives the
  // same content.
  readBase64: async (uri: string) => (uri === 'broken' ? Promise.reject(new Error('gone')) : 'cGhvdG8='),
}));
const { HelpChatScreen, NeedHelpContentView } = AppRoutes;

/**
 * Waits for the field, because the form unfolds only after an issue has been chosen.
 */
const write = async (text: string) =>
  fireEvent.changeText(await screen.findByPlaceholderText('Tell us what went wrong...'), text);

/** The page as it is for another member of the family. */
function PageOfRohan() {
  const { allCurrentPatients, setCurrentPatientId } = useAllCurrentPatients();
  const id = allCurrentPatients.find(({ firstName }) => firstName === 'Rohan')!.id;
  // The switch happens in an effect, after the first render, so the page is first drawn for
  // whoever was current before.
  useEffect(() => setCurrentPatientId(id), [id, setCurrentPatientId]);
  return <NeedHelpQueryDetails />;
}

/**
 * Signs in before showing the page and keeps the client, so that a test can look at the help
 * desk's own records and not only at the screen.
 */
async function openFor(mobile: string, params: IssuesParams, Page: ComponentType = NeedHelpQueryDetails) {
  const { client } = await signInForTests(mobile);
  const routes = [HelpChatScreen, NeedHelpContentView, AppRoutes.NeedHelpQueryDetails];
  await showWidget(mobile, Page, routes, undefined, params);
  return {
    client,
    // A function and not a value, since tests ask before and after an enquiry is raised.
    tickets: async () =>
      (await client.query({ query: GET_HELPDESK_TICKETS })).data.getHelpdeskTicketsv2!.tickets!,
    messages: async (ticketId: string) => {
      const variables = { ticketId };
      const answer = await client.query({ query: GET_HELPDESK_TICKET_CONVERSATION, variables });
      return answer.data.getHelpdeskTicketConversationV2!.conversations!;
    },
  };
}

test('an enquiry keeps its text and files until it is raised, and is raised once', async () => {
  const app = await openFor('9700320501', { queryIdLevel1: 'health_records' });
  await press('My name, date of birth or gender is wrong');
  await write('My name is Asha');
  await press('RAISE AN ENQUIRY');
  // There is text but no file yet, and this issue needs one, so nothing may reach the help desk.
  expect(await app.tickets()).toHaveLength(0);

  const file = { type: 'image/png', size: 7 };
  // Three files for three outcomes: one is accepted, one is exactly 5 × 1024 × 1024 = 5,242,880
  // bytes and already counts as too large, and one cannot be read.
  jest.mocked(pickFiles).mockResolvedValueOnce([
    { ...file, name: 'passport.front.png', uri: 'passport' },
    { ...file, name: 'scan.png', uri: 'scan', size: 5_242_880 },
    { ...file, name: 'card.png', uri: 'broken' },
  ]);
  await press(/^Upload Files/);
  await press('Photo Library');
  // Only the last extension is dropped from the name, so passport.front.png is listed as
  // passport.front.
  await screen.findByLabelText('Remove passport.front');
  expect(screen.getByText(/exceed the 5 MB/)).toBeOnTheScreen();
  expect(screen.getByText(/could not be read/)).toBeOnTheScreen();
  expect(screen.queryByLabelText('Remove card')).toBeNull();

  // The first attempt fails outright. Text and file are not entered again afterwards, so the later
  // success proves that the form kept them.
  const reconnect = disturb('mutation SendHelpMail', 'noConnection');
  await press('RAISE AN ENQUIRY');
  await screen.findByText(/Ticket Request Failed/);
  reconnect();
  await press('OKAY!');
  // The second attempt is disturbed in another way, and the page must still arrive at the
  // conversation.
  const answerAgain = disturb('mutation SendHelpMail', 'lostAnswer');
  passTime();
  await press('RAISE AN ENQUIRY');
  const [name, params] = (await whereItLed())!;
  answerAgain();
  const [ticket, ...others] = await app.tickets();
  // Two attempts were made after the form was complete, yet exactly one ticket may exist.
  expect(others).toHaveLength(0);
  expect(name).toBe(HelpChatScreen);
  expect(params).toMatchObject({ ticket: { id: ticket!.id }, level: 2 });
  expect(ticket).toMatchObject({
    type: 'Account & Health Records',
    category: 'My name, date of birth or gender is wrong',
  });
  const messages = await app.messages(ticket!.id!);
  // Of the three files picked, only the accepted one was sent.
  expect(messages.filter((one) => one?.isAttachment)).toHaveLength(1);

  await press('My issue is not listed');
  // Once the enquiry is raised, the form opens empty for the next issue.
  expect(screen.getByPlaceholderText('Tell us what went wrong...').props.value).toBe('');
});

test('somebody without an address is asked for one, and led to the enquiry that is open already', async () => {
  const mobile = '9800320502';
  const family = await familyOf(mobile);
  const params = { queryIdLevel1: 'orvana_membership', queryName1: 'Orvana Membership' };
  await openFor(mobile, params, PageOfRohan);
  // The same steps run twice: the first time they create the ticket, the second time they meet the
  // one already open.
  const raise = async () => {
    await press('A benefit was not applied');
    await write('No discount');
    await press('RAISE AN ENQUIRY');
  };
  await raise();
  const field = await screen.findByLabelText('Your email id (Mandatory)');
  // Nothing follows the at sign, so the address is refused and the question stays open for another
  // try.
  await fireEvent.changeText(field, 'rohan@');
  await press('SUBMIT');
  expect(screen.getByText('Please enter your valid email address')).toBeOnTheScreen();
  // The spaces around the address are deliberate: the family record checked below must hold it
  // without them.
  await fireEvent.changeText(field, ' rohan@family.example ');
  await press('SUBMIT');
  const [, first] = (await whereItLed())!;
  // Polls, because the address may be saved after the page has already moved on.
  await waitFor(async () =>
    expect(await family()).toContainEqual(
      expect.objectContaining({ firstName: 'Rohan', emailAddress: 'rohan@family.example' }),
    ),
  );

  // The address is known by now, so this round goes from the form to the message without asking
  // for it again.
  await raise();
  await screen.findByText('Ticket already exists!');
  const [, second] = (await whereItLed())!;
  // The parameters come back untyped, so the cast is needed to compare the ids of the two tickets.
  const idOf = (given: unknown) => (given as { ticket: { id: string } }).ticket.id;
  expect(idOf(second)).toBe(idOf(first));
});

test("an enquiry about another's order is theirs, and the answer goes to whoever asks", async () => {
  const mobile = '9800320505';
  const family = await familyOf(mobile);
  const ishaan = (await family()).find(({ firstName }) => firstName === 'Ishaan')!;
  // The order belongs to one member of the family while the page is open for another, which keeps
  // the two roles apart.
  const orderDetail = { BU: 'Medicines', orderAutoId: 1, patient: { id: ishaan.id } };
  const sent = jest.fn();
  await openFor(mobile, { queryIdLevel1: 'medicines', orderDetail }, PageOfRohan);
  // The handler records the request and gives a made-up ticket as the answer, so the test can
  // inspect exactly what was sent.
  disturb('mutation SendHelpMail', (request) => {
    sent(JSON.parse(request));
    return { data: { createHelpTicketv2: { id: '1' } } };
  });
  await press('My issue is not listed');
  await write('It leaks');
  await press('RAISE AN ENQUIRY');
  await fireEvent.changeText(
    await screen.findByLabelText('Your email id (Mandatory)'),
    'rohan@family.example',
  );
  await press('SUBMIT');
  await whereItLed();
  // The enquiry must carry the patient of the order, not the member who is current on the page.
  const HelpEmailInput = expect.objectContaining({ patientId: ishaan.id });
  expect(sent).toHaveBeenCalledWith(expect.objectContaining({ variables: { HelpEmailInput } }));
  // The address is saved for the current member; the patient of the order must not receive it.
  await waitFor(async () => {
    const addresses = (await family()).map(({ firstName, emailAddress }) => [firstName, emailAddress]);
    expect(addresses).toContainEqual(['Rohan', 'rohan@family.example']);
    expect(addresses).not.toContainEqual(['Ishaan', 'rohan@family.example']);
  });
});

test('who waits for a report learns when it is due, and can still ask', async () => {
  const mobile = '9800320503';
  const { client } = await signInForTests(mobile);
  const { data } = await getDiagnosticsOrder(client, mobile, 20, 1);
  const orders = data.getDiagnosticOrdersListByMobile!.ordersList!;
  // A real order from the test data gets its status and line of business set by hand, so the test
  // does not depend on the state it happens to be in.
  const orderDetail = { ...orders[0], orderStatus: 'SAMPLE_SUBMITTED', BU: 'Lab Tests' } as OrderRecord;
  const KB = { contentType: 'HTML', content: '<p>Due <b>tonight</b></p>', categories: ['report_delayed'] };
  // Answers that the time has not been breached and supplies the text to be shown in place of the
  // form at first.
  disturb('query getTATStatus', () => ({
    data: { getTATStatusForDiagnosticOrder: { TATBreached: false, KB } },
  }));
  const app = await openFor(mobile, {
    queryIdLevel1: 'lab_tests',
    queryName1: 'Lab Tests',
    orderDetail,
    isDiagnostics: true,
  });
  await press('My report is delayed');
  await press('My issue is still not resolved');
  // The hardware back press must fold the form away again, which the missing button on the next
  // line confirms.
  await act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  expect(screen.queryByRole('button', { name: 'RAISE AN ENQUIRY' })).toBeNull();
  await press('My report is delayed');
  // The word is in bold inside the HTML, so finding it as a text of its own shows that the markup
  // was rendered and not printed.
  await screen.findByText('tonight');
  await press('My issue is still not resolved');
  await fireEvent.changeText(screen.getByPlaceholderText('Please provide more details'), 'I leave tomorrow');
  await press('RAISE AN ENQUIRY');
  await whereItLed();
  expect((await app.tickets())[0]).toMatchObject({ type: 'Lab Tests', category: 'My report is delayed' });
  await toldBy(mobile, 'Help_Ticket_Submitted', {
    BU: 'Lab Tests',
    Order_Status: 'SAMPLE_SUBMITTED',
    Reason: 'My report is delayed',
  });
  // The ticket's order is also kept in storage, with its displayId turned into a string.
  expect(JSON.parse((await storage.get('com.velorahub.helpTicket'))!)).toMatchObject({
    orderId: String(orderDetail.displayId),
    orderType: 'DIAGNOSTICS',
  });
  // Back from its conversation the page knows of it.
  await screen.findByText('ACTIVE ENQUIRIES');
});

// Only the key of the topic is passed in, so the name expected below must have been worked out by
// the page itself.
test('an issue with an answer leads to it', async () => {
  await openFor('9700320504', { queryIdLevel1: 'medicines' });
  await press('How do I order with a prescription?');
  expect(await whereItLed()).toEqual([
    NeedHelpContentView,
    expect.objectContaining({ queryIdLevel2: 'how_to_order_with_prescription', queryName1: 'Medicines' }),
  ]);
});
