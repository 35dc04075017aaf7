/*
 * Plays the home search from typing to the screens it opens, with the page inside SearchablePage
 * standing in for home. Requests go through a wrapped fetch that notes which texts the lab test
 * and doctor searches ask about, and that can hold back the answers about one text. The tests
 * check where each result leads, which events are reported, that late answers are dropped, and
 * what happens on cancel, on failure and when the search is switched off.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { tellNews } from '@/common/news';
import { AppRoutes } from '@/common/routes';
import { disturb } from '../../../../jest/showScreen';
import { Text } from '@/components/ui/Text';
import { updateAppConfig } from '@/config/AppConfig';
import { showWidget, toldBy, whereItLed } from '../../../../jest/showWidget';
import { SearchablePage } from './SearchablePage';

const Home = () => (
  <DiagnosticsCartProvider>
    <SearchablePage>
      <Text>The page</Text>
    </SearchablePage>
  </DiagnosticsCartProvider>
);

const field = () => screen.getByTestId('textInput-search');
const type = (text: string) => fireEvent.changeText(field(), text);
/**
 * Waits for the label to appear, so a press can directly follow a search whose answer is still on
 * its way.
 */
const press = async (name: string) => fireEvent.press(await screen.findByLabelText(name));

const send = globalThis.fetch;
let asked: string[] = [];
/** Answers about this text wait until the gate opens. */
let held = '';
/**
 * A promise opens only once, so a single test in this file can hold answers back.
 */
const gate = Promise.withResolvers<void>();
let underWay = 0;

beforeEach(() => {
  asked = [];
  globalThis.fetch = async (address, init) => {
    const body = String(init?.body);
    const text = /"(?:keyword|searchText)":"([^"]+)"/.exec(body)?.[1];
    // Saving a recent search also carries a searchText, but names neither operation, so it passes
    // through without being noted.
    if (!text || !/searchDiagnosticItem|getDoctorList/.test(body)) return send(address, init);
    asked.push(text);
    const answer = await send(address, init);
    if (text !== held) return answer;
    const found = await answer.text();
    // Counted only after the real answer has been read, so a test knows that it is waiting at the
    // gate and no longer on the network.
    underWay += 1;
    await gate.promise;
    // The body was used up by text(), so a new response carries it on with the status and headers
    // of the first.
    return new Response(found, answer);
  };
});
afterEach(() => {
  globalThis.fetch = send;
});

test('one text finds medicines, lab tests, doctors and a speciality, and each leads to its place', async () => {
  const mobile = '9805100035';
  const { MedicineSearchListing, TestDetails, SearchTestScene, DoctorDetails, DoctorSearchListing } =
    AppRoutes;
  const consultHome = AppRoutes.ConsultHomeScreen;
  const places = [MedicineSearchListing, TestDetails, SearchTestScene, DoctorDetails, consultHome];
  await showWidget(mobile, Home, [...places, DoctorSearchListing]);
  await fireEvent(field(), 'focus');
  expect(screen.queryByText('The page')).toBeNull();
  expect(screen.queryByTestId('button-cart')).toBeNull();

  await type('thyroid');
  await press('thyroid');
  expect(await whereItLed()).toEqual([
    MedicineSearchListing,
    { searchText: 'thyroid', navSrcForSearchSuccess: 'Searchbar' },
  ]);
  await press('Thyroid Profile (T3, T4, TSH), Total Tests - 3');
  expect(await whereItLed()).toEqual([
    TestDetails,
    {
      itemId: expect.any(Number),
      source: 'Homepage Search',
      comingFrom: 'TabBar',
    },
  ]);
  await press('View All Results In Lab Tests');
  expect(await whereItLed()).toEqual([SearchTestScene, { searchText: 'thyroid', movedFrom: 'Home page' }]);

  await fireEvent.press((await screen.findAllByLabelText(/^Dr\. .*, Endocrinologist$/))[0]!);
  expect(await whereItLed()).toEqual([DoctorDetails, { doctorId: expect.any(String) }]);
  // The symptoms win over the speciality's display name as second line, hence "weight gain" and
  // not "Endocrinologist".
  await fireEvent.press(screen.getByLabelText(/^Endocrinology, weight gain/));
  expect(await whereItLed()).toEqual([
    DoctorSearchListing,
    expect.objectContaining({ specialityId: expect.any(String), specialities: ['Endocrinologist'] }),
  ]);
  // The speciality row leaves an empty place in the list of doctors, so three names are followed
  // by a closing comma.
  await toldBy(mobile, 'Option from search bar clicked', {
    Keyword: 'thyroid',
    Vertical: 'Consult',
    'Consult Search Suggestion Doctors': expect.stringMatching(/^Dr\. .*,Dr\. .*,Dr\. .*,$/),
  });
  await press('View All Results In Consult');
  expect(await whereItLed()).toEqual([consultHome, { searchText: 'thyroid' }]);
  await toldBy(mobile, 'Homepage Search Bar Query Input', {
    Keyword: 'thyroid',
    Status: 'Success',
    'Search Result Successful': 'Yes',
  });

  await press('Clear the search');
  await screen.findByText('RECENT SEARCHES');
  // This is now the row under recent searches. Pressing it puts its text into the field as if it
  // had been typed.
  await press('thyroid');
  expect(field().props.value).toBe('thyroid');
  await press('Cancel');
  screen.getByText('The page');
  screen.getByTestId('button-cart');
});

