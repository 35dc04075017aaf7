/*
 * Runs the cart page through whole visits: it fills the cart of a family, presses what a user
 * would press, and checks the cart state, the navigation stack and the reported events. Most tests
 * begin with `open`, which returns only when the address is shown and nothing is loading. Network
 * trouble is brought about with `disturb`, and calls are counted with spies. State is read afresh
 * through `app.cart()` after each step, since an older result would not show the change.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { diagnostics } from '@/config/strings/labTests';
import * as calls from '@/graphql/calls/labTests';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import { publish } from '@/platform/bus';
import * as logging from '@/platform/logging';
import { disturb } from '../../../../../jest/showScreen';
import { toldBy } from '../../../../../jest/showWidget';
import { cbc, press, startWith } from '../../patients/testFrame';
import { CartPage } from './CartPage';
import { doubleTap } from '../../../../../jest/doubleTap';
import { passTime } from '../../../../../jest/passTime';

const { TESTS, TabBar, TestDetails, TestSlotSelection, ReviewOrder, AddPatients, SearchTestScene } =
  AppRoutes;
/**
 * Routes the cart may lead to. They are handed to `startWith` beside the real page, and the tests
 * then look for their names on the stack.
 */
const elsewhere = [TESTS, TabBar, TestDetails, TestSlotSelection, ReviewOrder, AddPatients, SearchTestScene];
/**
 * Has its own id and its own inclusion, so it shares no test with `cbc` and the two can lie in one
 * cart without replacing each other.
 */
const sugar: DiagnosticsCartItem = { ...cbc, id: '102', name: 'HbA1c', inclusions: [102] };

/**
 * The query gives null when nothing matches, where a `getBy` would throw, so this settles as soon
 * as the last loading sign is gone.
 */
const idle = () => waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
/**
 * The default covers a patient without a cart. Without a comparator `toSorted` orders numbers as
 * text, which does no harm as long as the expected list is sorted the same way.
 */
const idsOf = (items: readonly DiagnosticsCartItem[] = []) => items.map(({ id }) => Number(id)).toSorted();
/**
 * Looks the button up at each call, so an assertion inside `waitFor` sees its present state.
 */
const proceed = (title = 'SCHEDULE APPOINTMENT') => screen.getByTestId(`button-${title}`);

// Puts the spied functions back, so that a replaced call or a count does not reach the next test.
afterEach(() => jest.restoreAllMocks());

/** The first of the family gets the first list, and so on. */
async function open(mobile: string, lists: DiagnosticsCartItem[][]) {
  // The set drops repeated objects: for [[cbc, sugar], [cbc]] the app starts with cbc and sugar
  // once each.
  const app = await startWith(mobile, { CartPage }, elsewhere, [...new Set(lists.flat())]);
  const ids = app.family().map(({ id }) => id);
  // Lists and family are matched by position, so there may not be more lists than family members.
  // `act` lets the providers take in the carts before the page opens.
  await act(async () =>
    app.cart().setPatientCartItems(lists.map((cartItems, at) => ({ patientId: ids[at]!, cartItems }))),
  );
  await app.open(AppRoutes.CartPage, { comingFrom: AppRoutes.Tests });
  await screen.findByText('Home Visit Address');
  // Nothing can be touched before the place and the prices are known.
  await waitFor(() => expect(screen.getByText(/, 5000\d\d$/)).toBeOnTheScreen());
  await idle();
  // Finds the cart by patient id and not by position, because the order of the stored carts may
  // differ from that of the family.
  const cartOf = (at: number) => app.cart().patientCartItems.find(({ patientId }) => patientId === ids[at]);
  return {
    ...app,
    ids,
    // Counts only what is selected; an item with `isSelected: false` can lie in the cart without
    // being ordered.
    selectedOf: (at: number) => idsOf(cartOf(at)?.cartItems.filter((one) => one.isSelected)),
  };
}

