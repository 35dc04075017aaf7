/*
 * Decides from the settings whether a page offers a call-to-order button, and names pages by their
 * code. An entry for the city and page takes precedence over the default.
 */
import { AppConfig } from '@/config/AppConfig';
import { PAGE_ID_TYPE, pageNames } from '@/config/tables/callToOrder';

/** The call-to-order button of a page, in a list; empty when it does not show. */
export function showDiagnosticCTA(pageId: string, cityId: number | string) {
  const { ctaDetailsOnCityId, ctaDetailsDefault } =
    AppConfig.Configuration.DIAGNOSTICS_CITY_LEVEL_CALL_TO_ORDER;
  const ofCity = ctaDetailsOnCityId.find(
    ({ ctaCityId, ctaProductPageArray }) =>
      Number(ctaCityId) === Number(cityId) && ctaProductPageArray.includes(pageId),
  );
  // Outside its hours a city's entry hides the button altogether; it does not fall through to the
  // default.
  if (ofCity) return ofCity.ctaDisplayHrsArray.includes(new Date().getHours()) ? [ofCity] : [];
  return ctaDetailsDefault.ctaProductPageArray.includes(pageId) ? [ctaDetailsDefault] : [];
}

export const getPageId = (pageId?: string | null) => pageNames[pageId ?? ''] ?? PAGE_ID_TYPE.HOME_PAGE;
