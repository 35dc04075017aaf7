/*
 * Drives the link router from an incoming address to the navigation request it publishes, with
 * real storage helpers and GraphQL calls but a stubbed attribution start. One router serves all
 * the tests, and the current user is the module variable client, which signIn sets and beforeEach
 * clears. Requests gather in a shared list that nextRequest empties, so each step of a test sees
 * what has come since the step before. Links parked for a sign-in are followed by calling
 * deferredDeepLinkRedirectionData by hand, since signIn only prepares the session and storage.
 */
import { waitFor } from '@testing-library/react-native';
import { lines, pharmacyCustomer } from '../../../jest/pharmacyCustomer';
import { planBuyer } from '../../../jest/planBuyer';
import { signInForTests } from '../../../jest/signIn';
import { PubSubTypes, type NavigationRequest } from '@/common/pubSubTypes';
import {
  initiateMockNetbankingPayment,
  initiateMockTransactionStatus,
} from '@/components/shared/payment/calls';
import { createInternalOrder } from '@/graphql/calls/payments';
import { veloraClientBuilder, type VeloraClient } from '@/graphql/client/client';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import { CREATE_USER_SUBSCRIPTION } from '@/graphql/documents/membership/membership';
import { CREATE_ORDER } from '@/graphql/documents/payments/orders';
import { CANCEL_MEDICINE_ORDER_OMS } from '@/graphql/documents/pharmacy/orders';
import { deferredDeepLinkRedirectionData } from '@/helpers/parkedLinks';
import { ports } from '@/helpers/ports';
import { publish, subscribe } from '@/platform/bus';
import { VelorahubHttpClient } from '@/platform/http';
import { storage } from '@/platform/storage';
import { routeAfterSplash } from '../startup/routeAfterSplash';
import { createLinkRouter } from './linkRouter';

// The promise never settles, so starting attribution neither stores a referral code nor opens a
// route. Links from the attribution service reach the router only where a test publishes them.
jest.mock('@/helpers/attribution', () => ({ InitiateAppsFlyer: () => new Promise(() => {}) }));

const requests: NavigationRequest[] = [];
subscribe<NavigationRequest>(PubSubTypes.Navigation, (request) => requests.push(request));
const showVelAlert = jest.fn();

/**
 * Undefined means signed out. The router's host reads this variable at the time of each call, so
 * assigning it changes the user without building a new router.
 */
let client: VeloraClient | undefined;
const nobody = veloraClientBuilder('', async () => undefined);
const router = createLinkRouter({
  consultations: { openConsultRoom: jest.fn(), answerCall: jest.fn(), rejectCall: jest.fn() },
  openRoute: routeAfterSplash,
  returnAuthToken: async () => (client ? 'token' : undefined),
  buildGraphQLClient: () => client ?? nobody,
  setLoading: () => {},
  showVelAlert,
  hideVelAlert: () => {},
});

/**
 * Makes the number's session the current one and writes to storage what the link code reads after
 * a sign-in: the login flag and the family. It opens no screen and follows no parked link.
 */
async function signIn(number: string) {
  const session = await signInForTests(number);
  ({ client } = session);
  VelorahubHttpClient.addAuthorizationHeader(VelorahubHttpClient.getInstance(), session.idToken);
  const family = await client.query({
    query: GET_PATIENTS_MOBILE,
    variables: { mobileNumber: `+91${number}` },
  });
  await storage.set('userLoggedIn', 'true');
  await storage.set('currentPatient', JSON.stringify(family));
  // Null entries become empty arrays, which flatMap drops, so callers get a plain list of
  // patients.
  return (family.data.getPatientByMobileNumber?.patients ?? []).flatMap((one) => one ?? []);
}

