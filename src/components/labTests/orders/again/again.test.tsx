/*
 * Drives the page of orders through booking again, adding tests and changing the patient. Each
 * test signs in with a mobile number of its own, so that the orders and profiles of one do not
 * disturb another. `disturb` makes a named request fail or answer otherwise, and `whereItLed`
 * tells the route and parameters of the last navigation. Most checks come in pairs: where the user
 * was led, and what the cart holds afterwards.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert, Animated } from 'react-native';
import { onNews, tellNews } from '@/common/news';
import { AppRoutes } from '@/common/routes';
import { disturb, familyOf } from '../../../../../jest/showScreen';
import { getDiagnosticsOrder } from '@/graphql/calls/labTestOrders';
import { createProfileAddition } from '@/components/shared/people/saving/changes';
import { whereItLed } from '../../../../../jest/showWidget';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import { leaveOrders, press, showOrders } from '../change/testFrame';
import { signInForTests } from '../../../../../jest/signIn';

/**
 * Serves as a witness: as long as the cart holds just this item, the reorder has not touched it.
 */
const kept: DiagnosticsCartItem = { id: '104', name: 'Lipid Profile', price: 500, isSelected: true };

/** Somebody with a test in the cart and an order of long ago, of which one test is no longer made. */
async function showOldOrder(mobile: string) {
  const cart = await showOrders(mobile);
  // The addresses have to be there first, since a later test takes them as the state before the
  // reorder and compares against it.
  await waitFor(() => expect(cart().addresses).not.toHaveLength(0));
  await act(async () => cart().setCartItems([kept]));
  const reorder = async () => {
    const buttons = await screen.findAllByRole('button', { name: /^REORDER/ });
    // The page ends with one more that can be booked again.
    await fireEvent.press(buttons.at(-2)!);
  };
  return { cart, reorder };
}

test('books what is left of an old order again, where the samples were taken', async () => {
  const { cart, reorder } = await showOldOrder('9800000761');
  await reorder();
  await screen.findByText('Some tests of this order are no longer available.');
  // The message is up but not confirmed yet, and the cart is filled only after OK.
  expect(cart().cartItems).toMatchObject([kept]);
  await press('OK, GOT IT');
  const [route, params] = (await whereItLed())!;
  expect(route).toBe(AppRoutes.TestSlotSelection);
  // The flag is sent only where the booking has no address id, so its absence shows that the
  // address of the order was taken.
  expect(params).not.toHaveProperty('isReorderNoAddress');
  const known = { name: expect.any(String), specialPrice: expect.any(Number), isSelected: true };
  const items = [{ id: '101', ...known, parameterCount: 1 }];
  // An array has to match in length, too: test 101 is the only one left, and the kept item 104 is
  // gone.
  expect(cart().cartItems).toMatchObject(items);
  expect(cart().patientCartItems).toMatchObject([{ cartItems: items }]);
  expect(cart().addresses.map(({ id }) => id)).toContain(cart().deliveryAddressId);
});

test('books the tests of a relative again at the address of the relative', async () => {
  const mobile = '9800000765';
  const family = await (await familyOf(mobile))();
  const rohan = family.find(({ firstName }) => firstName === 'Rohan');
  const { cart } = await showOldOrder(mobile);
  const known = cart().addresses;
  // The second button belongs to the order of Rohan, which the patient id in the cart confirms
  // below.
  const [, ofRohan] = await screen.findAllByRole('button', { name: /^REORDER/ });
  await fireEvent.press(ofRohan!);
  const [route, params] = (await whereItLed())!;
  expect(route).toBe(AppRoutes.TestSlotSelection);
  expect(params).not.toHaveProperty('isReorderNoAddress');
  expect(cart().patientCartItems).toMatchObject([{ patientId: rohan!.id }]);
  // The earlier addresses stay as they were and in their order; exactly one is added, and it is
  // the one the samples are to be collected from.
  expect(cart().addresses).toEqual([
    ...known,
    expect.objectContaining({ id: cart().deliveryAddressId, zipcode: expect.any(String) }),
  ]);
});

test('books an order again with which the page opens', async () => {
  const mobile = '9800000766';
  const { client } = await signInForTests(mobile);
  const { data } = await getDiagnosticsOrder(client, mobile, 10, 1);
  const order = data.getDiagnosticOrdersListByMobile?.ordersList?.find(
    (one) => one?.orderStatus === 'ORDER_COMPLETED',
  );
  // No button is pressed in this test: the order handed over here is enough to start the reorder.
  const cart = await showOrders(mobile, { reorder: true, order: order! });
  expect((await whereItLed())?.[0]).toBe(AppRoutes.TestSlotSelection);
  expect(cart().patientCartItems).toMatchObject([{ patientId: order!.patientId }]);
});

test('leads nobody on who has left before the order is ready', async () => {
  const { cart, reorder } = await showOldOrder('9800000767');
  await reorder();
  await leaveOrders();
  // The loader takes all taps until the work has ended.
  await waitFor(async () => expect((await whereItLed())?.[0]).toBe(AppRoutes.EditProfile));
  // After `prepareReorder` the hook asks whether the page is still in front; as it is not, neither
  // a message nor a change of the cart follows.
  expect(screen.queryByText('Some tests of this order are no longer available.')).toBeNull();
  expect(cart().cartItems).toMatchObject([kept]);
});

