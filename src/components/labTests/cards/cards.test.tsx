/*
 * Drives the test and package cards through the screen, inside the cart provider, with sections
 * and prices loaded through the API calls. Cards renders nothing until useSection has joined both
 * answers, so the tests first wait for a card or button to appear. Two shared variables let them
 * look behind the screen: cart holds the provider's latest value, and went spies on navigation.
 * Both are set by effects in Cards and mean nothing before it is shown.
 */
import { useNavigation } from '@react-navigation/native';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { getDiagnosticHomePageWidgets } from '@/api/content';
import { AppRoutes } from '@/common/routes';
import { doubleTap } from '../../../../jest/doubleTap';
import { passTime } from '../../../../jest/passTime';
import { showTo } from '../../../../jest/showScreen';
import { toldBy } from '../../../../jest/showWidget';
import { useClient } from '@/graphql/client/context';
import { getDiagnosticWidgetPricing } from '@/graphql/calls/labTests';
import {
  DiagnosticsCartProvider,
  useDiagnosticsCart,
  type DiagnosticsCart,
} from '@/providers/DiagnosticsCart';
import { ItemCard, type ItemCardProps } from './ItemCard';
import { PackageCard } from './PackageCard';
import type { TestItem, TestWidget } from './types';

const HYDERABAD = 9;
const BLOOD_COUNT = 'Complete Blood Count (CBC)';

let cart: DiagnosticsCart;
let went: jest.SpyInstance;

/** The first section of a kind on the lab-test home, with its prices. */
function useSection(type: string) {
  const client = useClient();
  const [section, setSection] = useState<TestWidget>();
  useEffect(() => {
    void (async () => {
      const { data } = await getDiagnosticHomePageWidgets('diagnostic', HYDERABAD, 'Home');
      const widget = data.data?.find(({ diagnosticWidgetType }) => diagnosticWidgetType === type);
      // If no widget has this type, the list is empty and the cards still render, with no items.
      const items: TestItem[] = widget?.diagnosticWidgetData ?? [];
      const ids = items.map(({ itemId }) => Number(itemId));
      const priced = await getDiagnosticWidgetPricing(client, HYDERABAD, ids);
      const prices = priced.data.findDiagnosticsWidgetsPricing?.diagnostics ?? [];
      // Price fields are spread last and win over those of the widget. An item without a matching
      // price stays as it is, since spreading undefined adds nothing.
      setSection({
        ...widget,
        diagnosticWidgetData: items.map((item) => ({
          ...item,
          ...prices.find((price) => price?.itemId === item.itemId),
        })),
      });
    })();
  }, [client, type]);
  return section;
}

type CardsProps = Partial<ItemCardProps> & { type: 'list' | 'package' };

/**
 * The remaining props are spread after the section's own, so a test can replace the data, source
 * or screen. The section is still loaded first, even when a test brings its own data.
 */
function Cards({ type, ...props }: CardsProps) {
  const section = useSection(type);
  const labTestCart = useDiagnosticsCart();
  const navigation = useNavigation();
  // Without a dependency list this runs after every render, so cart doesn't go stale once an item
  // is added.
  useEffect(() => {
    cart = labTestCart;
  });
  useEffect(() => {
    // The empty implementation records the navigation action without carrying it out, so the cards
    // stay on screen.
    went = jest.spyOn(navigation, 'dispatch').mockImplementation(() => {});
  }, [navigation]);
  const List = type === 'package' ? PackageCard : ItemCard;
  return section ? (
    <List
      data={section}
      diagnosticWidgetData={section.diagnosticWidgetData}
      isPriceAvailable
      source="Home page"
      sourceScreen={AppRoutes.Tests}
      {...props}
    />
  ) : null;
}

const show = (mobile: string, props: CardsProps) =>
  showTo(mobile, () => (
    <DiagnosticsCartProvider>
      <Cards {...props} />
    </DiagnosticsCartProvider>
  ));

/**
 * The button's accessible name joins state and test name, as in "REMOVE Iron". Finding it thus
 * also proves the state that the card is in.
 */
const control = (state: string, name: string) => screen.findByRole('button', { name: `${state} ${name}` });

