/*
 * Checks the offers screen as a user meets it, and the small functions that read ranks, discounts
 * and dates. The screen tests run against the local backend and the app's one store, so the cart
 * is emptied before each test and the hot sellers are cleared after it. Each of them signs in with
 * a number of its own, which keeps their reported events apart. Failures are staged by disturbing
 * single requests, and the tests then look at what stays on the screen.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { getMedicinePageWidgets } from '@/api/pharmacy';
import { settings } from '@/config/settings';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { resetPharmacyCart } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageActions } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import type { ReportedEvent } from '../../../../jest/reported';
import { disturb, showTo } from '../../../../jest/showScreen';
import { endDateText } from './coupons/endDate';
import { discountRange } from './deals/model';
import { sectionTitles } from './model';
import { SpecialOffersScreen } from './SpecialOffersScreen';

const Offers = () => (
  <DiagnosticsCartProvider>
    <SpecialOffersScreen />
  </DiagnosticsCartProvider>
);

beforeEach(() => act(() => void store.dispatch(resetPharmacyCart())));
afterEach(() => act(() => void store.dispatch(pharmacyHomepageActions.setMedicineHotSellersData(null))));

/**
 * A cart that has not been loaded counts as empty.
 */
const cart = () => store.getState().pharmacyCart.serverCartItems ?? [];

/**
 * Names of the products that can be added, in the order of the screen: 'Add to Cart X' gives 'X'.
 * It throws if there is no such button.
 */
const addable = () =>
  screen
    .getAllByTestId('button-addToCart')
    .map(({ props }) => String(props.accessibilityLabel).replace('Add to Cart ', ''));

test('puts deals into the cart, and tells only those of brands as added', async () => {
  const { data } = await getMedicinePageWidgets();
  const { setMedicineHotSellersData } = pharmacyHomepageActions;
  // The deals must be in the store before the screen is shown, since this test renders the offers
  // without the page that would load them.
  await act(() => void store.dispatch(setMedicineHotSellersData(data.hot_sellers ?? null)));
  const mobile = '9833900031';
  await showTo(mobile, Offers);
  await screen.findByText('TRENDING DEALS');
  await screen.findAllByTestId('button-productItem');
  // The last button belongs to the trending deals, the first one, pressed later, to the products
  // of a brand.
  await userEvent.press(screen.getAllByTestId('button-addToCart').at(-1)!);
  await waitFor(() => expect(cart()).toHaveLength(1));
  // Read before the press, because the button may change once its product is in the cart.
  const [name] = addable();
  await userEvent.press(screen.getAllByTestId('button-addToCart')[0]!);
  await waitFor(() => expect(cart()).toHaveLength(2));
  // Events arrive at the backend some time after the press, so it is asked again until they match.
  // The list must hold exactly one event, which also proves that the first product added was not
  // reported.
  await waitFor(async () => {
    const answer = await fetch(`${settings.localBackend}/dev/events?mobile=${mobile}`);
    const events = (await answer.json()) as ReportedEvent[];
    const added = events.filter((event) => event.name === 'Pharmacy Add to Cart');
    expect(added.map(({ data: told }) => told)).toEqual([
      expect.objectContaining({ 'Product name': name, 'Nav src': 'Special Offers' }),
    ]);
  });
});

test('the last products stay where those of another brand cannot be loaded', async () => {
  await showTo('9833900032', Offers);
  await screen.findAllByTestId('button-productItem');
  const second = screen.getAllByTestId('button-dealsByBrand')[1]!;
  // Remembered before the failure, to compare both with the list that stays and with the one that
  // replaces it.
  const before = addable();

  const restore = disturb('discount_percentage', 'noConnection');
  await userEvent.press(second);
  await screen.findByText(/Unable to fetch products right now/);
  expect(addable()).toEqual(before);
  // The connection must be back before the third brand is pressed, or its products could not take
  // the place of the old ones.
  restore();
  await userEvent.press(screen.getAllByTestId('button-dealsByBrand')[2]!);
  await waitFor(() => expect(addable()).not.toEqual(before));
});

