/*
 * Drives the page of a user's lab test orders as the user would, by pressing buttons and reading
 * texts, with a local backend behind it. Each rendered test shows the page for a mobile number of
 * its own, and `disturb` replaces the answer of a named request by made-up data or a lost
 * connection. `whereItLed` gives the route and parameters that a press led to, after which the
 * page can be used again. One test needs no page and calls `joinPages` directly.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { tellNews } from '@/common/news';
import { AppRoutes } from '@/common/routes';
import type { ShownOrder } from '@/components/shared/orders/labTests/card/model';
import { settings } from '@/config/settings';
import {
  DiagnosticsCartProvider,
  useDiagnosticsCart,
  type DiagnosticsCart,
} from '@/providers/DiagnosticsCart';
import { disturb } from '../../../../../jest/showScreen';
import { showWidget, toldBy, whereItLed } from '../../../../../jest/showWidget';
import { joinPages } from './loads';
import { YourOrdersTest } from './YourOrdersTest';

/**
 * Lets the tests read and change the cart from outside the rendered tree.
 */
let cart: DiagnosticsCart;
function Page() {
  const current = useDiagnosticsCart();
  // Without a dependency list this runs after each render of `Page`, so `cart` does not stay at an
  // older value while a test waits for a change.
  useEffect(() => {
    cart = current;
  });
  return <YourOrdersTest />;
}
const App = () => (
  <DiagnosticsCartProvider>
    <Page />
  </DiagnosticsCartProvider>
);

const { HealthRecordDetails, RefundOrderDetails, TESTS, TestOrderDetails, TestPdfRender, TestSlotSelection } =
  AppRoutes;
const routes = [
  HealthRecordDetails,
  RefundOrderDetails,
  TESTS,
  TestOrderDetails,
  TestPdfRender,
  TestSlotSelection,
];
const show = (mobile: string, params?: object) => showWidget(mobile, App, routes, undefined, params);

/**
 * Waits for the button to appear, so a press may directly follow a load. A string has to match the
 * whole name: 'All' does not hit 'Patient Name : All'.
 */
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));

const orderOf = (number: number) => ({
  id: String(number),
  displayId: number,
  orderStatus: 'SAMPLE_SUBMITTED',
  diagnosticOrderLineItems: [{ id: '1', itemName: 'Sugar' }],
});

/** Answers with pages of orders, and gives the numbers of the pages that were asked for. */
function answerPages(pages: () => object[][]) {
  // The same array is returned and keeps growing, so a test can compare it after later requests
  // too. `pages` is a function so that the orders can change between two requests.
  const asked: number[] = [];
  disturb('getDiagnosticOrdersListByMobile', (request) => {
    const { offset } = (JSON.parse(request) as { variables: { offset: number } }).variables;
    asked.push(offset);
    // Pages count from 1, so offset 1 reads index 0; a page past the end answers with an empty
    // list.
    return { data: { getDiagnosticOrdersListByMobile: { ordersList: pages()[offset - 1] ?? [] } } };
  });
  return asked;
}

test('connects with the collector', async () => {
  const mobile = '9800000741';
  await show(mobile, { source: 'Tests' });
  await press(/^Call /);
  await press('GO BACK');
  expect(screen.queryByText('PROCEED TO CONNECT')).toBeNull();
  await press(/^Call /);
  await press('PROCEED TO CONNECT');
  // The call reaches the backend some time after the press, so its outbox is read again until the
  // call is in it.
  await waitFor(async () => {
    const sent = await fetch(`${settings.localBackend}/dev/outbox?mobile=${mobile}`);
    expect(await sent.json()).toContainEqual(expect.objectContaining({ channel: 'call' }));
  });
  await toldBy(mobile, 'Diagnostic My Orders page viewed', { Source: 'Homepage' });

  // `disturb` returns the function that ends the disturbance.
  const restoreCall = disturb('diagnosticExotelCalling', 'noConnection');
  await press(/^Call /);
  await press('PROCEED TO CONNECT');
  await screen.findByText('Error while connecting to Velora Agent. Please try again later.');
  restoreCall();
  await press('OK, GOT IT');
  await press('Back');
  expect(await whereItLed()).toEqual([TESTS, expect.objectContaining({ movedFrom: 'YourOrdersTest' })]);
});

