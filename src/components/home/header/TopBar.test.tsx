/*
 * Runs the top bar with controllable contents and follows where its buttons lead. One test fills
 * the carts in four combinations, checking badge and destination for each, then goes through
 * notifications, the account and the profile event. The other renders the greeting alone. `Filler`
 * sits beside the bar under the same providers, so what it sets is what the bar reads.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { useAppCommonData } from '@/providers/AppCommonData';
import { DiagnosticsCartProvider, useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { AppRoutes } from '@/common/routes';
import { setCartValues } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { showWidget, toldBy, whereItLed } from '../../../../jest/showWidget';
import { HomeGreeting } from './HomeGreeting';
import { TopBar } from './TopBar';

/**
 * Assigned by `Filler` in a layout effect, so it can be called only once `Top` has rendered.
 */
let fill: (medicines: number, labTests: number, notices: number) => void;

function Filler() {
  const { setCartItems } = useDiagnosticsCart();
  const { setNotificationCount } = useAppCommonData();
  useLayoutEffect(() => {
    fill = (medicines, labTests, notices) => {
      // Medicines go through the store in the shape of a cart response, whereas lab tests and
      // notices go through the setters of their providers. Only the number of lines matters here,
      // so all share one `sku`.
      const data = { medicineOrderCartLineItems: Array.from({ length: medicines }, () => ({ sku: 'A' })) };
      store.dispatch(setCartValues({ data } as Parameters<typeof setCartValues>[0]));
      setCartItems(Array.from({ length: labTests }, (_, id) => ({ id, isSelected: true })));
      setNotificationCount(notices);
    };
  });
  return null;
}

const Top = () => (
  <DiagnosticsCartProvider>
    <TopBar />
    <Filler />
  </DiagnosticsCartProvider>
);

test('counts what waits, and the cart opens where there is something in it', async () => {
  const { MedAndTestCart, PharmacyCart, TESTS, NotificationScreen, MyAccount } = AppRoutes;
  const mobile = '9800300421';
  await showWidget(mobile, Top, [MedAndTestCart, PharmacyCart, TESTS, NotificationScreen, MyAccount]);
  await screen.findByText('Hi Asha');
  // Else the cart of the back end would come in place of what is filled in here.
  await waitFor(() => expect(store.getState().pharmacyCart.serverCartItems).toEqual(expect.any(Array)));
  // With exactly one cart filled, the button opens that cart directly. With both filled or both
  // empty there is no single answer, so the chooser opens.
  const cases = [
    { medicines: 0, labTests: 0, cart: MedAndTestCart },
    { medicines: 2, labTests: 0, cart: PharmacyCart },
    { medicines: 0, labTests: 1, cart: TESTS },
    { medicines: 2, labTests: 1, cart: MedAndTestCart },
  ];
  for (const { medicines, labTests, cart } of cases) {
    await act(() => fill(medicines, labTests, 0));
    const count = medicines + labTests;
    // Notices are 0 in this loop, so the cart's badge is the only bare number on the screen: 2
    // medicines and 1 test give [3], and empty carts give no badge at all.
    expect(screen.queryAllByText(/^\d+$/).map((badge) => badge.props.children)).toEqual(count ? [count] : []);
    await fireEvent.press(screen.getByTestId('button-cart'));
    // `openWidget` is passed in every case, but is true only when the lab tests open.
    expect(await whereItLed()).toEqual([cart, { openWidget: cart === TESTS }]);
  }
  await act(() => fill(0, 0, 7));
  await fireEvent.press(screen.getByLabelText('Notifications, 7'));
  expect((await whereItLed())?.[0]).toBe(NotificationScreen);
  await fireEvent.press(screen.getByTestId('button-myAccount'));
  expect((await whereItLed())?.[0]).toBe(MyAccount);

  await fireEvent.press(screen.getByText('Hi Asha'));
  await toldBy(mobile, 'User Profile Image name Clicked', {
    'Nav src': 'Homepage',
    'Device Id': expect.stringMatching(/./),
  });
});

test('greets as a guest whoever has no hospital ID yet', async () => {
  // The first name is given on purpose, so that it can only be the absent `uhid` that makes this a
  // guest.
  await render(<HomeGreeting currentPatient={{ id: '1', firstName: 'Asha' }} />);
  expect(screen.getByText('Hi Guest')).toBeOnTheScreen();
});
