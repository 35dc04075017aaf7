/*
 * Mounts the real HomeScreen in a small stack and checks where its services and links lead: care
 * programmes, health checks, vaccination, prescribed medicines, refills and lab tests. showHome
 * builds the app around it for one mobile number. Pages other than home are replaced by Elsewhere,
 * which records its route in `opened`, while Watch copies the lab test cart to `labTests`. The
 * tests wait on these variables, on the store or on the server, because home does its work
 * asynchronously.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Alert } from 'react-native';
import { CacheProvider } from '@/providers/Cache';
import { useAppCommonData } from '@/providers/AppCommonData';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { DiagnosticsCartProvider, useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import type { DiagnosticsCartItem } from '@/providers/diagnosticsCartValues';
import { AppRoutes } from '@/common/routes';
import { pharmacyCustomer } from '../../../../jest/pharmacyCustomer';
import { disturb, showTo } from '../../../../jest/showScreen';
import { Text } from '@/components/ui/Text';
import { AppConfig } from '@/config/AppConfig';
import { failures } from '@/config/strings/failures';
import { GET_PATIENT_ALL_APPOINTMENTS } from '@/graphql/documents/consultations/appointments';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { fetchCartServerCall } from '@/store/pharmacyCart/serverCalls';
import { storage } from '@/platform/storage';
import { store } from '@/store/store';
import { signInForTests } from '../../../../jest/signIn';
import { HomeScreen } from '../HomeScreen';
import type { HomeParams } from '@/components/shared/homePages/types';

const Stack = createNativeStackNavigator();

/**
 * A page that home should open has to be registered here, or navigating to it does not work.
 */
const elsewhere = [
  AppRoutes.PharmacyCart,
  AppRoutes.UploadPrescription,
  AppRoutes.TestSlotSelection,
  AppRoutes.SearchTestScene,
  AppRoutes.CommonWebView,
  AppRoutes.BookedVaccineScreen,
  AppRoutes.VaccineTermsAndConditions,
  AppRoutes.WelvioWebView,
];

let opened: { name: string; params?: unknown } | undefined;
/**
 * Records the route in an effect, so `opened` changes only after the page has mounted. Pressing
 * its text goes back to home.
 */
function Elsewhere() {
  const { name, params } = useRoute();
  const navigation = useNavigation();
  useEffect(() => {
    opened = { name, params };
  }, [name, params]);
  return <Text onPress={navigation.goBack}>Elsewhere</Text>;
}

let labTests: DiagnosticsCartItem[] = [];
/**
 * Lets the tests read the cart from outside React. It stands next to the navigator and not in a
 * screen, so it stays mounted as pages change, but it must be inside DiagnosticsCartProvider.
 */
function Watch() {
  const { cartItems } = useDiagnosticsCart();
  useEffect(() => {
    labTests = cartItems;
  }, [cartItems]);
  return null;
}

type Shared = Partial<ReturnType<typeof useAppCommonData>>;

/**
 * The params become the initial params of home's route, as if a link had opened it, and `stored`
 * is handed on to showTo. `opened` is cleared first, so that a route from an earlier test cannot
 * satisfy a wait.
 */
const showHome = (mobile: string, params?: HomeParams, shared: Shared = {}, stored?: object) => {
  opened = undefined;
  function Home() {
    const { setCovidVaccineCtaV2 } = useAppCommonData();
    useEffect(() => {
      // Only this field of `shared` is applied; another one needs its own setter here.
      if (shared.covidVaccineCtaV2) setCovidVaccineCtaV2(shared.covidVaccineCtaV2);
    }, [setCovidVaccineCtaV2]);
    return <HomeScreen />;
  }
  const Application = () => (
    <ConsultDataProvider>
      <DiagnosticsCartProvider>
        <CacheProvider>
          <Watch />
          <Stack.Navigator>
            <Stack.Screen name="HomeScreen" component={Home} initialParams={params} />
            {elsewhere.map((name) => (
              <Stack.Screen key={name} name={name} component={Elsewhere} />
            ))}
          </Stack.Navigator>
        </CacheProvider>
      </DiagnosticsCartProvider>
    </ConsultDataProvider>
  );
  return showTo(mobile, Application, undefined, stored);
};

/**
 * Fetches the address given to the page element, so a test can check the page's text without a
 * real web view.
 */
async function textOf({ props }: { props: Record<string, unknown> }) {
  const answer = await fetch((props.source as { uri: string }).uri);
  return answer.text();
}

