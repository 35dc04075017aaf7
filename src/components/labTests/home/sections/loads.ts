/*
 * Loads banners, sections and prices for a city, each request under a time limit. Banners and
 * sections are first looked for in the device's cache. Fresh sections come without prices, so the
 * caller passes them on to the pricing step, which is also the one that caches them. Failures of a
 * request are not caught here and reach the caller.
 */
import { getDiagnosticHomePageWidgets, getLandingPageBanners } from '@/api/content';
import type { LabTestBanner } from '@/api/contentTypes';
import { inTime } from '@/common/inTime';
import { CMS_GET_WIDGETS_API_PAGE_NAME } from '@/config/tables/labTestWords';
import { getDiagnosticWidgetPricing } from '@/graphql/calls/labTests';
import type { VeloraClient } from '@/graphql/client/client';
import { keepCached, readCachedOfCity } from '../cache';
import { bannersInApp, itemsOf, sectionsOnHome, withPrices } from './model';
import type { Section } from './types';

const PAGE = 'diagnostic';

/** The banners of a city. Without one for the application the answer is undefined: those that show may stay. */
export async function loadBanners(cityId: string): Promise<LabTestBanner[] | undefined> {
  const kept = await readCachedOfCity<LabTestBanner[]>('bannersData', cityId);
  // An empty list counts as nothing kept, so the service is asked again.
  if (kept?.length) return kept;
  const { data } = await inTime(getLandingPageBanners(PAGE, cityId), 'Loading the banners');
  // A refusal gives an empty list, unlike undefined below, and is not cached.
  if (!data.success) return [];
  const banners = bannersInApp(data.data ?? []);
  if (!banners.length) return undefined;
  keepCached('bannersData', { cityId, data: banners });
  return banners;
}

/** Sections that the device has kept have prices; those of the content service do not. */
export async function loadSections(cityId: string): Promise<{ sections: Section[]; arePriced: boolean }> {
  const kept = await readCachedOfCity<Section[]>('widgetsData', cityId);
  if (kept?.length) return { sections: kept, arePriced: true };
  const asked = getDiagnosticHomePageWidgets(PAGE, cityId, CMS_GET_WIDGETS_API_PAGE_NAME.HOME);
  const { data } = await inTime(asked, 'Loading the sections');
  // Not cached yet: what is kept under this key is taken as priced by the next load.
  return { sections: data.success ? sectionsOnHome(data.data ?? []) : [], arePriced: false };
}

/** The prices of all sections, in one request. */
export async function priceSections(client: VeloraClient, cityId: string, sections: readonly Section[]) {
  // The sections are flattened into one list of numbers, because the items hold ids that may be
  // text.
  const ids = sections.flatMap(itemsOf).map(({ itemId }) => Number(itemId));
  const asked = getDiagnosticWidgetPricing(client, cityId, ids);
  const { data } = await inTime(asked, 'Loading the prices');
  const prices = (data.findDiagnosticsWidgetsPricing?.diagnostics ?? []).filter((price) => price !== null);
  // Without a single price the sections come back as they were and nothing is kept, so a later
  // load can ask anew.
  if (!prices.length) return sections;
  const priced = withPrices(sections, prices);
  // `withPrices` drops sections without items, so the result can be empty even when prices came.
  if (priced.length) keepCached('widgetsData', { cityId, data: priced });
  return priced;
}