/** A membership that waits for its payment. */
async function buy(number: string) {
  // Creates the subscription first, because the internal order of 199 refers to its id. The
  // payment order's id that comes back is what a payment link carries.
  const { data } = await client!.mutate({
    mutation: CREATE_USER_SUBSCRIPTION,
    variables: {
      userSubscription: { mobile_number: `+91${number}`, plan_id: 'ORVANAPlan', sub_plan_id: 'orvana-3' },
    },
  });
  const created = await createInternalOrder(client!, {
    orders: { subscription: [{ order_id: data.CreateUserSubscription!.response!._id, amount: 199 }] },
    total_amount: 199,
  });
  return created.data.createOrderInternal!.payment_order_id!;
}

/** Resolves with the next request for navigation. */
async function nextRequest() {
  await waitFor(() => expect(requests).not.toEqual([]));
  // Emptying the list makes the next call wait for a new request instead of finding an old one. If
  // several have gathered, the last is returned and the others are dropped.
  return requests.splice(0).at(-1);
}
const login = { name: 'Login', isReset: true };
const payment = (paymentId: string) =>
  expect.objectContaining({
    name: 'PaymentMethods',
    params: expect.objectContaining({ paymentId, amount: 199, businessLine: 'paymentLink' }),
  });

beforeEach(async () => {
  client = undefined;
  // Storage outlives a test, so a parked link or a login flag left in it would change where the
  // next test's links lead.
  await storage.removeMany(await storage.allKeys());
  requests.length = 0;
});

// Follows one order through four situations: signed in, signed out, signed in again with the link
// parked, and signed in as a different customer. The last gets home and not the payment page,
// since the order isn't theirs.
test('a payment link opens what the user has to pay, at once or after the sign-in', async () => {
  const number = '9811200001';
  await signIn(number);
  const order = await buy(number);
  router.followLaunch(`vudovuderovozi://payment?${order}`);
  expect(await nextRequest()).toEqual(payment(order));

  // Signing out takes both steps: without a client the host has no token, and without the storage
  // keys the device no longer counts as signed in.
  client = undefined;
  await storage.removeMany(await storage.allKeys());
  router.followLaunch(`vudovuderovozi://payment?${order}`);
  expect(await nextRequest()).toEqual(login);

  await signIn(number);
  // Follows the link that was parked when the login page opened; no address is passed in again.
  await deferredDeepLinkRedirectionData({ onNoLink: () => {} });
  expect(await nextRequest()).toEqual(payment(order));

  await signIn('9811200002');
  router.followAddress(`vudovuderovozi://payment?${order}`);
  expect(await nextRequest()).toEqual({ name: 'TabBar' });
});

test('a payment link asks for no money again while a bank decides', async () => {
  const buyer = await planBuyer('9716400101');
  await signIn('9716400101');
  const order_id = await buyer.buy();
  await buyer.begin(order_id);
  const netbankingPayment = { order_id, payment_method: 'NB_VARA', payment_method_type: 'NB' } as const;
  const begun = await initiateMockNetbankingPayment(buyer.client, { netbankingPayment });
  // The payment has to be begun and then set to PENDING before the link is followed, as the router
  // looks up the order's state at that moment.
  await initiateMockTransactionStatus(buyer.client, { status: 'PENDING', txn_id: begun!.txn_id! });
  router.followLaunch(`vudovuderovozi://payment?${order_id}`);
  expect(await nextRequest()).toMatchObject({ name: 'PaymentPending', params: { paymentId: order_id } });
});

// Follows the same link twice, before and after the cancellation. The first visit shows that the
// order could still be paid, so the second result comes from the cancellation and not from a link
// that never worked.
test('a payment link asks nothing for an order in cash that was cancelled', async () => {
  const number = '9716400102';
  const { client: customer, change, placeOrder } = await pharmacyCustomer(number);
  await signIn(number);
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ thermometer: 2 }) });
  const placed = await placeOrder();
  const payment_order_id = placed.paymentAttrs!.paymentOrderId!;
  // Orders without an estimated amount count as 0. The whole sum is to be collected in cash, so
  // the prepaid amount is 0.
  const cash_to_collect = placed.orders!.reduce((sum, one) => sum + (one?.estimatedAmount ?? 0), 0);
  const order_input = { payment_order_id, cash_to_collect, prepaid_amount: 0 };
  await customer.mutate({ mutation: CREATE_ORDER, variables: { order_input } });
  const link = `vudovuderovozi://payment?${payment_order_id}`;
  router.followAddress(link);
  expect(await nextRequest()).toMatchObject({ name: 'PaymentMethods' });
  const medicineOrderCancelOMSInput = {
    orderNo: placed.orders![0]!.orderAutoId!,
    cancelReasonCode: 'CR21',
  };
  await customer.mutate({ mutation: CANCEL_MEDICINE_ORDER_OMS, variables: { medicineOrderCancelOMSInput } });
  router.followAddress(link);
  expect(await nextRequest()).toEqual({ name: 'TabBar' });
});