test('a family sees what each gets, takes out and adds for some, and goes on to the slots', async () => {
  const mobile = '9700300801';
  const app = await open(mobile, [[cbc, sugar], [cbc]]);
  await waitFor(() => expect(proceed()).toBeEnabled());
  // Turns a shown price into something `Number` can read: "₹1,250" becomes "₹1250" here, and
  // `slice(1)` below leaves 1250. Only the first comma is removed.
  const values = () =>
    screen.getAllByTestId('cartValue').map((one) => one.children.join('').replace(',', ''));
  // The section of the first patient stands last on the page, hence the reversed names. With two
  // tests against one, that patient has to have the higher value.
  const [ofSecond, ofFirst] = values();
  expect(Number(ofFirst!.slice(1))).toBeGreaterThan(Number(ofSecond!.slice(1)));

  // Somebody else still has it. What moves up in its place is not taken out by a second tap.
  await doubleTap(
    () => screen.getAllByLabelText(/^Remove .*(CBC)/).at(-1)!,
    () => screen.getAllByLabelText(/^Remove /).at(-1)!,
  );
  // In order: the first patient, who lost 101, the second, who keeps it, and the list for the
  // whole cart. That list still holds 101 because of the second patient.
  expect([app.selectedOf(0), app.selectedOf(1), idsOf(app.cart().cartItems)]).toEqual([
    [102],
    [101],
    [101, 102],
  ]);
  await idle();

  await screen.findAllByTestId('addToCart');
  // The second tap falls on a patient in the overlay that has just opened. It must not count as a
  // choice, which is why DONE is still disabled afterwards.
  await doubleTap(
    () => screen.getAllByTestId('addToCart')[0]!,
    () => screen.getByRole('button', { name: /^Ms. Asha Rao/ }),
  );
  expect(screen.getByTestId('button-DONE')).toBeDisabled();
  await fireEvent.press(screen.getByRole('button', { name: /^Ms. Asha Rao/ }));
  await press('DONE');
  // Which item is offered first is not fixed here, so the new one is found as the id that is not
  // 102.
  const added = app.selectedOf(0).find((id) => id !== 102);
  expect(added).toBeDefined();
  // The item was added for the first patient alone, so the second cart has to be unchanged.
  expect(app.selectedOf(1)).toEqual([101]);
  expect(idsOf(app.cart().cartItems)).toContain(added);
  await idle();

  passTime();
  await waitFor(() => expect(proceed()).toBeEnabled());
  await fireEvent.press(proceed());
  expect(app.stack().at(-1)).toBe(TestSlotSelection);
  // The slots page needs the address the cart was priced for, so the route has to carry the same
  // id.
  expect(app.lastParams()).toMatchObject({ selectedAddress: { id: app.cart().deliveryAddressId } });
  await toldBy(mobile, 'Diagnostic cart page viewed', { 'Page source': 'cart page' });
});

test('the back key leads from the question for whom a test is out of the cart; a tap beside it changes nothing', async () => {
  // The unselected HbA1c is not part of the order, yet its button to add it is there, and that
  // button opens the question for whom it is.
  const app = await open('9700300806', [[cbc, { ...sugar, isSelected: false }]]);
  await idle();
  await screen.findByLabelText('ADD TO CART HbA1c');
  expect(screen.queryByText('REMOVE')).toBeNull();
  await fireEvent.press(screen.getByLabelText('ADD TO CART HbA1c'));
  passTime();
  await fireEvent.press(await screen.findByTestId('overlay-backdrop'));
  // Doubles as a check: `getByTestId` would throw if the tap on the backdrop had closed the
  // overlay.
  const beside = screen.getByTestId('overlay-backdrop');
  // `requestClose` is the event a React Native modal gets from the Android back key. It closes the
  // overlay and also leaves the page, so only "Start" remains on the stack.
  await fireEvent(beside.parent!.parent!, 'requestClose');
  expect(screen.queryByTestId('overlay-backdrop')).toBeNull();
  expect(app.stack()).toEqual(['Start']);
});

