/*
 * Runs the return of medicines through its screens, from choosing items over refund and review to
 * later photos and feedback, against a local backend. Each test signs in with a mobile number of
 * its own, finds an order by its age and starts the navigator at the screen it needs. Connection
 * faults are switched on and off in between to see that a request is neither lost nor misreported.
 * Results are checked on the screen and also in storage, in the order's details or in the reported
 * events.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useRoute } from '@react-navigation/native';
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Alert } from 'react-native';
import { passTime } from '../../../../jest/passTime';
import { disturb, showTo } from '../../../../jest/showScreen';
import { settings } from '@/config/settings';
import { GET_ORDER_RETURN_ITEM_DETAILS, SAVE_RETURN_REQUEST } from '@/graphql/documents/pharmacy/returns';
import { GET_MEDICINE_ORDERS_OMS__LIST } from '@/graphql/documents/pharmacy/orders';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import { Text } from '@/components/ui/Text';
import { pickPhotos } from '@/platform/photos';
import { storage } from '@/platform/storage';
import type { ReportedEvent } from '../../../../jest/reported';
import { signInForTests } from '../../../../jest/signIn';
import { OrderDetailsScene } from '../orders/details/OrderDetailsScene';
import { ReturnMedicineOrderDetails } from './details/ReturnMedicineOrderDetails';
import { ReturnRefundPreference } from './refund/ReturnRefundPreference';
import { ReturnMedicineOrder } from './request/ReturnMedicineOrder';
import { ReviewReturnOrder } from './review/ReviewReturnOrder';

// The photo picker has no answer by default; a test that picks photos must supply one first.
jest.mock('@/platform/photos', () => ({
  pickPhotos: jest.fn(),
  shrinkPhoto: async (file: object) => file,
}));
// Uploads get a fixed content, so the picked files need not exist.
jest.mock('@/platform/files', () => ({ readBase64: async () => 'aGk=' }));

const Stack = createNativeStackNavigator();
/**
 * Stands in for the order page and prints the params it was opened with as JSON, so that a test
 * can parse and compare them.
 */
const Opened = () => <Text testID="opened">{JSON.stringify(useRoute().params)}</Text>;

/** The screens of a return, begun with the first of them. */
const screensFrom =
  (first: string, params: object, Order: ComponentType = Opened) =>
  () => (
    <Stack.Navigator screenOptions={{ headerShown: false }} initialRouteName={first}>
      {Object.entries({
        ReturnMedicineOrder,
        ReturnRefundPreference,
        ReviewReturnOrder,
        ReturnMedicineOrderDetails,
        OrderDetailsScene: Order,
      }).map(([name, component]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={component}
          initialParams={name === first ? params : undefined}
        />
      ))}
    </Stack.Navigator>
  );

/** An order of a member of so many days ago, and what can be returned of it. */
async function orderOf(mobile: string, daysAgo: number) {
  const { client } = await signInForTests(mobile);
  const family = await client.query({
    query: GET_PATIENTS_MOBILE,
    variables: { mobileNumber: `+91${mobile}` },
  });
  const list = await client.query({
    query: GET_MEDICINE_ORDERS_OMS__LIST,
    variables: { patientId: family.data.getPatientByMobileNumber!.patients![0]!.id },
  });
  // Orders are found by age, as their ids are not known beforehand. For 2.5 days the time sought
  // is 216,000,000 ms ago, and an order within an hour of it on either side matches. The non-null
  // assertion means that a missing order breaks the test soon after.
  const at = Date.now() - daysAgo * 24 * 3600_000;
  const order = list.data.getMedicineOrdersOMSList!.medicineOrdersList!.find(
    ({ createdDate }) => Math.abs(new Date(createdDate!).getTime() - at) < 3600_000,
  )!;
  // Handed to the tests too, so that they can ask again after submitting and see whether the
  // backend holds a request.
  const ask = async () => {
    const { data } = await client.query({
      query: GET_ORDER_RETURN_ITEM_DETAILS,
      variables: { orderId: order.orderAutoId! },
    });
    return data.getOrderReturnItemsDetails!;
  };
  return { client, order, orderId: order.orderAutoId!, ask, returnable: await ask() };
}

/**
 * The query waits for the button to appear and fails if several match. Where screens or cards
 * repeat a button, the tests take the last match themselves.
 */
async function press(name: string) {
  passTime();
  await userEvent.press(await screen.findByTestId(`button-${name}`));
}
/**
 * Replaces the whole text of a field in one step, not key by key.
 */
const type = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);

/** The steps of a return that were reported, each with its order. */
async function stepsOf(mobile: string) {
  const answer = await fetch(`${settings.localBackend}/dev/events?mobile=${mobile}`);
  // Events without a click step are dropped. The pair sits in an outer array because flatMap
  // removes one level, so every kept event remains a pair of step and order.
  return ((await answer.json()) as ReportedEvent[]).flatMap(({ data }) =>
    data?.['Clicked At'] ? [[data['Clicked At'], data['Order ID']]] : [],
  );
}

