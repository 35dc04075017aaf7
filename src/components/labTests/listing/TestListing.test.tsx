/*
 * Drives the whole listing page through its visible controls, from opening it with route params to
 * the events it reports and the pages it leads to. Screen mounts the page and hands its navigation
 * and common data to the tests, which use them to change params or location from outside. Answers
 * of the services are replaced where a case needs it, and must be replaced before the page opens,
 * as it loads on mounting.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { useEffect } from 'react';
import { AppRoutes } from '@/common/routes';
import { answerTo } from '../../../../jest/answerTo';
import { useAppCommonData, type AppCommonData } from '@/providers/AppCommonData';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { disturb } from '../../../../jest/showScreen';
import { showWidget, toldBy, whereItLed } from '../../../../jest/showWidget';
import { widgetsOfHome } from './loads';
import { TestListing } from './TestListing';

const { TestDetails, TestWidgetListing, Tests, TestPreviousOrders } = AppRoutes;

/**
 * Both are filled by Screen once it is mounted, so they can be used only after open.
 */
let navigation: NavigationProp<Record<string, object>>;
let common: AppCommonData;

function Screen() {
  const current = useNavigation<typeof navigation>();
  const currentCommon = useAppCommonData();
  // Without dependencies this runs after each commit of Screen, so that common holds the newest
  // value and a waitFor on it sees changes.
  useEffect(() => {
    navigation = current;
    common = currentCommon;
  });
  return (
    <DiagnosticsCartProvider>
      <TestListing />
    </DiagnosticsCartProvider>
  );
}
const open = (mobile: string, params: object) =>
  showWidget(mobile, Screen, [TestDetails, TestWidgetListing], undefined, params);

/**
 * Waits for the control to appear, so a press may directly follow a step that loads something or
 * opens a sheet.
 */
const press = async (name: string | RegExp, role: 'button' | 'radio' | 'checkbox' | 'link' = 'button') =>
  fireEvent.press(await screen.findByRole(role, { name }));
/**
 * The names in the order of the screen. It throws while there are no cards, which waitFor takes as
 * a reason to try again.
 */
const names = () =>
  screen
    .getAllByRole('button', { name: /^ADD TO CART/ })
    .map((control) => String(control.props.accessibilityLabel).replace('ADD TO CART ', ''));

test('lists the tests of a category, sorted as the user wants, and tells of it', async () => {
  const mobile = '9700000691';
  // The same widget that the home would pass on, so the page gets its category from data and
  // widgetName together.
  const categories = (await widgetsOfHome(9)).find((one) => one.diagnosticWidgetType === 'category_scroll');
  await open(mobile, { movedFrom: Tests, data: categories, widgetName: 'Diabetes', cityId: 9 });
  await screen.findByText('DIABETES TESTS (4)');
  // The list is of one category already and offers no narrowing to others.
  expect(screen.queryByRole('button', { name: 'Category' })).toBeNull();
  await press('Sort');
  await press('Price');
  await press('High to Low', 'radio');
  await press('DONE');
  // From the dearest to the cheapest.
  expect(names()).toEqual([
    'HbA1c',
    'Glucose Tolerance Test (GTT)',
    'Glucose, After a Meal',
    'Glucose, Fasting',
  ]);
  await toldBy(mobile, 'Diagnostics sort and filter applied', {
    Type: 'Sort',
    'Sort type': 'Price',
    'No of results': 4,
    'Section name': 'Diabetes',
  });
  // The link in the trail must hand back the widget it came with, or the page of categories would
  // have nothing to show.
  await press('Tests By Health Concern', 'link');
  expect(await whereItLed()).toMatchObject([TestWidgetListing, { data: categories, cityId: 9 }]);
});

test('shows more, narrows to a category, and forgets both', async () => {
  await open('9700000692', { movedFrom: Tests, widgetName: 'Recommended for You', cityId: 9 });
  await screen.findByText('RECOMMENDED FOR YOU PACKAGES (3)');
  // Two of the three packages are shown at first, and four tests, which makes 6 cards; after the
  // press there are 7.
  expect(names()).toHaveLength(2 + 4);
  await press('Load More Packages');
  expect(names()).toHaveLength(3 + 4);

  await press('Category');
  await press('Liver', 'checkbox');
  await press('DONE');
  await screen.findByText('RECOMMENDED FOR YOU TESTS (1)');
  await press('CLEAR ALL: FILTERS & SORT');
  // Six again and not seven: clearing also folds the packages that were unfolded before the
  // filter.
  expect(names()).toHaveLength(2 + 4);
});

