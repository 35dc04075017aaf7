/*
 * Runs the loading hooks of the home page in a bare page of texts, and checks what they return and
 * what they leave in the store. `Page` prints the results, and its texts can be pressed to change
 * the patient or the place. The tests share the application's one store, so the cart and homepage
 * slices are reset before each test, while other slices keep their state. `cutOff` replaces the
 * global fetch until the test ends. The last test needs no page and calls `recommendedIn`
 * directly.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { resetPharmacyCart } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageActions, resetPharmacyHomePageData } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { showTo } from '../../../../../jest/showScreen';
import { recommendedIn } from './model';
import { usePharmacyHomeLoads } from './usePharmacyHomeLoads';
import { usePharmacyHomePlace } from './usePharmacyHomePlace';

function Page() {
  const { recommendedProducts, buyAgainLoading, isOrvanaMember, error } = usePharmacyHomeLoads();
  const { serviceabilityMsg, showLocationChooser } = usePharmacyHomePlace();
  const { allCurrentPatients, setCurrentPatientId } = useAllCurrentPatients();
  return (
    <View>
      <Text testID="recommended">{recommendedProducts.map(({ name }) => name).join('|')}</Text>
      <Text>{`${buyAgainLoading ? 'loading' : 'loaded'}, member ${isOrvanaMember}, failed ${error}`}</Text>
      <Text onPress={showLocationChooser}>{`Place: ${serviceabilityMsg}`}</Text>
      {allCurrentPatients?.map(({ id, firstName }) => (
        <Text key={id} onPress={() => setCurrentPatientId(id)}>{`For ${firstName}`}</Text>
      ))}
    </View>
  );
}

const show = (mobile: string) =>
  showTo(mobile, () => (
    <DiagnosticsCartProvider>
      <Page />
    </DiagnosticsCartProvider>
  ));

beforeEach(() =>
  act(() => {
    store.dispatch(resetPharmacyCart());
    store.dispatch(resetPharmacyHomePageData());
  }),
);

const recommended = () => String(screen.getByTestId('recommended').props.children);

const send = globalThis.fetch;
afterEach(() => {
  globalThis.fetch = send;
});

/** Lets the requests to an address fail. */
function cutOff(path: string) {
  // Requests whose address contains `path` fail as fetch does without a network; the others go on
  // to the real `send`, so one load can fail while the rest succeed.
  globalThis.fetch = async (request, init) => {
    const address = request instanceof Request ? request.url : String(request);
    if (address.includes(path)) throw new TypeError('Network request failed');
    return send(request, init);
  };
}

test('loads the page for the patient, and for the next one what is theirs', async () => {
  // Only the categories fail here. The page reports that as `failed true`, and the other loads
  // must arrive all the same.
  cutOff('categorytree');
  await show('9800000511');
  await screen.findByText('loaded, member true, failed true');
  // Nine is the most that `useRecommendations` returns. An empty text splits into one part, so
  // this cannot pass before the list is there.
  await waitFor(() => expect(recommended().split('|')).toHaveLength(9));
  await waitFor(() => {
    const { pharmacyHomepage, orvanaMembership } = store.getState();
    expect(pharmacyHomepage.medicinePageWidgetApiResponse?.metadata?.length).toBeGreaterThan(0);
    expect(pharmacyHomepage.medicineHomeBannerData.length).toBeGreaterThan(0);
    expect(pharmacyHomepage.buyAgainProducts.length).toBeGreaterThan(0);
    expect(orvanaMembership.orvanaCashback).toMatchObject({ PHARMA: expect.any(Number) });
  });
  const first = recommended();
  await userEvent.press(screen.getByText('For Rohan'));
  // The list is emptied as soon as the patient changes, and an empty text also differs from the
  // first one. Both checks are needed to know that the next patient's products have come.
  await waitFor(() => {
    expect(recommended()).not.toBe('');
    expect(recommended()).not.toBe(first);
  });
});

