/*
 * Finds the widget that a listing has to show, and joins its items with their records in one city.
 * `findWidget` first asks the content service for a list by its name, and turns to the widgets of
 * the home only where that gives nothing. For a list of recommendations, what `afterPastOrders`
 * gives is put in front. `priceItems` is a step of its own, which takes items and keeps those with
 * a record. Nothing is stored between calls.
 */
import { getDiagnosticHomePageWidgets, getDiagnosticListingWidget } from '@/api/content';
import type { LabTestWidget } from '@/api/contentTypes';
import { AppRoutes } from '@/common/routes';
import { inTime, PART_LIMIT } from '@/common/inTime';
import { diagnosticCategoryTitle, diagnostics } from '@/config/strings/labTests';
import { CMS_GET_WIDGETS_API_PAGE_NAME } from '@/config/tables/labTestWords';
import { getDiagnosticsByItemIdCityId } from '@/graphql/calls/labTests';
import type { VeloraClient } from '@/graphql/client/client';
import { CommonBugFender } from '@/platform/logging';
import { itemsToShow } from '../cards/model';
import type { TestItems, TestWidget } from '../cards/types';
import { afterPastOrders } from '../recommended/loadRecommendations';
import { isAboutRecommended, isRecommended, plainName, slugOf } from './names';

type Asked = {
  client: VeloraClient;
  mobileNumber: string;
  cityId: number;
  name: string;
  movedFrom?: string;
  /** The name is that of a category. */
  isCategory: boolean;
};

async function widgetNamed({ name, movedFrom, isCategory }: Asked): Promise<TestWidget | undefined> {
  const isOnHome = movedFrom === AppRoutes.Tests && !isCategory;
  // "Full Body" asked for from the lab-test home becomes "home-full-body"; a category, or a name
  // from elsewhere, stays "full-body".
  const listName = (isOnHome ? 'home-' : '') + slugOf(name);
  const { data } = await getDiagnosticListingWidget('diagnostic-list', listName);
  // An empty list counts as not found, so that the `??` in `findWidget` goes on to the next
  // source.
  return (data.success && data.data?.diagnosticWidgetData?.length && data.data) || undefined;
}

/** The widgets of the lab-test home in a city. */
export async function widgetsOfHome(cityId: number): Promise<readonly LabTestWidget[]> {
  const page = CMS_GET_WIDGETS_API_PAGE_NAME.HOME;
  const { data } = await getDiagnosticHomePageWidgets('diagnostic', cityId, page);
  return (data.success && data.data) || [];
}

export const widgetTitled = (widgets: readonly LabTestWidget[], name: string) =>
  widgets.find(({ diagnosticWidgetTitle }) => diagnosticWidgetTitle?.toLowerCase() === plainName(name));

/** Links can also name a part of a list. */
function taggedPart(widgets: readonly LabTestWidget[], tag: string): TestWidget | undefined {
  const widget = widgets.find(
    ({ diagnosticWidgetType, ctags }) =>
      diagnosticWidgetType?.toLowerCase() === diagnosticCategoryTitle.list && ctags?.[tag],
  );
  // Ids are compared as numbers on both sides, so "12" in a tag matches an item with 12. Without a
  // widget the set stays empty.
  const ids = new Set(widget?.ctags?.[tag]?.map(Number));
  const items = widget?.diagnosticWidgetData?.filter(({ itemId }) => ids.has(Number(itemId)));
  return items?.length ? { ...widget, diagnosticWidgetData: items } : undefined;
}

async function widgetOfHome({ cityId, name, movedFrom }: Asked): Promise<TestWidget | undefined> {
  const widgets = await widgetsOfHome(cityId);
  const titled = widgetTitled(widgets, name);
  // A widget that has the title but no items is passed over, and for a link the name is then tried
  // as a tag.
  if (titled?.diagnosticWidgetData?.length) return titled;
  return movedFrom === diagnostics.deeplink ? taggedPart(widgets, name) : undefined;
}

/** What the page lists; nothing where nobody knows the name. */
export async function findWidget(asked: Asked): Promise<TestWidget | undefined> {
  let failure: unknown;
  // A failed attempt is logged, kept in `failure` and turned into undefined, so that one source in
  // trouble does not stop the other from being asked.
  const attempt = (find: typeof widgetNamed, issue: string) =>
    inTime(find(asked), issue, PART_LIMIT).catch((error: unknown) => {
      void CommonBugFender(issue, error);
      failure = error;
      return undefined;
    });
  let widget =
    (await attempt(widgetNamed, 'fetchWidgets_TestListing')) ??
    (await attempt(widgetOfHome, 'getHomePageWidgets_TestListing'));
  // The title is looked at too, since the widget found can be the recommended one under another
  // name. The user's own items come first, and `priceItems` keeps the first of two equal ids. They
  // can also make up a widget where none was found.
  if (isAboutRecommended(asked.name) || isRecommended(widget?.diagnosticWidgetTitle)) {
    const own = await afterPastOrders(asked.client, asked.mobileNumber);
    if (own.length)
      widget = { ...widget, diagnosticWidgetData: [...own, ...(widget?.diagnosticWidgetData ?? [])] };
  }
  // Throws only where there is nothing to show, so undefined means that no attempt failed. A
  // failure of the first source is dropped once the second one finds the widget.
  if (!widget && failure) throw failure;
  return widget;
}

/** What can be had in a city, each item once, with all that the back end tells of it there; undefined for nothing. */
export async function priceItems(client: VeloraClient, cityId: number, items: TestItems) {
  const ids = [...new Set(items.map(({ itemId }) => Number(itemId)))];
  const { data } = await getDiagnosticsByItemIdCityId(client, cityId, ids);
  const records = data.findDiagnosticsByItemIDsAndCityID?.diagnostics ?? [];
  const recordOf = new Map(records.flatMap((record) => (record ? [[Number(record.itemId), record]] : [])));
  const priced = items.flatMap((item) => {
    const id = Number(item.itemId);
    const record = recordOf.get(id);
    // Taking the record out of the map leaves none for a repeat: of the items 7, 9, 7 the last is
    // dropped, and the order of the others stays.
    recordOf.delete(id);
    if (!record) return [];
    // Where both have a field, the record wins over the item. The two fields below must stand
    // after both spreads to override them.
    return {
      ...item,
      ...record,
      // The content service does not always say what an item holds.
      inclusionData: item.inclusionData?.length ? item.inclusionData : record.inclusions,
      // Cards name the tests of a recommended package by them.
      inclusions: item.diagnosticInclusions,
    };
  });
  const onSale = itemsToShow(priced, true);
  return onSale.length ? onSale : undefined;
}
