/*
 * Finds the section whose categories are to show. A section in the params is used as it is; for a
 * link, the widgets of the city's home are loaded and searched by title.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { diagnostics } from '@/config/strings/labTests';
import type { ItemId } from '@/helpers/labTests/types';
import { useLoad } from '@/helpers/useLoad';
import type { Section } from '../../home/sections/types';
import { widgetsOfHome, widgetTitled } from '../loads';
import { plainName } from '../names';

export type TestWidgetListingParams = {
  data?: Section;
  widgetName?: string;
  movedFrom?: string;
  cityId?: ItemId;
};

export const useCategoriesParams = (): TestWidgetListingParams =>
  useRoute<RouteProp<{ categories: TestWidgetListingParams | undefined }>>().params ?? {};

/** The widget that the page before has handed over. A link knows its name alone. */
export function useCategories(
  { data, widgetName = '', movedFrom }: TestWidgetListingParams,
  cityId: number | undefined,
) {
  // A section that was handed over wins, even if the params also name a link as the origin.
  const isFromLink = movedFrom === diagnostics.deeplink && !data;
  // The key is set only for a link with a known city, such as "9" for city 9, so another city has
  // another key.
  const { state, answer: widgets } = useLoad(
    'fetchWidgets_TestWigetListing',
    () => widgetsOfHome(Number(cityId)),
    { key: isFromLink && cityId ? String(cityId) : '' },
  );
  const widget: Section | undefined = data ?? (widgets && widgetTitled(widgets, widgetName));
  // An empty list becomes `failed`; a filled list without the name stays as loaded, with `widget`
  // undefined.
  const linkState = widgets?.length === 0 ? 'failed' : state;
  return {
    isFromLink,
    widget,
    title: widget?.diagnosticWidgetTitle || plainName(widgetName),
    state: isFromLink ? linkState : 'loaded',
  };
}