test('knows from the back end what a package holds where the content service is silent', async () => {
  const data = {
    diagnosticWidgetTitle: 'Checks',
    diagnosticWidgetData: [{ itemId: 201, itemTitle: 'All' }],
  };
  const restore = answerTo('/v2/diagnostic-list/', async () => Response.json({ success: true, data }));
  // Neither data nor a city is passed, so the list has to be found by its name alone.
  await open('9700000689', { movedFrom: 'deeplink', widgetName: 'checks' });
  await screen.findByText('CHECKS PACKAGES (1)');
  restore();
  // The answer above holds just an id and a title, so the 49 cannot come from it.
  expect(screen.getByText(/^Total Tests : 49$/i)).toBeOnTheScreen();
});

test('puts what suits the user into a list of recommendations, whatever its link is called', async () => {
  const data = {
    diagnosticWidgetTitle: 'Recommended for You',
    diagnosticWidgetData: [{ itemId: 201, itemTitle: 'All' }],
  };
  const restore = answerTo('/v2/diagnostic-list/', async () => Response.json({ success: true, data }));
  // The link says "picks"; it is the title in the answer that makes this a list of
  // recommendations.
  await open('9800000689', { movedFrom: 'deeplink', widgetName: 'picks' });
  // The answer has a single item, so a second name proves that others were added.
  await waitFor(() => expect(names().length).toBeGreaterThan(1));
  // Their cards count the tests, as those of the lab-test home do, not what these measure.
  const lipids = screen.getByLabelText('ADD TO CART Lipid Profile').parent!;
  expect(within(lipids).getByText('1 test included')).toBeOnTheScreen();
  screen.getByText('Total Tests : 3');
  expect(screen.getAllByTestId('dateToShow0')[0]).toHaveTextContent('Glucose, Fasting');
  restore();
});

/**
 * The back end's answer with the given items. Called with none, it is a successful answer with an
 * empty list, unlike a lost connection.
 */
const priced = (...diagnostics: object[]) => ({
  data: { findDiagnosticsByItemIDsAndCityID: { diagnostics } },
});
/**
 * A price that exists but is not active, which must count as no price at all.
 */
const ended = { groupPlan: 'ALL', mrp: 100, price: 90, status: 'inactive' };

// Four different causes end in the same message. The first needs no changed answer, as the name
// itself leads nowhere.
test.each([
  ['a name that nobody knows', 'nothing-like-this', undefined],
  ['tests that a city does not have', 'diabetes', () => priced()],
  ['tests that are sold no more', 'diabetes', () => priced({ itemId: 103, diagnosticPricing: [ended] })],
  ['tests whose prices are lost', 'diabetes', 'noConnection' as const],
])('has nothing to list for %s', async (_, widgetName, answer) => {
  if (answer) disturb('findDiagnosticsByItemIDsAndCityID', answer);
  await open('9700000694', { movedFrom: 'deeplink', widgetName });
  expect(await screen.findByText(/we do not have any diagnostic/)).toBeOnTheScreen();
});

test('stays as it is when the user tells where they live', async () => {
  await open('9700000696', { movedFrom: 'deeplink', widgetName: 'diabetes' });
  await screen.findByText('DIABETES TESTS (4)');
  await press('Top Deals');
  // The page was opened without a city, and the location brings one. The chosen "Top Deals" is
  // state of the page, so it would be lost if the page were mounted anew.
  await act(async () => common.setDiagnosticLocation({ latitude: 17.41, longitude: 78.43 }));
  await waitFor(() => expect(common.diagnosticServiceabilityData?.cityId).toBeTruthy());
  expect(screen.getByRole('button', { name: 'Top Deals' })).toBeSelected();
});

test('begins anew when another list takes its place', async () => {
  const booked = (itemId: number, itemName: string) => ({
    itemId,
    itemName,
    diagnosticPricing: [{ groupPlan: 'ALL', mrp: 100, price: 90, status: 'active' }],
  });
  await open('9700000695', {
    movedFrom: TestPreviousOrders,
    widgetName: 'FREQUENTLY BOOKED ITEMS',
    data: [booked(101, 'Blood Count'), booked(103, 'HbA1c')],
  });
  await screen.findByText('FREQUENTLY BOOKED TESTS (2)');
  await press('Top Deals');
  expect(screen.getByRole('button', { name: 'Top Deals' })).toBeSelected();
  await press('Blood Count');
  expect(await whereItLed()).toMatchObject([TestDetails, { itemId: 101, comingFrom: AppRoutes.TestListing }]);

  // setParams merges, so movedFrom and data stay and just widgetName differs. That is enough to
  // change the key of the page, and the selection made above is gone.
  await act(async () => navigation.setParams({ widgetName: 'PREVIOUSLY BOOKED TESTS & PACKAGES' }));
  await screen.findByText('PREVIOUSLY BOOKED TESTS (2)');
  expect(screen.getByRole('button', { name: 'Top Deals' })).not.toBeSelected();
});