test('a rejected sample is refunded or taken again', async () => {
  await show('9800000742');
  await press(/^REQUEST REFUND/);
  expect(await whereItLed()).toEqual([
    RefundOrderDetails,
    { orderDetails: expect.objectContaining({ orderStatus: 'PARTIAL_ORDER_COMPLETED' }) },
  ]);
  // A discount other than 0 shows that resampling sets the user's own cart aside: 50 becomes 0
  // while the rejected test is taken again, and is 50 once more on return.
  await act(async () => cart.setCouponDiscount(50));
  const chosen = { name: 'Urine Routine & Microscopy', collectionMethod: 'HC', isSelected: true };
  await press(/^RESAMPLE/);
  await waitFor(() =>
    expect(cart).toMatchObject({ couponDiscount: 0, resamplePatientCart: [{ cartItems: [chosen] }] }),
  );
  expect((await whereItLed())?.[0]).toBe(TestSlotSelection);
  // Back on this page the cart is the user's own again.
  await waitFor(() => expect(cart).toMatchObject({ couponDiscount: 50, resamplePatientCart: [] }));
});

test('a report is a document, or the record of the visit once there is one', async () => {
  const completed = (number: number) => ({ ...orderOf(number), orderStatus: 'ORDER_COMPLETED' });
  const uri = 'https://reports.example/1.pdf';
  // The first order has a document, the other two only a visit number.
  answerPages(() => [
    [
      { ...completed(1), labReportURL: uri },
      { ...completed(2), visitNo: '77' },
      { ...completed(3), visitNo: '78' },
    ],
  ]);
  // The records below have the identifiers '5' and 78. Visit '77' matches neither, so a message
  // shows, while '78' has to match although the identifier here is a number and the visit number a
  // string.
  const record = { identifier: 78 };
  disturb('getPatientLumyxMedicalRecords_V3', () => ({
    data: { getPatientLumyxMedicalRecords_V3: { labResults: { response: [{ identifier: '5' }, record] } } },
  }));
  await show('9800000745');
  await press('VIEW REPORT of order 1');
  expect(await whereItLed()).toEqual([TestPdfRender, expect.objectContaining({ uri })]);
  await press('VIEW REPORT of order 2');
  await screen.findByText('Report is not yet available to download. Please try after some time.');
  await press('OK, GOT IT');
  await press('VIEW REPORT of order 3');
  expect(await whereItLed()).toMatchObject([HealthRecordDetails, { data: record, labResults: true }]);
});

test('shows the orders of one of the family, and all again', async () => {
  await show('9800000743');
  await press(/^Patient Name : All/);
  await press(/^Rohan/);
  await screen.findByRole('button', { name: 'Patient Name : Rohan' });
  // Rohan's orders have to be there first; otherwise the missing name below could just mean that
  // the list is still loading.
  await waitFor(() => expect(screen.getAllByText('Mr. Rohan Rao').length).toBeGreaterThan(1));
  expect(screen.queryByText('Ms. Asha Rao')).toBeNull();
  await press('Patient Name : Rohan');
  await press('All');
  await screen.findAllByText('Ms. Asha Rao');
});

test('the orders of all that are known show again without a connection', async () => {
  await show('9800000746');
  await screen.findAllByText('Ms. Asha Rao');
  await press(/^Patient Name : All/);
  await press(/^Rohan/);
  await waitFor(() => expect(screen.queryByText('Ms. Asha Rao')).toBeNull());
  disturb('getDiagnosticOrdersListByMobile', 'noConnection');
  await press('Patient Name : Rohan');
  await press('All');
  await screen.findByText('Something went wrong.');
  // The failure is told, but the orders read before the filter was set must come back beside it.
  expect(screen.getAllByText('Ms. Asha Rao').length).toBeGreaterThan(0);
});

