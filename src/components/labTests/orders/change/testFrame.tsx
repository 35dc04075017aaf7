import { useNavigation } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import {
  DiagnosticsCartProvider,
  useDiagnosticsCart,
  type DiagnosticsCart,
} from '@/providers/DiagnosticsCart';
import { showWidget } from '../../../../../jest/showWidget';
import { YourOrdersTest } from '../list/YourOrdersTest';
import type { YourOrdersTestParams } from '../list/useYourOrdersTest';

let cart: DiagnosticsCart;
let navigation: Navigation;

function Page() {
  const current = useDiagnosticsCart();
  const navigator = useNavigation<Navigation>();
  useEffect(() => {
    cart = current;
    navigation = navigator;
  });
  return <YourOrdersTest />;
}
const App = () => (
  <DiagnosticsCartProvider>
    <Page />
  </DiagnosticsCartProvider>
);

/** Shows somebody's lab-test orders, and gives the cart as it is by now. */
export async function showOrders(mobile: string, params?: YourOrdersTestParams) {
  const { EditProfile, SearchTestScene, TestSlotSelection } = AppRoutes;
  await showWidget(mobile, App, [EditProfile, SearchTestScene, TestSlotSelection], undefined, params);
  // An order that is booked again leads on before the list is there.
  await screen.findAllByText(params?.reorder ? 'Elsewhere' : /^Order ID #/);
  return () => cart;
}

/** Leaves the orders, as a swipe or a notification does whatever they are busy with. */
export const leaveOrders = () => act(async () => navigation.navigate(AppRoutes.EditProfile));

/** Presses the first button, or what else there is, with a name. */
export async function press(name: string | RegExp, role = 'button') {
  const [first] = await screen.findAllByRole(role as 'button', { name });
  await fireEvent.press(first!);
}