// The columns are the person, the number, the path and the expected screen, in the order in which
// the title uses them. An ended membership still leads to the details, while somebody who never
// had one gets the web page, or home for the corporate path.
test.each([
  ['a member', '9800000191', 'orvana', 'MembershipDetails'],
  ['somebody whose membership has ended', '9899700191', 'orvana', 'MembershipDetails'],
  ['nobody’s member', '9700000191', 'orvana', 'CommonWebView'],
  ['nobody’s employee', '9700000191', 'corporatemembership', 'TabBar'],
])('%s who has just signed in (%s) gets by /%s to %s', async (_, number, path, screen) => {
  await signIn(number);
  router.followAddress(`vudovuderovozi://${path}`);
  // A request is either one route or a stack of routes. Wrapping and flattening turns both into a
  // list whose last entry is the screen the user sees: a tab bar with MembershipDetails above it
  // gives MembershipDetails, and a lone TabBar gives itself.
  expect([await nextRequest()].flat().at(-1)).toMatchObject({ name: screen });
});

// The link's own document, d1, has to win over the older id in storage. Both keys must be gone
// afterwards, or the next sign-in would follow the link again.
test('a link waits for the sign-in and is followed once', async () => {
  router.followLaunch('vudovuderovozi://phrtestreport?documentId=d1');
  expect(await nextRequest()).toEqual(login);
  const patients = await signIn('9811200003');
  // What an earlier link of the attribution service has left behind
  await storage.set('documentId', 'old');
  await deferredDeepLinkRedirectionData({ onNoLink: () => {} });
  expect(await nextRequest()).toMatchObject({ name: 'TestReportScreen', params: { documentId: 'd1' } });
  expect(patients.length).toBeGreaterThan(0);
  expect(await storage.getMany(['documentId', 'deferred_deep_link_value'])).toEqual([null, null]);
});

test('a record opens above the page with its link, and above the home of records for a link from outside', async () => {
  await signIn('9811200009');
  const reports = { name: 'TestReportScreen', params: expect.objectContaining({ allProfileClick: true }) };
  // This way in is for links tapped inside the application. It does nothing unless the login flag
  // is in storage, which signIn has set.
  ports.linkRouter!.pushTheView({ routeName: 'phrtestreport' });
  expect(await nextRequest()).toEqual({ ...reports, needsTabBar: true });
  router.followAddress('vudovuderovozi://phrtestreport?documentId=d1');
  expect(await nextRequest()).toEqual([
    { name: 'HealthRecordsHome', params: { movedFrom: 'deeplink' } },
    reports,
  ]);
});

// A session exists here, but the login flag is gone and a sign-up is under way, so the link must
// be parked and not opened. It is stored under its route name, MyOrders, and not under the path
// myorders.
test('a link waits for the sign-in of somebody who has left their sign-up in the middle', async () => {
  await signIn('9811200008');
  await storage.remove('userLoggedIn');
  await storage.set('multiSignUp', 'true');
  router.followLaunch('vudovuderovozi://myorders');
  expect(await nextRequest()).toEqual(login);
  expect(await storage.get('deferred_deep_link_value')).toBe('{"routeName":"MyOrders"}');
});

