import { getDiagnosticHomePageWidgets } from '@/api/content';
import type { LabTestWidget, WidgetItem } from '@/api/contentTypes';
import { diagnosticCategoryTitle } from '@/config/strings/labTests';
import { CMS_GET_WIDGETS_API_PAGE_NAME } from '@/config/tables/labTestWords';
import { CommonBugFender } from '@/platform/logging';
import type { ItemId } from './types';

type Receiver = (items: WidgetItem[]) => void;

/** Hands over the categories of the lab-test home; without any the caller keeps what it has. */
export function storeCategoryWidget(widgets: readonly LabTestWidget[], receive?: Receiver) {
  const categories = widgets.find(
    ({ diagnosticWidgetType }) =>
      diagnosticWidgetType?.toLowerCase() === diagnosticCategoryTitle.categoryGrid,
  );
  if (categories) receive?.(categories.diagnosticWidgetData ?? []);
}

/** Fetches the categories of a city's lab-test home. Hands over an empty list when that fails. */
export async function fetchDiagnosticWidgets(cityId: ItemId, receive?: Receiver) {
  try {
    const page = CMS_GET_WIDGETS_API_PAGE_NAME.HOME;
    const { data } = await getDiagnosticHomePageWidgets('diagnostic', Number(cityId), page);
    if (data.success && data.data?.length) storeCategoryWidget(data.data, receive);
    else receive?.([]);
  } catch (error) {
    void CommonBugFender('getHomePageWidgets_Helpers', error);
    receive?.([]);
  }
}
