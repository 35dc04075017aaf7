/*
 * Tests the suggestions from the hook that loads them to the cards that show them. Page calls
 * useSuggestions for one item and city and draws the cards from its answer, inside a real cart
 * provider. The cart and the suggestions of the latest render are copied into cart and found, so a
 * test can press what is on the screen and then check the data behind it.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { useEffect } from 'react';
import * as content from '@/api/content';
import { AppRoutes } from '@/common/routes';
import {
  DiagnosticsCartProvider,
  useDiagnosticsCart,
  type DiagnosticsCart,
} from '@/providers/DiagnosticsCart';
import { passTime } from '../../../../../jest/passTime';
import { disturb } from '../../../../../jest/showScreen';
import { showWidget, toldBy, whereItLed } from '../../../../../jest/showWidget';
import type { Suggestions } from '../types';
import { TestDetailsRecommendationCards } from './TestDetailsRecommendationCards';
import { useSuggestions } from './useSuggestions';

const BLOOD_COUNT = 101;
const HYDERABAD = 9;

/**
 * Both are filled by Page, so a test must wait for something on the screen before it reads them.
 */
let cart: DiagnosticsCart;
let found: Suggestions;

function Page() {
  const labTestCart = useDiagnosticsCart();
  const suggestions = useSuggestions({ itemId: BLOOD_COUNT, cityId: HYDERABAD });
  // Without a list of dependencies this runs after each render of Page, which keeps the two
  // variables current.
  useEffect(() => {
    cart = labTestCart;
    found = suggestions;
  });
  // The same fallback as in use: top booked items stand in when nothing is frequently booked. The
  // heading given below is what the first test expects as the section's name.
  const { frequentlyBooked, topBooked } = suggestions;
  return (
    <TestDetailsRecommendationCards
      diagnosticWidgetData={frequentlyBooked.length ? frequentlyBooked : topBooked}
      widgetHeading="Your search"
    />
  );
}
const App = () => (
  <DiagnosticsCartProvider>
    <Page />
  </DiagnosticsCartProvider>
);
/**
 * The cart's items are put into storage as JSON before the app is shown, so the provider starts
 * with them.
 */
const show = (mobile: string, cartItems: object[] = []) =>
  showWidget(mobile, App, [AppRoutes.TestDetails], { diagnosticsCartItems: JSON.stringify(cartItems) });

const idsOf = (items: readonly { itemId?: unknown }[]) => items.map(({ itemId }) => itemId);
const cards = () => screen.findAllByTestId('button-recommendationCard');

test('offers priced tests beside the item, which go into the cart and open above it', async () => {
  const mobile = '9800000476';
  await show(mobile);
  // The first card belongs to the first item of the list, so name and card can be used together.
  const [card] = await cards();
  const [first] = found.frequentlyBooked;
  const name = first!.itemTitle!;
  // The button's name includes the item's, which proves that the right card's control was found.
  await fireEvent.press(within(card!).getByRole('button', { name: `ADD TO CART ${name}` }));
  await toldBy(mobile, 'Diagnostic add to cart', {
    'Item Id': String(first!.itemId),
    'Section name': 'Your search',
  });
  // The cart keeps the id as text, while the inclusions keep it as it came.
  expect(cart.cartItems).toMatchObject([{ id: String(first!.itemId), inclusions: [first!.itemId] }]);
  const remove = await screen.findByRole('button', { name: `REMOVE ${name}` });
  passTime();
  await fireEvent.press(remove);
  expect(cart.cartItems).toEqual([]);

  // The name is a button too and opens the item's page, with the origin and heading among its
  // parameters.
  await fireEvent.press(screen.getByRole('button', { name }));
  expect(await whereItLed()).toEqual([
    AppRoutes.TestDetails,
    expect.objectContaining({ itemId: first!.itemId, comingFrom: 'TestDetails', widgetTitle: 'Your search' }),
  ]);

  // The packages load apart from the cards, so seeing a card does not mean that they have arrived.
  await waitFor(() => expect(found.arePackagesLoading).toBe(false));
  const [related] = found.relatedPackages;
  // The package must contain the page's item as one of its tests, under the incItemId that
  // relatedItems fills.
  expect(related).toMatchObject({
    inclusionData: expect.arrayContaining([{ incItemId: BLOOD_COUNT }].map(expect.objectContaining)),
  });
  // Being a test inside a package is fine, but the item itself must not be among the suggestions.
  expect(idsOf([...found.relatedPackages, ...found.relatedTests])).not.toContain(BLOOD_COUNT);
  await waitFor(() => expect(found.widgets[0]?.diagnosticWidgetData?.[0]?.diagnosticPricing).toBeTruthy());
});

test('leaves out what is in the cart, and falls back on what is booked most', async () => {
  // The failed request makes loadFrequentlyBooked give undefined, which is what sets off the load
  // of top booked items.
  disturb('getDiagnosticItemRecommendations', 'noConnection');
  await show('9800000477', [{ id: '105', isSelected: true }]);
  await cards();
  expect(found.frequentlyBooked).toEqual([]);
  // The exact list is compared, order included, so item 105 from the cart would break it if it
  // slipped through.
  expect(idsOf(found.topBooked)).toEqual([201, 206, 108]);
});

test('keeps the order in which the content service lists its widgets', async () => {
  const widgets = ['First', 'Second'].map((diagnosticWidgetTitle) => ({
    diagnosticWidgetTitle,
    diagnosticWidgetData: [{ itemId: 104 }],
  }));
  // The widgets are one level deeper than they look: loadWidgets takes the first entry of the
  // inner data, and that entry is the whole list.
  const answer = { data: { success: true, data: [widgets] } };
  jest.spyOn(content, 'getDiagnosticHomePageWidgets').mockResolvedValue(answer as never);
  await show('9800000478');
  // Widgets appear once their prices have been dealt with, so the order is checked after both are
  // there.
  await waitFor(() => expect(found.widgets).toHaveLength(2));
  expect(found.widgets.map(({ diagnosticWidgetTitle }) => diagnosticWidgetTitle)).toEqual([
    'First',
    'Second',
  ]);
});