/** Ticks a medicine, the last so far, and gives a reason for it. */
async function choose(name: string, reason: string) {
  await press(name);
  // Only ticked cards have a reason button, so the last one belongs to the medicine just ticked,
  // provided it comes after the other ticked ones in the list.
  await userEvent.press((await screen.findAllByTestId('button-reason')).at(-1)!);
  await press(reason);
  // The page has a continue button as well. The popup is rendered after it, so the last match is
  // the popup's.
  await userEvent.press(screen.getAllByTestId('button-CONTINUE').at(-1)!);
}

test('a prepaid order goes back, once, although the answer is lost; what was chosen is kept until then', async () => {
  const mobile = '9833600001';
  const { orderId, returnable, ask } = await orderOf(mobile, 2);
  const [first] = returnable.medicineOrderLineItems!;
  // This order id is no number, so the heading can show the right one only by taking it from the
  // return details.
  const params = { orderId: 'a bill', returnOrderItemDetails: returnable };
  await showTo(mobile, screensFrom('ReturnMedicineOrder', params));
  expect(await screen.findByText(`# ${orderId}`)).toBeTruthy();
  await choose(first!.medicineName!, 'Wrong quantity received');
  // Saving runs in an effect after the change, hence the wait. The entry is stored under the
  // order's number.
  await waitFor(async () => expect(await storage.get(String(orderId))).toContain('WRONG_QUANTITY'));
  await press('CONTINUE');
  await screen.findByText('Mode of Refund : Prepaid Source');

  // The first attempt finds no connection and has to be reported as failed, leaving the user on
  // the review to try again.
  const reconnect = disturb('saveReturnRequest', 'noConnection');
  await press('CONFIRM');
  await screen.findByText('Return Request Failed');
  await press('okay');
  reconnect();

  // Now only the answer goes missing. The screen must still arrive at success, and the query after
  // it confirms that the backend has the request.
  disturb('saveReturnRequest', 'lostAnswer');
  await press('CONFIRM');
  await screen.findByText('Return Request successfully submitted');
  expect((await ask()).returnRequestRaised).toBe(true);
  await press('okay');
  expect(JSON.parse((await screen.findByTestId('opened')).props.children)).toEqual({
    goToHomeOnBack: true,
    orderAutoId: orderId,
    shouldRefetchOrderReturnsData: true,
  });
  // Once the return is submitted the stored selection must be gone, or it would come back on the
  // next visit.
  expect(await storage.get(String(orderId))).toBeNull();
});

test('an earlier request that got through unseen is told with what it holds, not what was chosen since', async () => {
  const mobile = '9833600006';
  const { orderId, returnable } = await orderOf(mobile, 2);
  const [first, second] = returnable.medicineOrderLineItems!;
  await showTo(mobile, screensFrom('ReturnMedicineOrder', { orderId, returnOrderItemDetails: returnable }));
  await choose(first!.medicineName!, 'Wrong quantity received');
  await press('CONTINUE');
  // Two faults at once: the answer to the request is lost, and the order's details cannot be
  // fetched either. So the failure is shown although the request got through.
  const mends = [
    disturb('saveReturnRequest', 'lostAnswer'),
    disturb('getOrderReturnItemsDetails', 'noConnection'),
  ];
  await press('CONFIRM');
  await screen.findByText('Return Request Failed');
  await press('okay');
  for (const mend of mends) mend();

  // Back on the request page the first medicine is still ticked. The second is added to it, so the
  // new selection differs from what the backend already holds.
  await press('logoOrBAck');
  await choose(second!.medicineName!, 'Wrong quantity received');
  await press('CONTINUE');
  await press('CONFIRM');
  await screen.findByText('An earlier request for this order has been submitted');
  const name = first!.medicineName!;
  // The names are matched as part of a longer text. The first medicine must be named and the
  // second must not, as it was chosen after the request had been made.
  expect(screen.getByText(/^It holds/)).toHaveTextContent(`It holds: ${name} (`, { exact: false });
  expect(screen.getByText(/^It holds/)).not.toHaveTextContent(second!.medicineName!, { exact: false });
});

