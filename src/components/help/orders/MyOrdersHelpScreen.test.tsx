/*
 * Drives the list of orders through its screen: what it hands to the next page, how it takes up a
 * change made elsewhere, and what it shows when a list cannot be loaded. Each test signs in with a
 * mobile number of its own. The tests wait for the loading sign to go before they press or cut a
 * connection, since lists still on their way would change what is on screen.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Alert } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import {
  CANCEL_MEDICINE_ORDER_OMS,
  GET_MEDICINE_ORDERS_OMS__LIST,
} from '@/graphql/documents/pharmacy/orders';
import { useAllCurrentPatients } from '@/providers/patients';
import { disturb } from '../../../../jest/showScreen';
import { showWidget, toldBy, whereItLed } from '../../../../jest/showWidget';
import { signInForTests } from '../../../../jest/signIn';
import { press } from '../testFrame';
import { MyOrdersHelpScreen } from './MyOrdersHelpScreen';

const { NeedHelpQueryDetails } = AppRoutes;
/**
 * `NeedHelpQueryDetails` is the one page named as a way out, and `params` reach the screen as its
 * route params. `Page` lets a test wrap the screen in more than itself.
 */
const show = (mobile: string, params: object, Page: ComponentType = MyOrdersHelpScreen) =>
  showWidget(mobile, Page, [NeedHelpQueryDetails], undefined, params);
const hasLoaded = () => waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
/**
 * Looks for the role of a tab, because a title such as Appointments may also stand elsewhere as
 * plain text.
 */
const choose = async (name: string) => fireEvent.press(await screen.findByRole('tab', { name }));

test('hands on the order, or that it is about none, with the line of business', async () => {
  const mobile = '9829000111';
  const buCategories = [{ codeKey: 'lab_tests' }];
  await show(mobile, { queryIdLevel1: 'lab_tests', buCategories, sourcePage: 'Lab Tests My order page' });
  await screen.findAllByText(/Est\. Pickup Time/);
  await hasLoaded();
  await press(/Est\. Pickup Time/);
  // The given `sourcePage` is not passed on: the next page hears Previous Orders, while the event
  // checked below still names where the user came from.
  expect(await whereItLed()).toEqual([
    NeedHelpQueryDetails,
    expect.objectContaining({
      queries: buCategories,
      queryIdLevel1: 'lab_tests',
      sourcePage: 'Previous Orders',
      orderDetail: expect.objectContaining({ BU: 'Lab Tests' }),
    }),
  ]);
  await toldBy(mobile, 'Help Previous Orders Viewed', {
    'BU Page Name': 'Lab Tests',
    'Navigation Source': 'Lab Tests My order page',
  });
  await choose('Appointments');
  await press('Issue not related to an order');
  const [, params] = (await whereItLed())!;
  expect(params).toMatchObject({
    isIssueNotRelatedToOrder: true,
    queryIdLevel1: 'doctor_appointments',
    queryName1: 'Appointments',
  });
  // The absent key matters, not just an undefined value: `openWithoutOrder` never sets
  // `orderDetail`.
  expect(params).not.toHaveProperty('orderDetail');
  await choose('All');
  expect(screen.queryByText('Issue not related to an order')).toBeNull();
});

test('an order shows as it stands when the user comes back to the list', async () => {
  const mobile = '9829000114';
  const { client } = await signInForTests(mobile);
  const { data } = await client.query({ query: GET_MEDICINE_ORDERS_OMS__LIST, variables: {} });
  const orders = data.getMedicineOrdersOMSList!.medicineOrdersList!;
  // Takes an order that is on hold, so that its card has another status to change to.
  const { orderAutoId } = orders.find(({ currentStatus }) => currentStatus === 'ON_HOLD')!;
  await show(mobile, { queryIdLevel1: 'medicines' });
  const card = new RegExp(`${orderAutoId}`);
  await screen.findByRole('button', { name: card });
  await hasLoaded();
  await press(card);
  // The list has to be left before the order changes, or the test would not show that coming back
  // refreshes it.
  await screen.findByText('Elsewhere');
  await client.mutate({
    mutation: CANCEL_MEDICINE_ORDER_OMS,
    variables: { medicineOrderCancelOMSInput: { orderNo: orderAutoId!, cancelReasonCode: 'CR22' } },
  });
  // What it led to is of no interest here; the call is made so that the list is in front again, as
  // in the test above.
  await whereItLed();
  // The status has to come before the number within one name, so another cancelled order cannot
  // satisfy this.
  const cancelled = new RegExp(`Order cancelled.*${orderAutoId}`);
  expect(await screen.findByRole('button', { name: cancelled })).toBeOnTheScreen();
});

test('says when orders cannot be loaded, and shows the others', async () => {
  const tell = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  // Only the lab tests fail. The cards with a doctor's name under All show that the failed list
  // counts as empty and does not hold back the others.
  disturb('getDiagnosticOrdersListByMobile', 'noConnection');
  await show('9829000112', { queryIdLevel1: 'lab_tests' });
  await waitFor(() => expect(tell).toHaveBeenCalledWith('Uh oh.. :(', expect.any(String), expect.any(Array)));
  await hasLoaded();
  await choose('All');
  await screen.findAllByRole('button', { name: /Dr\. / });
});

/**
 * Changes the patient while the same screen stays mounted, which is the case where answers of the
 * patient before could linger.
 */
function PageOfTwo() {
  const { allCurrentPatients, setCurrentPatientId } = useAllCurrentPatients();
  const rohan = allCurrentPatients.find(({ firstName }) => firstName === 'Rohan');
  return (
    <>
      <Text onPress={() => setCurrentPatientId(rohan!.id)}>Be Rohan</Text>
      <MyOrdersHelpScreen />
    </>
  );
}

test('the orders of the patient before never stand for those that cannot be loaded', async () => {
  await show('9829000113', { queryIdLevel1: 'medicines' }, PageOfTwo);
  const orders = /^Shipped/;
  await screen.findByRole('button', { name: orders });
  await hasLoaded();
  // Comes after the first load has ended, so only the request for the second patient fails.
  disturb('getMedicineOrdersOMSList', 'noConnection');
  await fireEvent.press(screen.getByText('Be Rohan'));
  await waitFor(() => expect(screen.queryByRole('button', { name: orders })).toBeNull());
  await hasLoaded();
  // Asked once more after loading, because the cards could be hidden during the wait and come back
  // with the failure.
  expect(screen.queryByRole('button', { name: orders })).toBeNull();
});
