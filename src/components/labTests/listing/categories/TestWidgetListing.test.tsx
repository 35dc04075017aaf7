/*
 * Renders the categories page inside a cart provider and checks what it shows and which params it
 * passes on when a tile is pressed. The cases cover its two sources: a link, which brings only a
 * name, and the page before, which hands over a whole section.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { answerTo, noConnection } from '../../../../../jest/answerTo';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { showWidget, whereItLed } from '../../../../../jest/showWidget';
import { TestWidgetListing } from './TestWidgetListing';

const Screen = () => (
  <DiagnosticsCartProvider>
    <TestWidgetListing />
  </DiagnosticsCartProvider>
);
const open = (mobile: string, params: object) =>
  showWidget(mobile, Screen, [AppRoutes.TestListing], undefined, params);
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

test('a link shows the categories of a section, and each leads to its tests', async () => {
  // The name arrives as a link carries it, with hyphens and an escaped space, and has to match the
  // section's title all the same.
  await open('9700000697', { movedFrom: 'deeplink', widgetName: 'tests-by-health%20concern' });
  await screen.findByText('TESTS BY HEALTH CONCERN');
  await press('Diabetes');
  expect(await whereItLed()).toMatchObject([
    AppRoutes.TestListing,
    // Without the section the listing would look for a section of that name.
    { widgetName: 'Diabetes', movedFrom: AppRoutes.Tests, data: { diagnosticWidgetType: 'category_scroll' } },
  ]);
});

// A list that lacks the name leaves the card its own text. An empty list counts as a failed load,
// so it reads like no connection.
test.each([
  ['that the city does not have', undefined, /we do not have any diagnostic/],
  ['that could not be looked for', noConnection, 'Something went wrong.'],
  ['of a city without any', () => Response.json({ success: true, data: [] }), 'Something went wrong.'],
])('a link to a section %s says so', async (_, answer, text) => {
  // The first case has no answer to replace, so `mend` stays undefined and is called optionally
  // below.
  const mend = answer && answerTo('getwidgets', answer);
  await open('9700000698', { movedFrom: 'deeplink', widgetName: 'nothing' });
  expect(await screen.findByText(text)).toBeOnTheScreen();
  mend?.();
});

test('shows the section that the page before has handed over', async () => {
  const data = {
    diagnosticWidgetTitle: 'Organs',
    diagnosticWidgetData: [{ itemId: 1, itemTitle: 'left_LUNG' }],
  };
  await open('9700000699', { movedFrom: AppRoutes.Tests, data, cityId: 9 });
  // The tile shows the formatted name, while the listing receives the raw `left_LUNG`.
  await press('Left lung');
  expect(await whereItLed()).toMatchObject([
    AppRoutes.TestListing,
    { widgetName: 'left_LUNG', movedFrom: AppRoutes.TestWidgetListing, data, cityId: 9 },
  ]);
});
