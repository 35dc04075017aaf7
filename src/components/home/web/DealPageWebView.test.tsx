/*
 * Checks the deal page in a stack whose other screens merely print their route name. It covers
 * which links stay in the page, how a campaign looks, what an error does and which cart the header
 * button opens. Links go through the real resolver to a mocked opener. Medicines come from the
 * Redux store and lab tests from a provider, so each is filled in its own way.
 */
import { useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { DiagnosticsCartProvider, useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { AppRoutes } from '@/common/routes';
import { showTo } from '../../../../jest/showScreen';
import { Text } from '@/components/ui/Text';
import { settings } from '@/config/settings';
import { ports } from '@/helpers/ports';
import { setCartItems as setMedicines } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { DealPageWebView } from './DealPageWebView';

const Stack = createNativeStackNavigator();
const { site, pharmacySite } = settings.hosts;
const deal = `${pharmacySite}/deal/5`;
const pushTheView = jest.fn();

beforeAll(async () => {
  const { handleOpenURL } = await import('@/app/links/handleOpenURL');
  ports.linkRouter = { handleOpenURL, pushTheView };
});
// The router is set once for the file, so only the record of calls has to be emptied between
// tests.
beforeEach(() => pushTheView.mockClear());

/**
 * One component serves as each target; the printed route name tells a test where it arrived.
 */
const Elsewhere = () => <Text>{`At ${useRoute().name}`}</Text>;

/**
 * Fills the lab test cart from within its provider, since the hook has to be called below it. A
 * count of 2 gives the selected items 0 and 1.
 */
function LabTests({ count }: { count: number }) {
  const { setCartItems } = useDiagnosticsCart();
  useEffect(() => {
    setCartItems(Array.from({ length: count }, (_, id) => ({ id, isSelected: true })));
  }, [setCartItems, count]);
  return null;
}

/**
 * The deal is the first route and sets no isGoBack, so leaving it leads to the tab bar.
 */
const show = (url: string, labTests = 0) =>
  showTo('9700300412', () => (
    <ConsultDataProvider>
      <DiagnosticsCartProvider>
        <LabTests count={labTests} />
        <Stack.Navigator>
          <Stack.Screen name="Deal" component={DealPageWebView} initialParams={{ url, dealId: '5' }} />
          {[AppRoutes.TabBar, AppRoutes.MedAndTestCart, AppRoutes.PharmacyCart, AppRoutes.AddPatients].map(
            (name) => (
              <Stack.Screen key={name} name={name} component={Elsewhere} />
            ),
          )}
        </Stack.Navigator>
      </DiagnosticsCartProvider>
    </ConsultDataProvider>
  ));

test('other deals open in the page, everything else in the application', async () => {
  await show(deal);
  const page = await screen.findByTestId('webview');
  const start = (url: string) => page.props.onShouldStartLoadWithRequest({ url });
  // The page's own address, token included, must pass, or the first load would be stopped.
  expect(start(page.props.source.uri)).toBe(true);
  expect(start(`${pharmacySite}/deal/6`)).toBe(true);
  expect(start(`${site}/voz-health-week`)).toBe(true);
  expect(pushTheView).not.toHaveBeenCalled();
  // The application's own links hold the letters "voz" as well.
  expect(start('vudovuderovozi://speciality')).toBe(false);
  // The link names no deal, so the id of the page it was pressed on, 5, is passed along.
  expect(pushTheView).toHaveBeenCalledWith(
    expect.objectContaining({ routeName: 'Speciality', dealId: '5', movedFrom: 'Deal' }),
  );
  // "voz" in the path is not enough: the host is a stranger's, and the link resolves to
  // ConsultRoom, which is handed over here.
  expect(start('https://partner.example/voz')).toBe(false);
  expect(pushTheView).toHaveBeenLastCalledWith(expect.objectContaining({ routeName: 'ConsultRoom' }));
});

test('a campaign has the screen for itself, and an error leads home', async () => {
  await show(`${site}/VOZ-health-week`);
  const page = await screen.findByTestId('webview');
  expect(page.props.userAgent).toBe('mobile_app');
  // Campaigns are shown without the bottom tab bar, even when their name is in capitals.
  expect(screen.queryByText('MEDICINES')).toBeNull();
  await fireEvent(page, 'error', { nativeEvent: {} });
  await screen.findByText('At TabBar');
});

// Each row gives medicines, lab tests and the expected route. Both kinds or neither lead to the
// joint cart; a single kind leads to its own route.
test.each([
  [0, 0, AppRoutes.MedAndTestCart],
  [1, 1, AppRoutes.MedAndTestCart],
  [1, 0, AppRoutes.PharmacyCart],
  [0, 1, AppRoutes.AddPatients],
])('with %s medicines and %s lab tests the cart is %s', async (medicines, labTests, cart) => {
  await show(deal, labTests);
  const items = Array.from({ length: medicines }, () => ({ sku: 'A1' }));
  // Dispatched for an empty list too, so that a row does not depend on what the store held before.
  // The dispatch may render the open page again, hence act.
  await act(async () => void store.dispatch(setMedicines(items as never)));
  await fireEvent.press(await screen.findByTestId('button-cart'));
  expect(await screen.findByText(`At ${cart}`)).toBeOnTheScreen();
});