test('an order paid at the door asks where the money goes, and takes no account that was mistyped', async () => {
  const mobile = '9833600002';
  const { returnable, ask } = await orderOf(mobile, 2.5);
  const [first] = returnable.medicineOrderLineItems!;
  // The order id of 1 is a mere fallback here, as the number in the return details goes first.
  await showTo(
    mobile,
    screensFrom('ReturnMedicineOrder', { orderId: 1, returnOrderItemDetails: returnable }),
  );
  await choose(first!.medicineName!, 'Other issues');
  // This reason needs no photos, so the page lets the user continue at once. Being paid on
  // delivery, the order leads to the choice of refund and not straight to the review.
  await press('CONTINUE');

  await press('BANK_ACCOUNT');
  await type('Account Number', '123456789');
  // One digit short of the account number above, so confirming must stop at the mismatch. After
  // the alert is dismissed, correcting this field alone is enough to go on.
  await type('Confirm Account Number', '12345678');
  await type('Bank Name', 'Bank');
  await type('IFSC', 'ABCD0123456');
  await press('CONFIRM');
  expect(await screen.findByText('Account numbers mismatch')).toBeTruthy();
  await press('alert');
  await type('Confirm Account Number', '123456789');
  await press('CONFIRM');
  await screen.findByText('Mode of Refund : Bank Account (NEFT)');
  await press('CONFIRM');
  await screen.findByText('Return Request successfully submitted');
  expect((await ask()).returnRequestRaised).toBe(true);
});

test('photos that a return still needs are uploaded and sent', async () => {
  const mobile = '9833600003';
  const { client, orderId, returnable } = await orderOf(mobile, 2);
  // One piece of the first medicine is returned as damaged and without photos, which leaves the
  // request waiting for them.
  const returnLineItems = returnable.medicineOrderLineItems!.slice(0, 1).map(({ medicineSku }) => ({
    medicineSku,
    quantity: 1,
    reasonCode: 'DAMAGED',
  }));
  // The request is made directly through the client, since the request page would not let a reason
  // that needs photos pass without them.
  const { data } = await client.mutate({
    mutation: SAVE_RETURN_REQUEST,
    variables: { orderAutoId: orderId, refundType: 'PREPAID', returnLineItems },
  });
  const returnRequestId = data.saveReturnRequest!.returnRequestID!;
  await showTo(mobile, screensFrom('ReturnMedicineOrderDetails', { returnRequestId }));
  await screen.findByText('Please send us pictures of the items below.');

  const photo = (name: string) => ({ uri: name, name, type: 'image/jpeg', size: 10 });
  // The answer holds for a single call and delivers two photos at once.
  jest.mocked(pickPhotos).mockResolvedValueOnce([photo('a.jpg'), photo('b.jpg')]);
  await press('UPLOAD');
  await press('CHOOSE\n FROM GALLERY');
  expect(await screen.findAllByTestId('button-removeImage')).toHaveLength(2);
  // Removing one of the two leaves one, and continuing with that is accepted on this screen.
  await userEvent.press(screen.getAllByTestId('button-removeImage')[0]!);
  await press('CONTINUE');
  await screen.findByText(/^Your request is accepted/);
  // With the photos sent there is nothing left to submit, so the button must have gone.
  expect(screen.queryByTestId('button-CONTINUE')).toBeNull();
  // Events may arrive after the screen has changed, hence the wait. The comparison is strict about
  // their order and allows no further steps.
  await waitFor(async () =>
    expect(await stepsOf(mobile)).toEqual([
      ['RETURN_REQUEST_NEED_IMAGE', orderId],
      ['RETURN_REQUEST_SUBMIT_IMAGE', orderId],
    ]),
  );
});

test('once the money is on its way the user is asked how the return went, and may put it off', async () => {
  const mobile = '9833600004';
  const { orderId, returnable } = await orderOf(mobile, 9);
  const params = { orderAutoId: orderId, shouldRefetchOrderReturnsData: true };
  // The real order page takes the place of the printing one, because the feedback is asked for
  // there.
  await showTo(mobile, screensFrom('OrderDetailsScene', params, OrderDetailsScene));
  await screen.findByTestId('button-star1');
  await press('View Return Request');
  await screen.findByText('Your refund is on its way to you.');
  // Hidden elements are included, so the question must not linger on the covered order page either
  // while the return is being viewed.
  expect(screen.queryByTestId('button-star1', { includeHiddenElements: true })).toBeNull();
  passTime();
  // The stack keeps the order page below this one, so there can be several back buttons; the last
  // is that of the top screen.
  await userEvent.press(screen.getAllByTestId('button-logoOrBAck').at(-1)!);
  await press('star1');
  await press('The refund took too long');
  // Changing the stars changes the reasons on offer: one star has a complaint to pick, three stars
  // a compliment.
  await press('star3');
  await press('Fast refund');
  // The backend answers but declines the feedback. This must raise one alert and leave the form
  // open, which the close button pressed further down depends on.
  const refuse = disturb('savePharmaReturnsFeedback', () => ({ data: { savePharmaReturnsFeedback: false } }));
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  await press('SUBMIT FEEDBACK');
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
  refuse();

  // Putting the question off is counted on the device per return request, so the first dismissal
  // stores 1.
  const key = `${returnable.returnRequestId}_feedback_dismiss_count`;
  await userEvent.press(screen.getAllByLabelText('Close').at(-1)!);
  await waitFor(async () => expect(await storage.get(key)).toBe('1'));
});
