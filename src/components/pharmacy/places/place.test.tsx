/*
 * Tests the delivery place and the delivery check together on a small product page, from the
 * choice of a place down to the store and the requests sent. The page writes the pin code and the
 * outcome of the check as text, which the tests read, and the check reports to the shared mock
 * `onChecked`. Store and mock outlive a single test, so both are reset before each one.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Alert, View } from 'react-native';
import { tellNews } from '@/common/news';
import { Text } from '@/components/ui/Text';
import * as permissions from '@/platform/permissions';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { resetPharmacyCart } from '@/store/pharmacyCart/slice';
import { resetPharmacyHomePageData } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { disturb, showTo } from '../../../../jest/showScreen';
import { useDeliveryCheck } from './useDeliveryCheck';
import { useDeliveryPlace } from './useDeliveryPlace';

const onChecked = jest.fn();

function Page() {
  // The check is not handed the place itself; `repeats` is the one value that goes from the first
  // hook to the second here.
  const { place, repeats, openChooser } = useDeliveryPlace({ page: 'product' });
  const delivery = useDeliveryCheck('MED1005', repeats, onChecked);
  // An error hides the stock, and 'asking' stands for whatever is neither an error nor in stock.
  // Waiting for 'In Stock' therefore also waits for the answer.
  return (
    <View>
      <Text onPress={openChooser}>{`Deliver to ${place.pincode}`}</Text>
      <Text>{delivery.error || (delivery.isInStock ? 'In Stock' : 'asking')}</Text>
      <Text>{delivery.visits}</Text>
    </View>
  );
}

const show = (mobile: string) =>
  showTo(mobile, () => (
    <DiagnosticsCartProvider>
      <Page />
    </DiagnosticsCartProvider>
  ));

beforeEach(async () => {
  await act(() => {
    store.dispatch(resetPharmacyCart());
    store.dispatch(resetPharmacyHomePageData());
  });
  onChecked.mockClear();
});

/**
 * Opens the chooser, types the pin code and applies it. It does not wait for the outcome, so the
 * caller has to.
 */
async function deliverTo(pincode: string) {
  await userEvent.press(screen.getByText(/^Deliver to/));
  await userEvent.press(await screen.findByText('Enter Delivery Pincode'));
  await userEvent.type(await screen.findByLabelText('Pincode'), pincode);
  await userEvent.press(screen.getByText('APPLY'));
}

test('a pin code that is not served says so, and the next one is checked, also when it is typed again', async () => {
  await show('9733500001');
  await screen.findByText('In Stock');
  // Calls from the first load are dropped, so that the expectation below speaks of 682024 alone.
  onChecked.mockClear();
  await deliverTo('682024');
  await screen.findByText(/^Sorry! Your Pincode is not serviceable yet/);
  // The pin code that was refused still becomes the place shown, though `onChecked` is not called
  // for it.
  expect(screen.getByText('Deliver to 682024')).toBeOnTheScreen();
  expect(screen.getByText(/people bought this recently$/)).toBeOnTheScreen();
  expect(onChecked).not.toHaveBeenCalled();

  // The former place is a new one again.
  await deliverTo('500033');
  await waitFor(() =>
    expect(onChecked).toHaveBeenLastCalledWith(expect.objectContaining({ isInStock: true }), true),
  );
  await screen.findByText('In Stock');
  await waitFor(() =>
    expect(store.getState().pharmacyHomepage).toMatchObject({
      isPharmacyPincodeServiceable: true,
      axdcCode: expect.stringMatching(/500/),
    }),
  );

  // The pin code is the same as before, so with the mock cleared only a repeated check can satisfy
  // the next expectation.
  onChecked.mockClear();
  await deliverTo('500033');
  await waitFor(() => expect(onChecked).toHaveBeenCalledWith(expect.anything(), true));

  // Five digits are one too few, so the message must show.
  await deliverTo('68202');
  expect(screen.getByText('Enter a pincode')).toBeOnTheScreen();
});

test('a saved address is sent to the cart once, and becomes the usual one', async () => {
  await show('9800000471');
  // At least two addresses have to be loaded, because one that is not the usual one is picked
  // next.
  await waitFor(() => expect(store.getState().pharmacyHomepage.addresses?.length).toBeGreaterThan(1));
  const { addresses } = store.getState().pharmacyHomepage;
  const other = addresses!.find((one) => one && !one.defaultAddress && one.latitude)!;
  // A spy without an implementation lets the requests through and merely records them. It is set
  // after the first load, so earlier requests do not count.
  const sent = jest.spyOn(globalThis, 'fetch');
  await userEvent.press(screen.getByText(/^Deliver to/));
  await userEvent.press(await screen.findByTestId(`button-address-${other.id}`));
  await waitFor(() => expect(store.getState().pharmacyCart.cartAddressId).toBe(other.id));
  // For an array toMatchObject compares the length too, so this also proves that the former usual
  // address has lost its mark.
  await waitFor(() =>
    expect(store.getState().pharmacyHomepage.addresses?.filter((one) => one?.defaultAddress)).toMatchObject([
      { id: other.id },
    ]),
  );
  // Counted after the cart and the addresses have settled; before that, a second request could be
  // missed.
  expect(sent.mock.calls.filter(([, init]) => String(init?.body).includes('saveCartV2'))).toHaveLength(1);
  expect(screen.getByText(`Deliver to ${other.zipcode}`)).toBeOnTheScreen();
});

test('what could not be checked is not called out of stock', async () => {
  // Set before the page is shown, since the check runs as soon as it is. The returned function
  // lifts the disturbance again.
  const restore = disturb('getSkuInfo', 'noConnection');
  await show('9733500002');
  await screen.findByText('We could not check the delivery of this item.');
  restore();
  // The connection is restored first, so that the check that follows the news can succeed without
  // a press by the user.
  tellNews();
  expect(await screen.findByText('In Stock')).toBeOnTheScreen();
});

test('a product asks for a place where neither the cart nor the addresses tell one', async () => {
  const restore = disturb('getPatientAddressList', 'noConnection');
  await show('9733500003');
  expect(await screen.findByText('Select delivery location')).toBeOnTheScreen();
  restore();
});

test('who does not let the phone be located is not led to the settings', async () => {
  const asked = jest.spyOn(permissions, 'requestPermission').mockResolvedValue('restricted');
  const alert = jest.spyOn(Alert, 'alert');
  await show('9800001547');
  await userEvent.press(screen.getByText(/^Deliver to/));
  await userEvent.press(await screen.findByText('Use my current location'));
  expect(await screen.findByText('Unable to get location.')).toBeOnTheScreen();
  // The message is awaited before this line; looking for an alert any earlier would prove nothing.
  expect(alert).not.toHaveBeenCalled();
  asked.mockRestore();
});