test('promises no cashback any more once the plan gives none', async () => {
  await show('9800000512');
  const cashback = () => store.getState().orvanaMembership.orvanaCashback;
  // The store may still hold the cashback of an earlier page.
  await waitFor(() => expect(recommended()).not.toBe(''));
  expect(cashback()).toMatchObject({ PHARMA: expect.any(Number) });
  const { medicineHomePageApiResponse: answer } = store.getState().pharmacyHomepage;
  // The key must be present with null: `useRecommendations` leaves the cashback alone when the
  // answer lacks the key.
  const changed = { ...answer, GetCashbackDetailsOfPlanById: null };
  await act(() => store.dispatch(pharmacyHomepageActions.setMedicineHomePageApiResponse(changed)));
  expect(cashback()).toBeNull();
});

test('reads the addresses anew when it opens, unless the cart goes to one of them', async () => {
  // An empty list counts as one already read, so `begin` in `usePharmacyHomePlace` goes on to
  // `loadAddresses`; with no list at all it would return early.
  await act(() => store.dispatch(pharmacyHomepageActions.setAddresses([])));
  await show('9700000513');
  await waitFor(() => expect(store.getState().pharmacyHomepage.addresses).not.toEqual([]));
});

async function deliverTo(pincode: string) {
  await userEvent.press(await screen.findByText('Enter Delivery Pincode'));
  await userEvent.type(await screen.findByLabelText('Pincode'), pincode);
  await userEvent.press(screen.getByText('APPLY'));
}

test('where nothing is delivered the nearest pharmacy can be called, and a failed call tried again', async () => {
  await show('9733500511');
  // Without an unserved pincode the message is empty, and the query trims the blank after the
  // colon.
  await userEvent.press(await screen.findByText('Place:'));
  await deliverTo('682024');
  await screen.findByText('Place: Services unavailable. Change delivery location.');

  // The lookup of the pharmacy still works, so its number is known and only the call fails.
  cutOff('exotel');
  await userEvent.press(await screen.findByText('CALL THE NEAREST PHARMACY'));
  await screen.findByText('We could not connect to the pharmacy now. Please try later.');
  globalThis.fetch = send;
  // Confirming the failure brings back the offer with the same number, with no second lookup.
  await userEvent.press(screen.getByText('OK, GOT IT'));
  await userEvent.press(await screen.findByText('CALL THE NEAREST PHARMACY'));
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  // Neither the offer nor the failure message is left once the call has gone through.
  expect(screen.queryByText(/covered|connect/)).toBeNull();

  // Who has been elsewhere meanwhile is offered it again.
  await userEvent.press(screen.getByText(/^Place/));
  // A served place empties the unserved pincode, which makes `useNearestPharmacy` forget whom it
  // has told of what. Without this stop the second 682024 would count as told and bring no offer.
  await deliverTo('500033');
  await userEvent.press(await screen.findByText('Place:'));
  await deliverTo('682024');
  await userEvent.press(await screen.findByText('CHANGE THE ADDRESS'));
  expect(await screen.findByText('Select delivery location')).toBeOnTheScreen();
});

test('recommends only what is enabled, and nothing while there is little of it', () => {
  // The price is 100 throughout, so a special price of 80 is a reduction and one of 100 is none.
  const product = (type: string, status = 'Enabled', special = 80) => ({
    ...{ productSku: 'S', productName: 'N', productImage: null, productPrice: 100, isPrescriptionNeeded: 0 },
    ...{ mou: '1', urlKey: 'n', MaxOrderQty: 5, categoryName: '', status, type_id: type },
    productSpecialPrice: special,
  });
  const answer = (products: ReturnType<typeof product>[]) => ({
    getRecommendedProductsList: { recommendedProducts: products },
  });
  const types = ['fmcg Pharma', 'Fmcg', 'xpl', 'other'];
  const products = types.map((type) => product(type));
  // Four enabled products and a disabled one leave four, below the least of five, so nothing is
  // recommended.
  expect(recommendedIn(answer([...products, product('pl', 'disabled')]))).toEqual([]);
  // The status is compared without regard to case, so the fifth product now counts and the row
  // appears.
  const shown = recommendedIn(answer([...products, product('pl', 'ENABLED', 100)]));
  // The first of PHARMA, FMCG and PL found in the text wins: `fmcg Pharma` becomes PHARMA although
  // it contains both, `xpl` becomes PL, and `other` gets an empty type.
  expect(shown.map((one) => one.type_id)).toEqual(['PHARMA', 'FMCG', 'PL', '', 'PL']);
  expect(shown.map((one) => one.special_price)).toEqual([80, 80, 80, 80, '']);
});