test('what could be added stays while nobody knows what it costs in another city', async () => {
  const app = await open('9700300809', [[cbc]]);
  await screen.findAllByTestId('addToCart');
  const logged = jest.spyOn(logging, 'CommonBugFender');
  // From here the price query fails, and the change of city below makes the page ask for prices
  // again.
  disturb('findDiagnosticsByItemIDsAndCityID', 'noConnection');
  await act(async () => app.cart().setDeliveryAddressCityId('2'));
  // Both users of the price query have to report their failure first. Otherwise the last check
  // could pass merely because nothing had been answered yet.
  for (const source of ['fetchCartPageRecommendations', 'fetchTestReportGenDetails'])
    await waitFor(() =>
      expect(logged).toHaveBeenCalledWith(`CartPage_fetchPricesForItems_${source}`, expect.anything()),
    );
  expect(screen.getAllByTestId('addToCart')).not.toEqual([]);
});

test('what goes with the cart is asked for again for another address, not on each return to the page', async () => {
  // These spies let the real calls through and only count them.
  const asked = [
    jest.spyOn(calls, 'getReportTAT'),
    jest.spyOn(calls, 'getDiagnosticCartRecommendations'),
    jest.spyOn(calls, 'diagnosticServiceability'),
  ];
  const counts = () => asked.map(({ mock }) => mock.calls.length);
  const app = await open('9700300810', [[cbc]]);
  await waitFor(() => expect(proceed()).toBeEnabled());
  // The baseline is taken once the button is enabled, when the first round of calls is over.
  const [times, recommended, checks] = counts();
  await app.open(TESTS);
  await act(async () => publish(PubSubTypes.Back));
  await waitFor(() => expect(proceed()).toBeEnabled());
  // A return to the page checks only again whether the address is served: counts of 1, 1, 1 would
  // become 1, 1, 2.
  expect(counts()).toEqual([times, recommended, checks! + 1]);

  await act(async () => app.cart().setDeliveryAddressId(app.cart().addresses[1]!.id!));
  await waitFor(() => expect(proceed()).toBeEnabled());
  // Another address renews all three: the same counts would now be 2, 2, 3.
  expect(counts()).toEqual([times! + 1, recommended! + 1, checks! + 2]);
});

test('what a test holds is told also while nobody says when its report comes', async () => {
  // A promise that never settles keeps the report time unknown for the whole test, without being a
  // failure.
  jest.spyOn(calls, 'getReportTAT').mockReturnValue(new Promise(() => {}));
  const failures = jest.spyOn(logging, 'CommonBugFender');
  await open('9700300812', [[cbc]]);
  await screen.findByText(/^Includes \d+ test/);
  // Waiting is not an error, so nothing may be logged for it.
  expect(failures).not.toHaveBeenCalledWith('fetchReportTat_TestDetails', expect.anything());
});

test('an order that is booked again without its address asks for another one, also where the cart has one', async () => {
  // The first opening gives the cart a usable address. The second one, with `isReorderNoAddress`,
  // has to ask for an address in spite of it.
  const app = await open('9700300811', [[cbc]]);
  await app.open(TESTS);
  await app.open(AppRoutes.CartPage, { isReorderNoAddress: true });
  await fireEvent.press(await screen.findByText('Your default address'));
  await waitFor(() => expect(proceed()).toBeEnabled());
  expect(screen.queryByText('No address selected!')).toBeNull();
});