test.each([
  ['9800300401', 'Manage Diabetes', 'Hello Asha Rao'],
  ['9600300401', 'Welvio', 'Hello Meera Nair'],
])('%s finds "%s" and comes back from it', async (mobile, title, greeting) => {
  await showHome(mobile);
  await fireEvent.press(await screen.findByText(title));
  const page = await screen.findByLabelText('Care programme');
  expect(await textOf(page)).toContain(greeting);
  // The page talks to the app in JSON, so the data is the word back with its quotes.
  await fireEvent(page, 'message', { nativeEvent: { data: '"back"' } });
  expect(screen.queryByLabelText('Care programme')).toBeNull();
  screen.getByText(title);
});

test('diabetes care takes the place of a programme that does not let the patient in', async () => {
  await showHome('9600300402');
  const tile = await screen.findByText('Welvio');
  // Only the next fetch is refused. The spy comes after the tile has been found, so that a request
  // made while home loads is less likely to use up the one refusal.
  const answer = jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json({ message: 'No' }));
  await fireEvent.press(tile);
  answer.mockRestore();
  await screen.findByText('Manage Diabetes');
  expect(screen.queryByLabelText('Care programme')).toBeNull();
});

test('a booked health check leads to its page, which learns who the user is', async () => {
  await showHome('9800300402');
  await fireEvent.press(await screen.findByText('Welvio Appointment'));
  await waitFor(() => expect(opened?.name).toBe(AppRoutes.WelvioWebView));
  // The plus sign of +91 is encoded as %2B in the address, and the token may be any text that is
  // not empty.
  expect(opened?.params).toMatchObject({
    covidUrl: expect.stringMatching(
      /velora-welvio-appointments\?utm_token=[^&]+&utm_mobile_number=%2B919800300402&deviceType=Velorahub_Android$/,
    ),
  });
});

test('the leaner home shows a health check once the user comes back from booking it', async () => {
  // Replaced before home is mounted, so that its first render already follows the leaner version.
  const settings = jest.replaceProperty(AppConfig.Configuration, 'IS_LEANER_VERSION', true);
  await showHome('9800300408');
  await fireEvent.press(await screen.findByLabelText('Book a health check'));
  await waitFor(() => expect(opened?.name).toBe(AppRoutes.WelvioWebView));
  // Elsewhere does not call this callback itself, so the test does it in place of the booking page
  // and then goes back.
  (opened!.params as { goBackCallback: () => void }).goBackCallback();
  await fireEvent.press(screen.getByText('Elsewhere'));
  await screen.findByText('Welvio Appointment');
  settings.restore();
});

test.each([
  ['by its action', { action: 'CORPORATE_VACCINATION' }, AppRoutes.BookedVaccineScreen, undefined],
  [
    'on a page that has a query',
    { url: 'https://site.test/a?b=1' },
    AppRoutes.CommonWebView,
    { url: 'https://site.test/a?b=1&utm_source=mobile_app' },
  ],
])('vaccination %s', async (_, entry, route, params) => {
  // An unrelated entry stands first, so code that simply took the first one would fail. In the
  // second case the address already has a query, so utm_source is joined with an ampersand.
  const data = [{ title: 'Other' }, { title: 'Book Vaccination Slot', ...entry }];
  await showHome('9700300401', undefined, { covidVaccineCtaV2: { data } });
  await fireEvent.press(await screen.findByText('Book Covid Vaccination'));
  await waitFor(() => expect(opened).toEqual({ name: route, params }));
});

test('whose employer pays for vaccinations agrees to the terms once', async () => {
  const data = [{ title: 'Book Vaccination Slot', action: 'CORPORATE_VACCINATION' }];
  await showHome('9899600401', undefined, { covidVaccineCtaV2: { data } });
  // Keeps the press from coming before the subscription id has been stored.
  await waitFor(async () => expect(await storage.get('VaccinationSubscriptionId')).toBeTruthy());
  await fireEvent.press(await screen.findByText('Book Covid Vaccination'));
  await waitFor(() => expect(opened?.name).toBe(AppRoutes.VaccineTermsAndConditions));

  // Written straight to storage, because Elsewhere offers no terms to agree to. The same press
  // then leads to the booking page.
  await storage.set('hasAgreedVaccineTnC', 'yes');
  await fireEvent.press(screen.getByText('Elsewhere'));
  await fireEvent.press(await screen.findByText('Book Covid Vaccination'));
  await waitFor(() => expect(opened?.name).toBe(AppRoutes.BookedVaccineScreen));
});

