/*
 * Checks when the receiver is called: once with the categories of a home, and not at all when it
 * has none.
 */
import { fetchDiagnosticWidgets, storeCategoryWidget } from './widgets';

test('hands over the categories of the home', async () => {
  const receive = jest.fn();
  await fetchDiagnosticWidgets('9', receive);
  expect(receive).toHaveBeenCalledTimes(1);
  expect(receive).toHaveBeenCalledWith(
    expect.arrayContaining([expect.objectContaining({ itemTitle: 'Diabetes' })]),
  );
});

test('a home without categories leaves those that are known', () => {
  const receive = jest.fn();
  // A banner is no category grid; handing over an empty list would wipe what the caller has.
  storeCategoryWidget([{ diagnosticWidgetType: 'banner', diagnosticWidgetData: [] }], receive);
  expect(receive).not.toHaveBeenCalled();
});