test('a fast typist never sees the answer to an older text', async () => {
  await showWidget('9805100036', Home);
  held = 'cardio';
  await type('cardio');
  // From the laboratory and from the doctors.
  await waitFor(() => expect(underWay).toBe(2));
  // These follow each other faster than the pause before a search, so only the last one may be
  // asked about.
  for (const text of ['skin r', 'skin ra', 'skin']) await type(text);
  await screen.findAllByLabelText(/, Dermatologist$/);
  // The answers about the older text arrive only now, after those for "skin" are on the screen,
  // and must not replace them.
  await act(async () => gate.resolve());
  expect(screen.queryByLabelText(/Cardiologist/)).toBeNull();
  // Each text is asked about twice, once for lab tests and once for doctors, so sets are compared.
  expect(new Set(asked)).toEqual(new Set(['cardio', 'skin']));
});

test('a cancelled search asks nothing, and blanks that say nothing are not taken', async () => {
  await showWidget('9805100037', Home);
  jest.useFakeTimers();
  await type(' ');
  // A refused text leaves the field as it was: a lone blank gives nothing, and a second blank
  // after "knee " is dropped.
  expect(field().props.value).toBe('');
  await type('knee ');
  await type('knee  ');
  expect(field().props.value).toBe('knee ');
  await press('Cancel');
  // Twice the pause of 500 ms, so a search that had survived the cancel would have gone out by
  // now.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(asked).toEqual([]);
  screen.getByText('The page');

  // The same wait without a cancel does ask, which shows that the empty list above came from
  // cancelling.
  await type('knee');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(asked).toContain('knee');
  jest.useRealTimers();
});

test('the back key is reported while a search is open, also from the page that it has led to', async () => {
  const mobile = '9805100057';
  await showWidget(mobile, Home, [AppRoutes.MedicineSearchListing]);
  await type('thyroid');
  await press('thyroid');
  await screen.findByText('Elsewhere');
  // The medicine list is on top at this moment, while home is still mounted below it and
  // listening.
  await act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  await toldBy(mobile, 'Search bar clicked', { 'Page name': 'HomePage' });
});

test('a search ends when the operator takes the search away', async () => {
  await showWidget('9805100039', Home);
  await type('knee');
  expect(screen.queryByText('The page')).toBeNull();
  await act(async () => updateAppConfig('SHOW_SEARCH_BAR_HOMEPAGE', false));
  screen.getByText('The page');
  screen.getByTestId('button-cart');
  // The configuration outlives this test, and the next one needs the search bar again.
  await act(async () => updateAppConfig('SHOW_SEARCH_BAR_HOMEPAGE', true));
});

test('a line of business that fails leaves the others alone, and is searched again with the connection', async () => {
  await showWidget('9805100038', Home);
  const reconnect = disturb('searchDiagnosticItem', 'noConnection');
  await type('thyroid');
  await screen.findAllByLabelText(/, Endocrinologist$/);
  await screen.findByText('The search could not be finished.');
  // A failed line is not an empty one, so nothing may claim that there were no results.
  expect(screen.queryByText('No Results Found')).toBeNull();

  // The connection has to be back before the news is told, since the news is what starts the
  // search again.
  reconnect();
  tellNews();
  await screen.findByText('Thyroid Profile (T3, T4, TSH)');
});
