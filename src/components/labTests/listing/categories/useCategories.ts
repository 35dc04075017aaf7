import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { diagnostics } from '@/config/strings/labTests';
import type { ItemId } from '@/helpers/labTests/types';
import { CommonBugFender } from '@/platform/logging';
import { useAnswer, valueOf } from '../../details/data/useAnswer';
import type { Section } from '../../home/sections/types';
import { widgetsOfHome, widgetTitled } from '../loads';
import { plainName } from '../names';

type Params = { data?: Section; widgetName?: string; movedFrom?: string; cityId?: ItemId };

export const useCategoriesParams = (): Params =>
  useRoute<RouteProp<{ categories: Params | undefined }>>().params ?? {};

/** The widget that the page before has handed over. A link knows its name alone. */
export function useCategories({ data, widgetName = '', movedFrom }: Params, cityId: number | undefined) {
  const [attempt, setAttempt] = useState(0);
  const isFromLink = movedFrom === diagnostics.deeplink && !data;
  const found = useAnswer(isFromLink && cityId ? `${widgetName} in ${cityId}, ${attempt}` : '', async () => {
    try {
      const widgets = await widgetsOfHome(Number(cityId));
      if (!widgets.length) throw new Error('The lab-test home of the city is empty.');
      return widgetTitled(widgets, widgetName);
    } catch (error) {
      void CommonBugFender('fetchWidgets_TestWigetListing', error);
      throw error;
    }
  });
  const widget: Section | undefined = data ?? valueOf(found);
  return {
    isFromLink,
    widget,
    title: widget?.diagnosticWidgetTitle || plainName(widgetName),
    state: isFromLink ? found.kind : 'found',
    retry: () => setAttempt((count) => count + 1),
  };
}