test('a package takes the place of the tests in it; what was added since stays when that is undone', async () => {
  const mobile = '9700300802';
  const app = await open(mobile, [[cbc, sugar]]);
  await press('SELECT PACKAGE');
  const undo = await screen.findByLabelText(/^UNDO /);
  // The package has replaced both tests, so it is the only selected id and the first element is
  // enough.
  const [taken] = app.selectedOf(0);
  expect(idsOf(app.cart().cartItems)).toContain(taken);
  expect(screen.queryByTestId('button-selectPackage')).toBeNull();
  // The pattern wants exactly two spaces before the currency sign, as in "save  ₹50".
  await toldBy(mobile, 'Diagnostic add to cart', {
    'Discount text': expect.stringMatching(/^save {2}₹\d/),
    'Orvana cashback': '0',
  });
  await idle();

  await fireEvent.press((await screen.findAllByTestId('addToCart'))[0]!);
  passTime();
  await fireEvent.press(screen.getByRole('button', { name: /^Ms. Asha Rao/ }));
  await press('DONE');
  // Again an item that is not known beforehand: whatever is selected besides the package.
  const [added] = app.selectedOf(0).filter((id) => id !== taken);
  passTime();
  await idle();
  // Kept before the undo, which takes the package out of the cart; it is needed below to add it
  // once more.
  const item = app.cart().cartItems.find(({ id }) => Number(id) === taken)!;
  await fireEvent.press(undo);
  await toldBy(mobile, 'Diagonstic cart item removed', {
    Source: 'Package Recommendations',
    Pincode: app.cart().addresses.find(({ id }) => id === app.cart().deliveryAddressId)?.zipcode,
  });
  // The two replaced tests are back, the package is gone, and the item added in between is
  // untouched. The patient and the whole cart have to agree.
  expect(app.selectedOf(0)).toEqual([101, 102, added].toSorted());
  expect(idsOf(app.cart().cartItems)).toEqual([101, 102, added].toSorted());

  // Added in the ordinary way, the package has replaced nothing that could be restored, so no undo
  // button may appear.
  await act(async () => app.cart().addCartItemFor([app.ids[0]!], item));
  expect(app.selectedOf(0)).toContain(taken);
  expect(screen.queryByLabelText(/^UNDO /)).toBeNull();
});

test('a package that one of the family takes names what they had chosen first, and is still offered to the others', async () => {
  await open('9700300807', [
    [cbc, sugar],
    [cbc, { ...cbc, id: '110', name: 'Urine', inclusions: [110], isSelected: false }],
  ]);
  const offers = () => screen.queryAllByTestId('button-recommendationHeading');
  await waitFor(() => expect(offers()).toHaveLength(2));
  // The upper offer belongs to the second patient, whose only selected test is the blood count.
  await fireEvent.press(offers()[0]!);
  await press('SELECT PACKAGE');
  await screen.findByLabelText(/^UNDO /);
  await idle();
  const tests = screen.getAllByText(/^• /).map(({ children }) => children.join(''));
  // The first three lines show the order: the test chosen before, the heading, then the first of
  // the rest, where the urine test lands because it was not selected.
  expect(tests.slice(0, 3)).toEqual([
    '• Complete Blood Count (CBC)',
    '• Other Tests',
    '• Urine Routine & Microscopy',
  ]);
  expect(offers()).toHaveLength(1);
});

test('the change of an order keeps its visit and shows what it has; to give it up is asked', async () => {
  const app = await open('9800300805', [[sugar]]);
  const { addresses } = app.cart();
  // The order uses the second saved address, so the check below can tell its address from the one
  // the cart started with.
  const order = {
    id: 'order',
    patientId: app.ids[0],
    patientAddressId: addresses[1]?.id,
    patientAddressObj: addresses[1],
    diagnosticOrderLineItems: [
      { itemId: 101, itemName: 'A test whose name has no room on the page', price: 255 },
      { itemId: 103, itemName: 'Thyroid', price: 400 },
    ],
  };
  await act(async () => {
    // Read before the change begins, so the carts that are handed back are those from before it.
    const { patientCartItems } = app.cart();
    app.cart().beginOrderChange(order, [101, 103]);
    app.cart().setModifiedPatientCart(patientCartItems);
  });
  await screen.findByText('MODIFY ORDER');
  await idle();
  expect(app.cart().deliveryAddressId).toBe(addresses[1]?.id);
  // The visit of a placed order is fixed, so the address card offers no link.
  expect(screen.queryByText('CHANGE')).toBeNull();
  await fireEvent.press(screen.getByTestId('button-pastOrder'));
  expect(within(screen.getAllByTestId('previousOrder')[1]!).getByText('₹400')).toBeOnTheScreen();
  // The first name is cut short, and "+ 1 more" stands for the second of the two line items.
  expect(screen.getByTestId('displayName')).toHaveTextContent(/\.\.\. \+ 1 more$/);

  await press('Back');
  await screen.findByText(diagnostics.modifyDiscardText);
  // Cancelling leaves the change in force, as the button for the new cart shows.
  await press('CANCEL');
  await press('PROCEED TO NEW CART');
  // The visit already has its time, so the way goes to the review and not to the choice of a slot.
  expect(app.stack().at(-1)).toBe(ReviewOrder);
  await app.open(AppRoutes.CartPage);
  await idle();
  passTime();
  await press('Back');
  await press('DISCARD');
  // Only the confirmed discard empties the modified order and leaves the page.
  expect(app.cart().modifiedOrder).toEqual({});
  expect(app.stack().at(-1)).toBe(TESTS);
});

