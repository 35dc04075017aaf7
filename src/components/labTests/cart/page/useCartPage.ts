/*
 * Joins the cart's state, the place of collection, the prices and the offers into the one object
 * that the cart page draws from. The selected carts and, while an order is being changed, its
 * booked tests give the item ids; together with city and address these drive what is loaded about
 * the cart and what else is offered. The returned handlers change the cart or navigate, and going
 * back, removing, proceeding and adding tests take another path while an order is in change.
 */
import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { AppConfig } from '@/config/AppConfig';
import { getAllPatientCartItems, getSelectedUniquePatientCartItems } from '@/helpers/labTests/patients';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import { CommonLogEvent } from '@/platform/logging';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { orderInChange } from '../../orderInChange';
import { PACKAGES_SECTION } from '../packageOffers/events';
import { itemsOf } from '../packageOffers/offers';
import { useCartChanges } from '../../useCartChanges';
import { useDiscardQuestion } from '../../useDiscardQuestion';
import { isFromLink, type TestSlotSelectionParams } from '../../slots/page/model';
import { useCartEvents } from './events';
import { selectedCartsOf } from './model';
import { useCartFacts } from './useCartFacts';
import { useCartPackages } from './useCartPackages';
import { useCartPlace } from './useCartPlace';
import { useFurtherItems } from './useFurtherItems';

const homeScreenAttributes = { Source: 'Tests CartPage' };

export function useCartPage() {
  const navigation = useNavigation<StackNavigation>();
  // Params are undefined when the route was opened without any, and the cast is not checked at run
  // time.
  const params = (useRoute().params ?? {}) as TestSlotSelectionParams;
  const cart = useDiagnosticsCart();
  const changes = useCartChanges();
  const order = orderInChange(cart);
  const carts = selectedCartsOf(cart);
  const place = useCartPlace(params);
  const { address, cityId } = place;
  // An unknown city is an empty string, which Number turns into 0, so prices then come from the
  // default city.
  const priceCityId = Number(cityId) || AppConfig.Configuration.DIAGNOSTIC_DEFAULT_CITYID;
  // 0 stands for no address or a zipcode that is not a number.
  const pincode = Number(address?.zipcode) || 0;
  const selectedIds = getSelectedUniquePatientCartItems(carts).selectedUniqueItemIds;
  // Tests of the order join once something is selected: [5] with a booked '7' gives [5, 7]. With
  // nothing selected the list stays empty, and useFurtherItems then asks for no recommendations.
  const itemIds =
    order && selectedIds.length ? [...selectedIds, ...cart.modifiedOrderItemIds.map(Number)] : selectedIds;
  const { getAllPatientCartArray: selected } = getAllPatientCartItems(carts);
  /** What goes with the cart is asked for anew with another address, and whenever somebody gets more or less. */
  const occasion = [cart.deliveryAddressId, cart.isAddressChanged, selected.length].join(' ');
  const facts = useCartFacts({ itemIds, cityId, address, occasion });
  const packages = useCartPackages(!order, priceCityId);
  const further = useFurtherItems({
    carts,
    itemIds,
    occasion,
    place: { cityId: priceCityId, pincode },
    relatedItems: facts.relatedItems,
  });
  const events = useCartEvents({ carts, address, further, packages });

  const openHome = () => navigation.navigate(AppRoutes.TESTS, { homeScreenAttributes });
  const askToDiscard = useDiscardQuestion(openHome);
  // The order of the checks matters: an order in change raises the question even when the cart is
  // empty, and an empty cart leads home instead of one step back.
  function goBack() {
    if (order) return askToDiscard();
    if (!carts.length) return openHome();
    if (isFromLink(params) && params.selectedAddress) return navigation.popTo(AppRoutes.TabBar);
    return navigation.goBack();
  }
  // A screen stays mounted beneath the one opened over it, so the focus is passed along with the
  // handler.
  useBackPress(useIsFocused(), goBack);

  function remove(patientId: string, item: DiagnosticsCartItem) {
    void CommonLogEvent(AppRoutes.CartPage, 'Remove item from cart');
    events.tellRemoved(item);
    if (order) return changes.remove(item.id);
    // With the last test goes what the cart has for nobody: the page calls it empty.
    if (carts.length === 1 && carts[0]?.cartItems.length === 1) return cart.setCartItems([]);
    cart.removeDuplicatePatientCartItems(patientId, [item.id]);
    // carts is still the list of this render, with the removed item in it. A length of 1 therefore
    // means that the patient has nothing left; with 2 the patient stays.
    if (itemsOf(carts, patientId).length === 1) cart.removePatientItem(patientId);
    return undefined;
  }
  function undoPackage(patientId: string, item: DiagnosticsCartItem) {
    events.tellRemoved(item, PACKAGES_SECTION);
    packages.undo(patientId, item);
  }
  function openItem({ id }: DiagnosticsCartItem) {
    void CommonLogEvent(AppRoutes.CartPage, 'Navigate to test details scene');
    packages.forget();
    navigation.navigate(AppRoutes.TestDetails, {
      comingFrom: AppRoutes.CartPage,
      cityId,
      testDetails: { ItemID: id },
    });
  }
  // Both destinations get the same params. The conditions for going on are in canProceed, not
  // here: an order in change needs a filled cart, anything else also a served place with an
  // address text.
  function proceed() {
    if (order) packages.forget();
    navigation.navigate(order ? AppRoutes.ReviewOrder : AppRoutes.TestSlotSelection, {
      reportGenDetails: facts.reportGenItems,
      selectedAddress: address,
    });
  }

  // toReversed copies, so the handlers above keep working on carts in its own order.
  return {
    order,
    /** Patients are listed in the order in which they were added. */
    carts: carts.toReversed(),
    isFromLink: isFromLink(params),
    place,
    facts,
    packages,
    further,
    goBack,
    remove,
    undoPackage,
    openItem,
    addTests() {
      events.tellAddTests();
      packages.forget();
      if (order) navigation.navigate(AppRoutes.SearchTestScene, { searchText: '' });
      else navigation.navigate(AppRoutes.TESTS);
    },
    canProceed: carts.length > 0 && (Boolean(order) || (place.isServed && Boolean(place.card.addressText))),
    proceed,
  };
}

/**
 * Derived from the hook, so a change to the returned object reaches the users of this type at
 * compile time.
 */
export type CartPageView = ReturnType<typeof useCartPage>;
