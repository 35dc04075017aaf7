/*
 * Opens booking links inside a real cart provider and checks two results: the screen that is asked
 * for and what the cart holds afterwards. `customer` signs in and gives the ids a link needs, and
 * `follow` shows the link and returns the last navigation target. The cart and the requests live
 * in module variables that the tests share, so the requests are emptied before each test. Cart
 * checks that must see the link's changes sit in `waitFor`, or follow one that does.
 */
import { screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { useEffect, useEffectEvent } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { PubSubTypes, type NavigationRequest } from '@/common/pubSubTypes';
import { askForAddresses } from '@/components/shared/addresses/savedAddresses';
import { isDiagnosticSelectedCartEmpty } from '@/helpers/labTests/patients';
import { onBackPress } from '@/platform/back';
import { subscribe } from '@/platform/bus';
import {
  DiagnosticsCartProvider,
  useDiagnosticsCart,
  type DiagnosticsCart,
} from '@/providers/DiagnosticsCart';
import { disturb, familyOf, showTo } from '../../../../jest/showScreen';
import { signInForTests } from '../../../../jest/signIn';
import { OneTapBooking } from './OneTapBooking';

let cart: DiagnosticsCart;
const requests: NavigationRequest[] = [];
subscribe<NavigationRequest>(PubSubTypes.Navigation, (request) => requests.push(request));
beforeEach(() => requests.splice(0));

/** Who follows the link has an address in the cart, and has just been changing an order. */
function App({ link }: { link: string }) {
  const labTestCart = useDiagnosticsCart();
  const begin = useEffectEvent(() => {
    labTestCart.setDeliveryAddressId('chosen before');
    labTestCart.beginOrderChange({ patientId: 'somebody' }, []);
  });
  // Gives the cart an old address and an order in change, so that the tests can tell what a link
  // replaces from what it leaves alone.
  useEffect(() => begin(), []);
  // Without dependencies this runs after every render of `App`, so `cart` follows the provider's
  // state and tests can read it outside React.
  useEffect(() => {
    cart = labTestCart;
  });
  return <OneTapBooking link={link} />;
}

async function customer(mobile: string) {
  const [asha, rohan] = await (await familyOf(mobile))();
  const { client } = await signInForTests(mobile);
  const addresses = await askForAddresses(client, asha!.id);
  // The first address with a latitude is taken; an account that has none fails here.
  return { asha: asha!, rohan: rohan!, home: addresses.find(({ latitude }) => latitude)!.id };
}

/** Where the link has led. */
async function follow(mobile: string, link: string) {
  await showTo(mobile, () => (
    <DiagnosticsCartProvider>
      <App link={link} />
    </DiagnosticsCartProvider>
  ));
  await waitFor(() => expect(requests).not.toEqual([]));
  // A request can be a list of screens to stack. Its last entry is the one the user ends on.
  const request = requests.at(-1);
  return (Array.isArray(request) ? request.at(-1) : request) as { name: string; params?: object };
}

/**
 * Two days ahead, so the day is not over at whatever hour the tests run.
 */
const later = dayjs().add(2, 'day').format('DD-MM-YYYY');
const booked = () =>
  isDiagnosticSelectedCartEmpty(cart.patientCartItems).map(({ patientId, cartItems }) => [
    patientId,
    ...cartItems.map(({ id }) => id),
  ]);

test('books for the family what the link names, in a slot that the back end still has', async () => {
  const mobile = '9805100009';
  const { asha, rohan, home } = await customer(mobile);
  // Lists belong to patients by place: the first patient, Rohan, gets 101, and Asha gets 102 and
  // 103. The carts are expected in that same order.
  const whose = `patientId=[${rohan.uhid},${asha.uhid}]&itemIds=[[101],[102,103]]&addressId=${home}`;
  const { name, params } = await follow(mobile, `${whose}&slotDate=${later}&slotTime=06:30`);
  expect(name).toBe('ReviewOrder');
  // Before seven a visit costs more, and the user is asked about it.
  expect(params).toMatchObject({
    movedFrom: 'deeplink',
    showPaidPopUp: true,
    selectedTimeSlot: { key: '06:30 AM', slotInfo: { isPaidSlot: true, distanceCharges: 100 } },
    slotsInput: { addressObject: { patientAddressID: home } },
  });
  await waitFor(() =>
    expect(booked()).toEqual([
      [rohan.id, '101'],
      [asha.id, '102', '103'],
    ]),
  );
  // The empty `modifiedOrder` shows that the order change begun in `App` has ended.
  expect(cart).toMatchObject({ deliveryAddressId: home, modifiedOrder: {}, deliveryAddressCityId: '9' });
  expect(cart.diagnosticSlot).toMatchObject({ slotStartTime: '06:30 AM', isPaidSlot: true });
});

// Each row fails another condition of `findSlot`: no slot has that time, the day is before today,
// or the link is 600,001 ms old, one more than the ten minutes allowed.
test.each([
  ['a time at which nobody comes', `&slotDate=${later}&slotTime=23:30`],
  ['a day that has passed', `&slotDate=${dayjs().subtract(1, 'day').format('DD-MM-YYYY')}&slotTime=09:00`],
  ['an old promise', `&slotDate=${later}&slotTime=09:00&ctaEvent=${Date.now() - 600_001}`],
])('%s leaves the choice of the slot to the user', async (_, slot) => {
  const mobile = '9800000472';
  const { asha, home } = await customer(mobile);
  const whose = `patientId=${asha.uhid}&itemIds=[[101]]&addressId=${home}`;
  const { name, params } = await follow(mobile, whose + slot);
  expect(name).toBe('TestSlotSelection');
  expect(params).toMatchObject({ showAddressSelection: true, selectedAddress: { id: home } });
  await waitFor(() => expect(cart.deliveryAddressId).toBe(home));
  expect(cart.diagnosticSlot).toBeUndefined();
});

// The flags follow the order of the ids. Both items stay in the cart, but one is not selected: 114
// in the first row, and in the second 101, which the package 206 already covers.
test.each([
  ['a test for women', '9800000475', [101, 114], [true, false]],
  ['a package beside one of its tests', '9805100112', [101, 206], [false, true]],
])('a man who gets %s pays for the other alone', async (_, mobile, itemIds, selected) => {
  const { rohan } = await customer(mobile);
  await follow(mobile, `patientId=${rohan.uhid}&itemIds=${JSON.stringify([itemIds])}`);
  await waitFor(() =>
    expect(cart.patientCartItems[0]?.cartItems.map(({ isSelected }) => isSelected)).toEqual(selected),
  );
});

// The first link has tests but no patient it can use, so both tests go into the cart. The next two
// yield no tests to book. The last has unclosed brackets, so `JSON.parse` throws while the link is
// read.
test.each([
  ['patientId=VLR1.0&itemIds=[[101],[102]]', 'AddPatients'],
  ['itemIds=[[99]]', 'TESTS'],
  ['patientId=VLR1.0', 'TESTS'],
  ['itemIds=[[101', 'TabBar'],
])('%s leads as far as it can', async (link, route) => {
  expect(await follow('9800000473', link)).toMatchObject({ name: route });
  await waitFor(() =>
    expect(cart.cartItems.map(({ id }) => id)).toEqual(route === 'AddPatients' ? ['101', '102'] : []),
  );
});

test('without patients the tests wait for whom the user chooses, at the address chosen before', async () => {
  await follow('9800000473', 'patientId=VLR1.0&itemIds=[[101]]');
  await waitFor(() => expect(cart.cartItems).toHaveLength(1));
  expect(cart.deliveryAddressId).toBe('chosen before');
});

test('an address that is not the user’s is not taken, and a lost price list changes no cart', async () => {
  const mobile = '9800000474';
  const { asha } = await customer(mobile);
  const link = `patientId=${asha.uhid}&itemIds=[[101]]&addressId=elsewhere`;
  expect(await follow(mobile, link)).toMatchObject({
    name: 'TestSlotSelection',
    params: { showAddressSelection: false },
  });
  // The address is emptied; the one chosen before does not slip into a booking that named another.
  await waitFor(() => expect(cart).toMatchObject({ deliveryAddressId: '', cartItems: [{ id: '101' }] }));

  // Without this the second `follow` would find the first link's request and return at once.
  await screen.unmount();
  requests.splice(0);
  disturb('findDiagnosticsByItemIDsAndCityID', 'noConnection');
  expect(await follow(mobile, link)).toMatchObject({ name: 'TESTS' });
  expect(cart.modifiedOrder).toEqual({ patientId: 'somebody' });
});

test('the back key does not reach the page below the loader', async () => {
  const leavePage = jest.fn(() => true);
  // Stands for the page below. It is registered before the loader appears, whose own empty handler
  // has to take the key.
  onBackPress(leavePage);
  await follow('9800000473', 'patientId=VLR1.0&itemIds=[[101]]');
  DeviceEventEmitter.emit('hardwareBackPress');
  expect(leavePage).not.toHaveBeenCalled();
});