/**
 * Waits for the add button to come back, so the cart can be checked right after it.
 */
async function takeOut(name: string) {
  const remove = await control('REMOVE', name);
  passTime();
  await fireEvent.press(remove);
  await control('ADD TO CART', name);
}

test('puts a test into the cart at the price that its card shows, and takes it out again', async () => {
  const mobile = '9800000461';
  await show(mobile, { type: 'list', isVertical: true });
  const add = await control('ADD TO CART', BLOOD_COUNT);
  const card = (await screen.findAllByTestId('button-itemCard')).find((one) =>
    within(one).queryByText(BLOOD_COUNT),
  );
  // 400 for the test, 300 for everybody: that is what the percentage speaks of.
  within(card!).getByText('₹300');
  within(card!).getByText('25% off');

  // Two quick taps must leave one item in the cart, which the check on cartItems below confirms.
  await doubleTap(() => add);
  await toldBy(mobile, 'Diagnostic add to cart', {
    'Item Id': '101',
    'Item Price': '300',
    'Section name': 'Top Booked Tests',
  });
  expect(cart.cartItems).toMatchObject([{ id: '101', specialPrice: 300, gender: 'ALL', isSelected: true }]);
  await takeOut(BLOOD_COUNT);
  expect(cart.cartItems).toEqual([]);
});

test('an order that is being changed keeps its tests, and follows what is added and removed', async () => {
  await show('9800000462', { type: 'list', isVertical: true });
  await control('ADD TO CART', BLOOD_COUNT);
  // Starts the change with test 105 already in the order. Its card should then read ALREADY ADDED,
  // while other tests can still be added.
  await act(async () => {
    cart.beginOrderChange({ patientId: 'asha' }, [105]);
  });
  await fireEvent.press(await control('ADD TO CART', BLOOD_COUNT));
  await control('REMOVE', BLOOD_COUNT);
  // During a change, additions go to the patient's modified cart.
  expect(cart.modifiedPatientCart).toMatchObject([{ patientId: 'asha', cartItems: [{ id: '101' }] }]);
  await takeOut(BLOOD_COUNT);
  // The patient's entry stays, with an empty list, after its last item is removed.
  expect(cart.modifiedPatientCart).toEqual([{ patientId: 'asha', cartItems: [] }]);

  // Pressing a test that the order already holds changes nothing. The empty cartItems also shows
  // that the earlier steps did not touch the ordinary cart.
  await fireEvent.press(screen.getByRole('button', { name: /^ALREADY ADDED/ }));
  expect(cart.cartItems).toEqual([]);
});

test('the cart page decides itself what becomes of an item', async () => {
  const added = jest.fn();
  const items = [
    {
      itemId: 5,
      itemTitle: 'Iron',
      diagnosticPricing: [{ groupPlan: 'ALL', mrp: 90, price: 90, status: 'active' }],
    },
  ];
  await show('9800000463', {
    type: 'list',
    data: items,
    source: 'Cart page',
    sourceScreen: AppRoutes.CartPage,
    onPressAddToCartFromCart: added,
  });
  const add = await control('ADD TO CART', 'Iron');
  expect(screen.queryByTestId('slashedPrice')).toBeNull();
  await fireEvent.press(add);
  // The page's handler gets the untouched item along with the cart item made from it, whose id is
  // a string. The cart itself stays empty, because adding is left to the handler.
  expect(added).toHaveBeenCalledWith(items[0], expect.objectContaining({ id: '5', price: 90 }));
  expect(cart.cartItems).toEqual([]);
});

test('opens a package, in place of another one whose details are open', async () => {
  // Coming from the details screen is what makes the expected action REPLACE.
  await show('9800000464', { type: 'package', sourceScreen: AppRoutes.TestDetails });
  const [card] = await screen.findAllByTestId('button-packageCard');
  await fireEvent.press(card!);
  expect(went).toHaveBeenCalledWith({
    type: 'REPLACE',
    payload: {
      name: AppRoutes.TestDetails,
      params: expect.objectContaining({ itemId: 201, widgetTitle: 'Popular Health Packages' }),
    },
  });
});