test('shows the coupons in full, with their codes and terms, though other offers are missing', async () => {
  // The real function is kept before the spy replaces it; calling `globalThis.fetch` within the
  // mock would call the mock again without end.
  const { fetch } = globalThis;
  const lost = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((address, init) =>
      String(address).includes('specialoffer')
        ? Promise.reject(new TypeError('Network request failed'))
        : fetch(address, init),
    );
  await showTo('9833900033', Offers);
  await userEvent.press(await screen.findByText(/VIEW ALL \(6\) OFFERS/));
  // Of the six coupons five need a code and one does not, so there are also five buttons to copy
  // one.
  expect(screen.getAllByText(/^Valid till .* \| Use Code -/)).toHaveLength(5);
  screen.getByText(/^Valid till .* \| Code Not Required$/);
  expect(screen.getAllByTestId('button-copyCode')).toHaveLength(5);
  // Waiting for the message makes sure that the request has failed before the real `fetch`
  // returns.
  await screen.findByText(/Unable to fetch products right now/);
  lost.mockRestore();

  await userEvent.press(screen.getAllByTestId('button-copyCode')[1]!);
  await screen.findByLabelText(/, copied$/);
  await userEvent.press(screen.getAllByTestId('button-arrowDownUp')[0]!);
  await userEvent.press(screen.getByText('Read the Terms & Conditions'));
  await screen.findByText(/One coupon for each order/);
  await userEvent.press(screen.getByTestId('button-TermsPopup'));
  // `queryByText` gives null for a missing text, where `getByText` would throw.
  expect(screen.queryByText(/One coupon for each order/)).toBeNull();

  // This opens a second coupon beside the one opened above. With the list shortened only one of
  // the two is in view, and both are open again when it is shown in full, so folding the list does
  // not close them.
  await userEvent.press(screen.getAllByTestId('button-arrowDownUp')[4]!);
  await userEvent.press(screen.getByTestId('button-viewAllOffers'));
  expect(screen.getAllByText('Know Less ')).toHaveLength(1);
  await userEvent.press(screen.getByTestId('button-viewAllOffers'));
  expect(screen.getAllByText('Know Less ')).toHaveLength(2);
});

test('sections stand by their rank, and one of rank 0 is hidden', () => {
  const widgets = [
    { widgetTitle: 'Offers', widgetRank: '10' },
    { widgetTitle: 'DEALS BY CATEGORY', widgetRank: '9' },
    { widgetTitle: 'Carousel Banner', widgetRank: '0' },
  ];
  // Rank 10 comes before rank 9, the widget of rank 0 is gone, and the titles are in lower case.
  // Without any widgets there are five titles instead of none.
  expect(sectionTitles(widgets)).toEqual(['offers', 'deals by category']);
  expect(sectionTitles([])).toHaveLength(5);
});

// Only two numbers with one dash between them make a range, and '0-0' is kept as it is. One
// number, three numbers or words give the full range from 1 to 100.
test.each([
  ['5-25', { min: 5, max: 25 }],
  ['0-0', { min: 0, max: 0 }],
  ['15', { min: 1, max: 100 }],
  ['10-20-30', { min: 1, max: 100 }],
  ['some-more', { min: 1, max: 100 }],
])('the discount %s', (text, range) => expect(discountRange(text)).toEqual(range));

test('a coupon ends on a day that can be read', () => {
  // The time of day does not show in the text. The 12th tests the ending 'th', which a rule by the
  // last digit alone would get wrong, and text that is no date gives an empty string.
  expect(endDateText('2024-03-01T10:00:00')).toBe('1st March,2024');
  expect(endDateText('2024-03-12')).toBe('12th March,2024');
  expect([endDateText(''), endDateText('soon')]).toEqual(['', '']);
});