test('the cart stays as it is where an order cannot be booked again', async () => {
  const { cart, reorder } = await showOldOrder('9800000762');
  const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const restore = disturb('validateReorderFlow', 'noConnection');
  await reorder();
  // The second argument of `Alert.alert` is the message. A failed check of the order counts as an
  // error and is told in an alert.
  await waitFor(() => expect(told.mock.lastCall?.[1]).toMatch(/^Oops!/));
  restore();
  // A failed question for prices is treated differently: it leaves no items, which reads as
  // 'unavailable', so the user is sent to the search instead of seeing an error.
  disturb('findDiagnosticsByItemIDsAndCityID', 'noConnection');
  await reorder();
  await screen.findByText(/Please search for alternate tests/);
  await press('OK, GOT IT');
  expect((await whereItLed())?.[0]).toBe(AppRoutes.SearchTestScene);
  expect(cart().cartItems).toMatchObject([kept]);
});

test('adds tests to an order beside the cart that one has, which comes back', async () => {
  const { cart } = await showOldOrder('9800000763');
  await press(/^ADD TESTS/);
  expect(await whereItLed()).toMatchObject([AppRoutes.SearchTestScene, { movedFrom: 'YourOrdersTest' }]);
  // Beginning to change an order must leave the items of the user's own cart in place.
  expect(cart().cartItems).toEqual([kept]);
});

test('an order goes to a corrected profile, but not to a child', async () => {
  const mobile = '9800000764';
  const family = await (await familyOf(mobile))();
  const { client } = await signInForTests(mobile);
  const profile = {
    firstName: 'Meera',
    lastName: 'Rao',
    dateOfBirth: '1986-01-09',
    gender: 'FEMALE',
  } as const;
  // She is added before the page is shown, because the list of patients has to offer her further
  // down.
  const meera = await createProfileAddition().add(client, { ...profile, relation: 'SISTER' }, family);
  const child = family.find(({ firstName }) => firstName === 'Ishaan');
  await showOrders(mobile);

  // Stands in for the profile editor: instead of filling in the form, it calls the callback from
  // the route parameters with a finished profile.
  async function correctTo(profileData: object | undefined) {
    await press(/^Change the patient of order/);
    await press('Modify Patient Details', 'menuitem');
    const [, params] = (await whereItLed())!;
    await act(async () =>
      (params as { onNewProfileAdded: (record: object) => void }).onNewProfileAdded({ profileData }),
    );
  }
  // The age check stops the child before anything is sent, and OK leads back to the list for the
  // same order.
  await correctTo(child);
  await screen.findByText('Lab tests cannot be booked for below 10 years');
  await press('OK, GOT IT');
  await screen.findByText('Select Patient Name');
  await press('Close');

  // An answer with a false status is a clear refusal, so the list reports a failure rather than an
  // uncertain outcome.
  const refused = { data: { switchDiagnosticOrderPatientID: { status: false } } };
  const restore = disturb('switchDiagnosticOrderPatientID', () => refused);
  await correctTo(meera);
  await screen.findByText(/^Sorry, we couldn’t change name/);
  restore();
  // Now the change is made but its answer is lost; the success can only be learned from the order
  // details that are read afterwards.
  disturb('switchDiagnosticOrderPatientID', 'lostAnswer');
  await press(/^Ms\. Meera Rao/);
  const loader = () => screen.queryByLabelText('Loading', { includeHiddenElements: true });
  await waitFor(() => expect(loader()).toBeNull());
  const start = jest.fn<void, [((result: { finished: boolean }) => void)?]>();
  // The mocked animation never ends by itself. `start` merely records its callback, so the test
  // decides when the end has come.
  const animated = jest.spyOn(Animated, 'sequence').mockReturnValue({ ...Animated.delay(0), start });
  await press('DONE');
  await screen.findByText('Patient Name has been updated successfully.');
  // Spying starts only here, so that earlier readings of the list are not counted.
  const sent = jest.spyOn(globalThis, 'fetch');
  // The list waits for the end of the animation, whatever it hears of the change.
  await act(() => new Promise<void>((resolve) => (onNews(resolve), tellNews())));
  // The work is still running, as it waits for a reload that itself waits for the animation.
  expect(loader()).toBeOnTheScreen();
  // Calls the recorded callback as the animation would at its end, which lets the new list appear.
  await act(async () => start.mock.lastCall?.[0]?.({ finished: true }));
  expect(await screen.findByText('Ms. Meera Rao')).toBeTruthy();
  const bodies = sent.mock.calls.map(([, init]) => String(init?.body));
  // One reading has to do, although both the news and the end of the change gave cause for one.
  expect(bodies.filter((body) => body.includes('getDiagnosticOrdersListByMobile'))).toHaveLength(1);
  sent.mockRestore();
  animated.mockRestore();

  // The order is hers again, though neither the change nor the question after it was answered.
  disturb('getDiagnosticOrderDetails', 'noConnection');
  // The lost answer set up earlier still applies, as it was not restored; with the order details
  // out of reach as well, nothing can settle the outcome.
  await correctTo(family.find(({ firstName }) => firstName === 'Rohan'));
  await screen.findByText(/^The connection was lost, so we cannot tell yet whether your order was changed/);
  expect(screen.queryByText(/we couldn’t change name/)).toBeNull();
  // Her name goes although no success was told: only the answer was lost, not the change.
  await waitFor(() => expect(screen.queryByText('Ms. Meera Rao')).toBeNull());
});