// The user's own profile is selected while the refill belongs to the partner, so the expected
// patient shows that the cart follows the care persona and not the selection.
test('a care persona opens home with the medicines of its patient; somebody else’s leaves the user at home', async () => {
  const [self, partner] = await signIn('9811200004');
  await storage.set('selectUserId', self!.id);
  const refill = {
    prescription: expect.objectContaining({ patientId: partner!.id, uhid: partner!.uhid }),
    lines: [{ medicineSKU: expect.any(String), quantity: 2 }],
  };
  const home = { name: 'TabBar', params: { name: 'HomeScreen', params: { cartData: { refill } } } };
  router.followAddress(`vudovuderovozi://carepersona?carePersonaId=refill-${partner!.id}`);
  expect(await nextRequest()).toMatchObject(home);

  // As an install through the attribution service leaves it
  await storage.set('deferred_deep_link_value', '{"routeName":"carepersona"}');
  // In this form the persona's id lies under a key of its own, and the parked link holds nothing
  // but the route name.
  await storage.set('carePersonaId', `refill-${partner!.id}`);
  await deferredDeepLinkRedirectionData({ onNoLink: () => {} });
  expect(await nextRequest()).toMatchObject(home);

  // This persona belongs to another mobile number, so the request names no screen and only makes
  // sure that there is a tab bar.
  router.followAddress('vudovuderovozi://carepersona?carePersonaId=refill-1&mobileNumber=9705100001');
  expect(await nextRequest()).toEqual({ needsTabBar: true });
});

test('a health check opens its page for the selected profile', async () => {
  const [self] = await signIn('9811200005');
  await storage.set('selectUserId', self!.id);
  // No hospital has this slug, yet the page opens, because the booking goes on without a hospital.
  // In the expected address the number's plus sign is encoded, so +91 appears as %2B91.
  router.followAddress('vudovuderovozi://welvio?no-such-hospital');
  expect(await nextRequest()).toEqual([
    expect.anything(),
    {
      name: 'WelvioWebView',
      params: expect.objectContaining({
        covidUrl: expect.stringMatching(/\?utm_token=token&utm_mobile_number=%2B919811200005&/),
      }),
    },
  ]);
});

test('a brand without a page of its own opens its medicines', async () => {
  await signIn('9811200006');
  router.followAddress('vudovuderovozi://shop-by-brand?no-such-brand');
  expect(await nextRequest()).toEqual([
    expect.anything(),
    { name: 'MedicineListing', params: expect.objectContaining({ categoryName: 'no-such-brand' }) },
  ]);
});

// Nothing is awaited between the two calls, so the second link arrives while the first is still
// being worked on. The first must then publish nothing.
test('of two links at once the last one counts', async () => {
  await signIn('9811200007');
  router.followAddress('vudovuderovozi://myorders');
  router.followAddress('vudovuderovozi://manageprofile');
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(await nextRequest()).toEqual([expect.anything(), { name: 'ManageProfile', params: {} }]);
});

test('a link that the attribution service tells of, too, opens once', async () => {
  await signIn('9811200008');
  // The router compares times from Date.now, so the clock is faked before the first link is
  // followed. The test then stays within the five seconds in which a repeated link is dropped.
  jest.useFakeTimers();
  const tell = (deep_link_value: string) =>
    publish('attribution:deepLink', { isDeferred: false, status: 'success', data: { deep_link_value } });
  router.followAddress('vudovuderovozi://myorders');
  await nextRequest();
  // The first report repeats the link just followed and is dropped. The second names another page,
  // so it opens and becomes the link that later reports are compared with.
  tell('vudovuderovozi://myorders');
  tell('vudovuderovozi://manageprofile');
  expect(await nextRequest()).toEqual([expect.anything(), { name: 'ManageProfile', params: {} }]);
  tell('vudovuderovozi://manageprofile');
  // A dropped link leaves nothing to wait for, so the test gives a request one second to appear
  // before it checks that none has.
  await jest.advanceTimersByTimeAsync(1000);
  expect(requests).toEqual([]);
  jest.useRealTimers();
});
