/*
 * Runs the whole lab-test page, with its cart, against test services and follows what a user sees
 * and taps. The first test walks through the banners and categories and ends with a booking; the
 * others cover recommendations, a failed load of the sections and a failed load of the prices.
 * Failures are made by replacing `fetch` or by disturbing one named query, and this must happen
 * before the page is shown.
 */
import { screen, userEvent, within } from '@testing-library/react-native';
import { useEffect } from 'react';
import { tellNews } from '@/common/news';
import { AppRoutes } from '@/common/routes';
import { AppConfig, updateAppConfig } from '@/config/AppConfig';
import { DiagnosticsCartProvider, useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { disturb } from '../../../../../jest/showScreen';
import { showWidget, toldBy, whereItLed } from '../../../../../jest/showWidget';
import { Tests } from '../Tests';

/**
 * Lets a test read the cart from outside React; it holds the value of the latest render.
 */
let cart: ReturnType<typeof useDiagnosticsCart>;
function Page() {
  const current = useDiagnosticsCart();
  // Without a list of dependencies the effect runs after each render, so `cart` does not fall
  // behind.
  useEffect(() => {
    cart = current;
  });
  return <Tests />;
}
const App = () => (
  <DiagnosticsCartProvider>
    <Page />
  </DiagnosticsCartProvider>
);

/**
 * Just the screens to which the taps in this file lead.
 */
const { TestDetails, TestListing, CovidScan, DealPageWebView, WelvioWebView, AddPatients } = AppRoutes;
const routes = [TestDetails, TestListing, CovidScan, DealPageWebView, WelvioWebView, AddPatients];
const hyderabad = { city: 'Hyderabad', pincode: '500033', latitude: 17.4326, longitude: 78.4071 };
/**
 * The location is stored before the page shows, so the page starts with a known city.
 */
const show = (mobile: string) =>
  showWidget(mobile, App, routes, { diagnosticLocation: JSON.stringify(hyderabad) });

/**
 * The configured item is the base, and only the fields that matter here are replaced. The change
 * is made once, when the file loads, and holds for all its tests.
 */
const [usual] = AppConfig.Configuration.DIAGNOSTICS_HOME_TOP_ITEM_DETAILS.topItemDetails;
updateAppConfig('DIAGNOSTICS_HOME_TOP_ITEM_DETAILS', {
  topItemDetails: [{ ...usual!, cityId: 9, itemId: 101, isCardVisible: true }],
});

/**
 * Kept before a test replaces it: the replacements pass requests on to `send`, as calling
 * `globalThis.fetch` would call themselves without end.
 */
const send = globalThis.fetch;
// Runs after a failed test too, so a replaced `fetch` cannot leak into the next one.
afterEach(() => {
  globalThis.fetch = send;
});

test('leads from what is on offer to the tests, and puts the featured one into the cart', async () => {
  const mobile = '9700000711';
  let reportQuestions = 0;
  // Counts the questions about report times by looking for the name of the query in the body, and
  // lets every request through unchanged.
  globalThis.fetch = async (address, init) => {
    if (String(init?.body).includes('getConfigurableReportTAT')) reportQuestions += 1;
    return send(address, init);
  };
  await show(mobile);
  // This heading tells that the sections have arrived, which is why the first press can use
  // `getAll`. Later presses follow a return to the page and have to wait with `findAll`.
  await screen.findByText('POPULAR HEALTH PACKAGES');
  const user = userEvent.setup();

  await user.press(screen.getAllByLabelText('Full Body Check-up')[0]!);
  expect(await whereItLed()).toEqual([TestDetails, { itemId: '201', comingFrom: 'Tests' }]);
  await toldBy(mobile, 'Diagnostic home page banner clicked', {
    position: 1,
    itemId: 201,
    City: 'Hyderabad',
  });

  await user.press((await screen.findAllByLabelText('Your first lab test?'))[0]!);
  // The address depends on the environment, so only its end is compared.
  expect(await whereItLed()).toEqual([CovidScan, { covidUrl: expect.stringMatching(/\/site\/faq$/) }]);
  await user.press((await screen.findAllByLabelText('Radiology'))[0]!);
  expect(await whereItLed()).toEqual([
    WelvioWebView,
    expect.objectContaining({ covidUrl: expect.stringMatching(/radiology\?source=/), source: 'radiology' }),
  ]);
  await user.press((await screen.findAllByLabelText('Deal of the Week'))[0]!);
  expect(await whereItLed()).toEqual([DealPageWebView, expect.objectContaining({ dealId: 'vitamins' })]);
  await user.press((await screen.findAllByLabelText('Health Packages'))[0]!);
  // Compared in full, so an extra parameter would fail here; the city goes along as text.
  expect(await whereItLed()).toEqual([
    TestListing,
    { movedFrom: 'deeplink', widgetName: 'popular-health-packages', cityId: '9' },
  ]);

  await user.press((await screen.findAllByLabelText('Thyroid'))[0]!);
  expect(await whereItLed()).toEqual([
    TestListing,
    expect.objectContaining({ widgetName: 'Thyroid', cityId: '9' }),
  ]);
  await user.press(await screen.findByLabelText('X-rays & scans'));
  expect(await whereItLed()).toEqual([
    WelvioWebView,
    expect.objectContaining({ covidUrl: expect.stringMatching(/^http.*\/lab-tests\/radiology$/) }),
  ]);

  // Waits for the report time of the featured item, so that its question has surely been asked
  // before the count is checked.
  await screen.findByText('Report within 12 hours of visit');
  // Each return draws the page anew, but what it knows stays.
  expect(reportQuestions).toBe(1);
  await user.press(screen.getByTestId('button-BOOK NOW'));
  expect(await whereItLed()).toEqual([AddPatients, { movedFrom: 'Homepage' }]);
  // The array must have exactly one entry, so a second item in the cart would fail; of the item
  // itself just these two fields count.
  expect(cart.cartItems).toMatchObject([{ id: '101', gender: 'ALL' }]);
});

test('counts the tests of what it recommends, and reports whose section they stand in', async () => {
  // Each test has a user of its own, and `toldBy` is asked for the events of that user.
  const mobile = '9700000714';
  await show(mobile);
  await toldBy(mobile, 'Diagnostic home page recommendations viewed', {
    drupalCount: 1,
  });
  const name = 'Kidney Function Test (KFT)';
  // The name could stand on more than one kind of card, so the search goes through the item cards
  // and keeps the one that holds the label.
  const card = screen.getAllByTestId('button-itemCard').find((one) => within(one).queryByLabelText(name))!;
  expect(within(card).getByText('1 test included')).toBeOnTheScreen();
  await userEvent.press(within(card).getByLabelText(name));
  await toldBy(mobile, 'Diagnostic home page widgets clicked', {
    'Section Name': 'Recommended for You',
  });
});

test('without the content service the page says so, and loads when asked again', async () => {
  // Only requests for the sections fail, with the `TypeError` that `fetch` gives when there is no
  // network; the rest of the page loads as usual.
  globalThis.fetch = async (address, init) => {
    if (String(address).includes('getwidgets')) throw new TypeError('Network request failed');
    return send(address, init);
  };
  await show('9700000712');
  const retry = await screen.findByTestId('button-RETRY');
  expect(screen.getByText("Uh oh.. could't load!")).toBeOnTheScreen();
  // Must come before the press, or the second attempt would fail like the first.
  globalThis.fetch = send;
  await userEvent.press(retry);
  await screen.findByText('POPULAR HEALTH PACKAGES');
  // `queryBy` gives null where `getBy` would throw, which makes it the one to use for something
  // that must be gone.
  expect(screen.queryByTestId('button-RETRY')).toBeNull();
});

test('tests stay on the page where their prices cannot be had, and get them once the connection is back', async () => {
  // Disturbs the pricing query alone and returns the function that ends the disturbance.
  const reconnect = disturb('findDiagnosticsWidgetsPricing', 'noConnection');
  await show('9700000713');
  await screen.findByText('Something went wrong, please try again after sometime');
  expect(screen.getAllByTestId('button-packageCard').length).toBeGreaterThan(0);
  // What is recommended has prices of its own.
  expect(screen.queryByLabelText('ADD TO CART Full Body Check-up')).toBeNull();
  // The retry card belongs to failed sections, and here the sections did load.
  expect(screen.queryByTestId('button-RETRY')).toBeNull();
  // The connection is restored before the news is told, because the news is what makes the page
  // ask for prices again.
  reconnect();
  tellNews();
  // This label was absent above, so its arrival shows that the prices have come without a tap by
  // the user.
  await screen.findByLabelText('ADD TO CART Full Body Check-up');
});
