import { AppConfig } from '@/config/AppConfig';
import { PAGE_ID_TYPE, pageNames } from '@/config/tables/callToOrder';
import { DIAGNOSTIC_STATUS_RATING_POPUP } from '@/config/tables/labTestStatuses';

type CartItem = { id?: string | number | null; isSelected?: boolean | number | null };
type PatientCart<Item extends CartItem> = { patientId: string; cartItems: Item[] };

/** What each patient has selected; empty when nobody has. */
export const isDiagnosticSelectedCartEmpty = <Item extends CartItem>(carts: readonly PatientCart<Item>[]) =>
  carts
    .map((cart) => ({
      patientId: cart.patientId,
      cartItems: cart.cartItems.filter(({ isSelected }) => isSelected === true || isSelected === 1),
    }))
    .filter(({ cartItems }) => cartItems.length > 0);

/** The tests that the cart counts: those selected for somebody and those not yet given to anybody, each once. */
export function calculateDiagnosticCartItems<Item extends CartItem>(
  cartItems: readonly Item[] | null | undefined,
  patientCarts: readonly PatientCart<Item>[] | null | undefined,
): Item[] {
  if (!patientCarts?.length) return cartItems?.filter(({ isSelected }) => isSelected) ?? [];
  const assigned = patientCarts.flatMap((cart) => cart.cartItems).filter(({ id }) => id);
  const assignedIds = new Set(assigned.map(({ id }) => String(id)));
  const counted = [
    ...assigned.filter(({ isSelected }) => isSelected),
    ...(cartItems ?? []).filter(({ id }) => !assignedIds.has(String(id))),
  ];
  return [...new Map(counted.map((item) => [String(item.id), item])).values()];
}

/** The call-to-order button of a page, in a list; empty when it does not show. */
export function showDiagnosticCTA(pageId: string, cityId: number | string) {
  const { ctaDetailsOnCityId, ctaDetailsDefault } =
    AppConfig.Configuration.DIAGNOSTICS_CITY_LEVEL_CALL_TO_ORDER;
  const ofCity = ctaDetailsOnCityId.find(
    ({ ctaCityId, ctaProductPageArray }) =>
      Number(ctaCityId) === Number(cityId) && ctaProductPageArray.includes(pageId),
  );
  if (ofCity) return ofCity.ctaDisplayHrsArray.includes(new Date().getHours()) ? [ofCity] : [];
  return ctaDetailsDefault.ctaProductPageArray.includes(pageId) ? [ctaDetailsDefault] : [];
}

export const getPageId = (pageId?: string | null) => pageNames[pageId ?? ''] ?? PAGE_ID_TYPE.HOME_PAGE;

type RatedOrder = { displayId?: string | number | null };

/** The orders whose sample collector can be rated and was not yet. */
export async function fetchOrderForRating<Order extends RatedOrder & { orderStatus?: string | null }>(
  ratedOrders: readonly RatedOrder[] | null | undefined,
  orders: readonly Order[] | null | undefined,
): Promise<Order[]> {
  try {
    const rated = new Set((ratedOrders || []).map(({ displayId }) => displayId));
    return (orders || []).filter(
      ({ orderStatus, displayId }) =>
        (orderStatus === 'ORDER_COMPLETED' || DIAGNOSTIC_STATUS_RATING_POPUP.includes(orderStatus ?? '')) &&
        !rated.has(displayId),
    );
  } catch {
    // What the device kept can be anything; nobody misses a question for a rating.
    return [];
  }
}

export function getDiagnosticCityLevelPaymentOptions(cityId: number | string) {
  const settings = AppConfig.Configuration;
  const city = settings.DIAGNOSTICS_CITY_LEVEL_PAYMENT_OPTION.find(
    (option) => Number(option.cityId) === Number(cityId),
  );
  return city
    ? { prepaid: city.prepaid, cod: city.cod }
    : { prepaid: settings.Enable_Diagnostics_Prepaid, cod: settings.Enable_Diagnostics_COD };
}
