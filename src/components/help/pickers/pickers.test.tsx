/*
 * Runs the three picker pages against a test back end and checks where each press leads and what
 * goes along. Every test opens a page for its own mobile number, presses its way through and reads
 * the navigation from whereItLed. Requests are made to fail or answered by hand with disturb,
 * whose result puts things back.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { tellNews } from '@/common/news';
import { AppRoutes } from '@/common/routes';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { disturb } from '../../../../jest/showScreen';
import { showWidget, toldBy, whereItLed } from '../../../../jest/showWidget';
import { press } from '../testFrame';
import { NeedHelpConsultOrder } from './consults/NeedHelpConsultOrder';
import { NeedHelpDiagnosticsOrder } from './labTests/NeedHelpDiagnosticsOrder';
import { NeedHelpPharmacyOrder } from './medicines/NeedHelpPharmacyOrder';

const { NeedHelpQueryDetails, OrderDetailsScene } = AppRoutes;
/**
 * The routes to which the pages under test may lead.
 */
const ways = [NeedHelpQueryDetails, OrderDetailsScene];
/**
 * Waits until nothing labelled "Loading" is on the screen, as the next press needs the loaded
 * page.
 */
const hasLoaded = () => waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());

// Starts without a connection to show that the way on works although the list has failed, and then
// lets the same page recover.
test('an appointment is handed on with its record; without any the way on stays open', async () => {
  const restore = disturb('GetPatientAllAppointmentsForHelp', 'noConnection');
  await showWidget('9829000401', NeedHelpConsultOrder, ways);
  await screen.findByText(/^Oops!/);
  await press('Other issue not related to consult');
  expect(await whereItLed()).toEqual([
    NeedHelpQueryDetails,
    expect.objectContaining({ queryIdLevel1: 'doctor_appointments', isOrderRelatedIssue: false }),
  ]);
  // The connection has to be back before tellNews, because the lines after it expect the cards to
  // appear without the page being opened anew.
  restore();
  tellNews();
  const consults = () => screen.findAllByRole('button', { name: /^Consult Type: / });
  // One card shows before the expansion and more after it, which checks the picker's collapsed
  // state.
  expect(await consults()).toHaveLength(1);
  await press('Choose from previous consultations');
  expect((await consults()).length).toBeGreaterThan(1);
  await press(/^Consult Type: /);
  // The id handed on must be the displayId of the record that goes with it, whichever appointment
  // was pressed.
  const [, params] = (await whereItLed())! as [string, { orderId: unknown; orderDetail: object }];
  expect(params.orderDetail).toMatchObject({
    BU: 'Doctor Appointments',
    displayId: params.orderId,
    createdDate: expect.any(String),
  });
});

test('an order of medicines is handed on with its state, and cancelled on its own page', async () => {
  const mobile = '9829000402';
  await showWidget(mobile, NeedHelpPharmacyOrder, ways);
  // Expands the list first, since the cancel buttons of two orders are needed further down.
  await press('Choose from previous orders');
  await press(/^HELP, #/);
  expect(await whereItLed()).toEqual([
    NeedHelpQueryDetails,
    expect.objectContaining({
      queryIdLevel1: 'medicines',
      orderDetail: expect.objectContaining({ BU: 'Medicines', currentStatus: 'OUT_FOR_DELIVERY' }),
      medicineOrderStatusDate: expect.stringMatching(/./),
      etd: expect.stringMatching(/^\d+(st|nd|rd|th) \w+ before /),
    }),
  ]);
  // Relies on the order of the test data: the first order is out for delivery and cannot be
  // cancelled, the second still can.
  const [onTheWay, placed] = await screen.findAllByRole('button', { name: /^CANCEL, #/ });
  expect(onTheWay).toBeDisabled();
  await fireEvent.press(placed!);
  expect((await whereItLed())?.[0]).toBe(OrderDetailsScene);
  // The event carries the number of the order as a number, not as the text with "#" that the card
  // shows.
  await toldBy(mobile, 'Cancel On C1 Help Clicked', {
    Source: 'Pharmacy help Screen',
    'Order number': expect.any(Number),
  });
});

test('lab-test orders come ten at a time, none is skipped, and the confirmed address goes along', async () => {
  const Page = () => (
    <DiagnosticsCartProvider>
      <NeedHelpDiagnosticsOrder />
    </DiagnosticsCartProvider>
  );
  await showWidget('9829000403', Page, ways);
  // This address fails the check, so the press on CONFIRM brings the error and leaves the popup
  // open.
  await fireEvent.changeText(await screen.findByLabelText('Email id'), 'asha@b');
  await press('CONFIRM');
  screen.getByText('Please enter your valid email address');
  // The spaces around the address are there on purpose: the last check expects it without them.
  await fireEvent.changeText(screen.getByLabelText('Email id'), ' new@example.com ');
  await press('CONFIRM');
  await hasLoaded();
  await press('Choose from previous orders');
  const pages: unknown[] = [];
  // Lets the first attempt at page 2 fail, to prove that a failure does not move the count on.
  const restore = disturb('getDiagnosticOrdersListByMobile', 'noConnection');
  await press('LOAD MORE');
  // Records the offset of the next attempt and answers with an empty page, after which there is
  // nothing more to load.
  disturb('getDiagnosticOrdersListByMobile', (request) => {
    pages.push((JSON.parse(request) as { variables: { offset: number } }).variables.offset);
    return { data: { getDiagnosticOrdersListByMobile: { ordersList: [] } } };
  });
  await press('LOAD MORE');
  // A single 2 means that the failed page was asked for again; a 3 here would mean that ten orders
  // had been skipped.
  await waitFor(() => expect(pages).toEqual([2]));
  await hasLoaded();
  restore();
  expect(screen.queryByText('LOAD MORE')).toBeNull();
  await press(/^HELP, order/);
  // The page was opened without parameters, so "My Account" is the default of the hook, and the
  // email is the one confirmed in the popup.
  expect(await whereItLed()).toEqual([
    NeedHelpQueryDetails,
    expect.objectContaining({
      email: 'new@example.com',
      sourcePage: 'My Account',
      isDiagnostics: true,
      orderDetail: expect.objectContaining({ BU: 'Lab Tests' }),
    }),
  ]);
});
