import { AppConfig } from '@/config/AppConfig';
import { PAGE_ID_TYPE, pageNames } from '@/config/tables/callToOrder';
import { DIAGNOSTIC_STATUS_RATING_POPUP } from '@/config/tables/labTestStatuses';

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