test('the last test leaves an empty cart, from which the way back leads to the lab tests', async () => {
  const app = await open('9700300803', [[cbc, { ...sugar, isSelected: false }]]);
  // The same parameters serve both visits, so the different ways back come from the state of the
  // cart: tab bar when it has a test, lab tests when it is empty.
  const fromLink = { movedFrom: 'deeplink', selectedAddress: app.cart().addresses[0] };
  await app.open(AppRoutes.CartPage, fromLink);
  await idle();
  await press('Back');
  expect(app.stack().at(-1)).toBe(TabBar);

  await app.open(AppRoutes.CartPage, fromLink);
  await idle();
  await press(/^Remove /);
  // The unselected HbA1c does not keep the cart from counting as empty.
  expect(screen.getByText('Your Cart is empty')).toBeOnTheScreen();
  expect(proceed()).toBeDisabled();
  expect(app.cart().cartItems).toEqual([]);
  passTime();
  await press('Back');
  expect(app.stack().at(-1)).toBe(TESTS);
});

test('who comes from a link chooses one of the saved addresses', async () => {
  // Does not use `open`, because that waits for a chosen address and here none has been chosen
  // yet.
  const app = await startWith('9700300808', { CartPage }, elsewhere, [cbc]);
  await app.open(AppRoutes.CartPage, { movedFrom: 'deeplink' });
  // Saved addresses have to be loaded first; before that, the missing notice would prove nothing.
  await waitFor(() => expect(app.cart().addresses).not.toEqual([]));
  expect(screen.queryByText('No address selected!')).toBeNull();
  await press('Choose from saved addresses');
  await screen.findByText('Your default address');
});

test('tells an address that is not served from one of which nobody knows', async () => {
  // The returned function ends the disturbance, which lets one test go through several answers in
  // turn.
  const mend = disturb('getDiagnosticServiceability', 'noConnection');
  const app = await open('9700300804', [[cbc]]);
  // A failed check says nothing about the address, so there is no warning, but without an answer
  // the user cannot go on either.
  expect(screen.queryByText('This address is not serviceable')).toBeNull();
  expect(proceed()).toBeDisabled();
  mend();
  disturb('getDiagnosticServiceability', () => ({
    data: { getDiagnosticServiceability: { status: false, serviceability: null } },
  }));
  await app.open(TESTS);
  await app.open(AppRoutes.CartPage);
  await screen.findByText('This address is not serviceable');
  expect(proceed()).toBeDisabled();
  mend();
  const times = jest.spyOn(calls, 'getReportTAT');
  // The city is the third argument of the call. It is read at each use, so `waitFor` sees the
  // newest call; the string '2' set below arrives as the number 2.
  const lastCity = () => times.mock.lastCall?.[2];
  await act(async () => app.cart().setDeliveryAddressCityId('2'));
  await waitFor(() => expect(lastCity()).toBe(2));
  // The usual city stands for one that the answer does not name, also once nobody can tell any more.
  disturb('getDiagnosticServiceability', () => ({
    data: { getDiagnosticServiceability: { status: true, serviceability: null } },
  }));
  await app.open(TESTS);
  await act(async () => publish(PubSubTypes.Back));
  await waitFor(() => expect(lastCity()).toBe(9));
  // A positive status without any details of the service is not enough to go on.
  expect(proceed()).toBeDisabled();
  disturb('getDiagnosticServiceability', 'noConnection');
  await app.open(TESTS);
  await act(async () => publish(PubSubTypes.Back));
  await waitFor(() => expect(screen.queryByText('This address is not serviceable')).toBeNull());
  await idle();
  expect(lastCity()).toBe(9);
});