/**
 * Returns the id of the first completed appointment among the 20 asked for. The account must have
 * one: without it, reading the id throws here and the test stops before home is shown.
 */
async function pastAppointment(mobile: string) {
  const { client } = await signInForTests(mobile);
  const { data } = await client.query({
    query: GET_PATIENT_ALL_APPOINTMENTS,
    variables: { patientId: '', patientMobile: `+91${mobile}`, offset: 0, limit: 20 },
  });
  const all = data.getPatientAllAppointments?.appointments ?? [];
  return all.find(({ status }) => status === 'COMPLETED')!.id;
}

test('orders the medicines that a doctor has prescribed', async () => {
  const id = await pastAppointment('9800300403');
  await showHome('9800300403', { cartData: { id, cartFor: 'Medicines' } });
  await waitFor(() => expect(opened?.name).toBe(AppRoutes.PharmacyCart));
  // Needs a wait of its own, since the cart page may open before the prescription and the items
  // have reached the store.
  await waitFor(() => {
    const { prescriptionDetails, serverCartItems } = pharmacyCartSelector(store.getState());
    expect(prescriptionDetails).toHaveLength(1);
    expect(serverCartItems?.length).toBeGreaterThan(0);
  });
});

test('orders from the prescription itself when the pharmacy does not know a medicine', async () => {
  const id = await pastAppointment('9800300404');
  // The second medicine has no id. That one line is enough to send the order to
  // UploadPrescription, where the expected text names only the first medicine.
  const sheet = {
    caseSheetDetails: {
      id: 'sheet',
      medicinePrescription: [{ id: 'A1', medicineName: 'One' }, { id: null }],
    },
    patientDetails: null,
  };
  disturb('caseSheet(appointmentId', () => ({ data: { caseSheet: sheet } }));
  await showHome('9800300404', { cartData: { id, cartFor: 'Medicines' } });
  await waitFor(() => expect(opened?.name).toBe(AppRoutes.UploadPrescription));
  expect(opened?.params).toMatchObject({ ePrescriptionsProp: [{ medicines: 'One', uploadedUrl: '' }] });
});

test('puts a refill that was prepared for a relative into the cart of the relative', async () => {
  const { client, patients } = await pharmacyCustomer('9800300407');
  // The second patient of the account is the relative. The cart is later fetched by this id, so a
  // refill put into another patient's cart would not be found.
  const patientId = patients[1]!.id;
  const prescription = {
    id: patientId,
    patientId,
    date: '30 Dec 2026',
    doctorName: 'Velora Care Team',
    forPatient: 'Rohan',
    medicines: '',
    uploadedUrl: 'https://files.example.com/refill.pdf',
  };
  const lines = [{ medicineSKU: 'velora-amlodipine-5-mg-tablet-15-s', quantity: 2 }];
  await showHome('9800300407', { cartData: { refill: { prescription, lines } } });
  await waitFor(() => expect(opened?.name).toBe(AppRoutes.PharmacyCart));
  await waitFor(async () => {
    const { data } = await fetchCartServerCall({ client, patientId });
    // toMatchObject also compares the length of arrays, so exactly one line, with quantity 2, must
    // be there.
    expect(data.fetchCartV2?.data?.medicineOrderCartLineItems).toMatchObject([{ quantity: 2 }]);
  });
});

test('a link to prescribed medicines says so when there is no prescription', async () => {
  const mobile = '9800300406';
  const systemAlert = jest.spyOn(Alert, 'alert').mockImplementation();
  const id = await pastAppointment(mobile);
  disturb('caseSheet(appointmentId', () => ({ data: { caseSheet: null } }));
  await showHome(mobile, { cartData: { id, cartFor: 'Medicines' } });
  // Alert.alert takes the title first, so index 1 of the call is the message.
  await waitFor(() => expect(systemAlert.mock.lastCall?.[1]).toBe(failures.genericError));
  expect(opened?.name).not.toBe(AppRoutes.PharmacyCart);
});

test('puts the tests that a doctor has prescribed into the cart', async () => {
  const id = await pastAppointment('9800300405');
  await showHome('9800300405', { cartData: { id, cartFor: 'Diagnostics' } }, undefined, {
    locationDetails: JSON.stringify({ city: 'Hyderabad', pincode: '500033' }),
  });
  // Watch updates the variable whenever the cart changes, so the wait is for the first item and
  // not for a page.
  await waitFor(() => expect(labTests.length).toBeGreaterThan(0));
  expect(labTests[0]).toMatchObject({
    isSelected: true,
    price: expect.any(Number),
    name: expect.any(String),
  });
});