test('more orders come when asked for, and all are read again after news alone, also without the collectors', async () => {
  // Orders 112 down to 101: the first page has ten, 112 to 103, and the second has 102 and 101.
  let numbers = Array.from({ length: 12 }, (_, index) => 112 - index);
  const asked = answerPages(() => [numbers.slice(0, 10), numbers.slice(10)].map((page) => page.map(orderOf)));
  disturb('getOrderPhleboDetailsBulk', 'noConnection');
  await show('9800000744');
  await press('LOAD MORE');
  await waitFor(() => expect(screen.queryByText('LOAD MORE')).toBeNull());
  // The backend has a newer order from here on. A mere return to the page must not ask for it, so
  // `asked` stays at two requests.
  numbers = [113, ...numbers];
  await press('VIEW DETAILS, order 112');
  expect((await whereItLed())?.[0]).toBe(TestOrderDetails);
  await screen.findByText('Order ID # 112');
  expect(asked).toEqual([1, 2]);

  await press('VIEW DETAILS, order 112');
  await screen.findByText('Elsewhere');
  // The news comes while another page shows, and the return then reads both pages again, in their
  // order.
  tellNews();
  await whereItLed();
  await screen.findByText('Order ID # 113');
  expect(asked).toEqual([1, 2, 1, 2]);
});

test('who chooses the same patient again is back at the first page', async () => {
  const first = Array.from({ length: 10 }, (_, index) => orderOf(110 - index));
  // The second page repeats order 110 as completed, so that 'Order Completed' can show only as
  // long as this page is part of the list. It has to vanish when the list starts over.
  const asked = answerPages(() => [first, [{ ...orderOf(110), orderStatus: 'ORDER_COMPLETED' }]]);
  await show('9800000748');
  await press('LOAD MORE');
  await screen.findByText('Order Completed');
  await press('Patient Name : All');
  await press('All');
  await waitFor(() => expect(screen.queryByText('Order Completed')).toBeNull());
  expect(asked).toEqual([1, 2, 1]);
});

test('with more orders comes what is known by now of the collectors of all', async () => {
  const numbers = Array.from({ length: 11 }, (_, index) => 111 - index);
  answerPages(() => [numbers.slice(0, 10).map(orderOf), numbers.slice(10).map(orderOf)]);
  const asked: string[][] = [];
  disturb('getOrderPhleboDetailsBulk', (request) => {
    const { variables } = JSON.parse(request) as { variables: { diagnosticOrdersIds: string[] } };
    asked.push(variables.diagnosticOrdersIds);
    return { data: { getOrderPhleboDetailsBulk: { orderPhleboDetailsBulk: [] } } };
  });
  await show('9800000747');
  await press('LOAD MORE');
  // The last request names all eleven orders, 111 to 101, and not just the one that the second
  // page added.
  await waitFor(() => expect(asked.at(-1)).toEqual(numbers.map(String)));
});

test('an order that has moved to the next page meanwhile shows once, as it is by now', () => {
  const page = (...orders: [id: string, orderStatus: string][]) => ({
    orders: orders.map(([id, orderStatus]) => ({ id, orderStatus }) as ShownOrder),
    resampleConfigs: [],
    hasMore: false,
  });
  // Order 'a' ends the known page and begins the next one. It must appear once, with the later
  // SAMPLE_SUBMITTED in place of PHLEBO_CHECK_IN.
  const known = page(['b', 'PICKUP_REQUESTED'], ['a', 'PHLEBO_CHECK_IN']);
  const joined = joinPages(known, page(['a', 'SAMPLE_SUBMITTED'], ['c', 'ORDER_COMPLETED']));
  expect(joined.orders.map(({ id, orderStatus }) => `${id} ${orderStatus}`)).toEqual([
    'b PICKUP_REQUESTED',
    'a SAMPLE_SUBMITTED',
    'c ORDER_COMPLETED',
  ]);
});

test('somebody without orders is led to the tests', async () => {
  await show('9700000741');
  await screen.findByText("You don't have any active orders yet!");
  expect(screen.getByText('ORDER NOW')).toBeTruthy();
});
