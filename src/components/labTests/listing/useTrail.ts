/*
 * Builds the breadcrumbs of the listing from the route's params. Home comes first, then the page
 * the user came from if it is one of two known routes, then the title of the list, and last the
 * category name where the data is a category. A crumb without `onPress` leads nowhere.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { BreadcrumbLink } from '@/components/ui/Breadcrumb';
import { diagnostics } from '@/config/strings/labTests';
import { DiagnosticHomePageSource } from '@/helpers/analytics/names/sources';
import { navigateToHome, navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { nameFormater } from '@/helpers/text';
import { isOfCategory, widgetIn } from '../cards/model';
import { titleInLink } from './names';
import type { Section } from '../home/sections/types';
import type { ListingParams } from './params';

/** The pages by which the user came, as breadcrumbs. */
export function useTrail(params: ListingParams, cityId: number): BreadcrumbLink[] {
  const navigation = useNavigation<Navigation>();
  const { movedFrom, widgetName, data } = params;
  const widget = widgetIn(data);
  const isFromLink = movedFrom === diagnostics.deeplink && widgetName;
  const title = isFromLink ? titleInLink(widgetName) : widget?.diagnosticWidgetTitle || widgetName;
  // True when the page was opened for one item of the widget. The title crumb then leads back to
  // the whole widget; otherwise it stands for the present page and gets no `onPress`.
  const isOneOfWidget = widget?.diagnosticWidgetData?.some(({ itemTitle }) => itemTitle === widgetName);

  // Keyed by the route in `movedFrom`. Any other origin, or none, finds nothing here, and the
  // `flat()` below then drops the crumb instead of leaving a hole.
  const pageBefore: Record<string, BreadcrumbLink | undefined> = {
    [AppRoutes.Tests]: {
      title: 'Order Tests',
      onPress: () =>
        navigation.navigate(AppRoutes.TESTS, {
          homeScreenAttributes: { Source: DiagnosticHomePageSource.TEST_LISTING },
        }),
    },
    [AppRoutes.TestPreviousOrders]: {
      title: 'Previous Orders',
      onPress: () => navigateToScreenWithEmptyStack(AppRoutes.TestPreviousOrders),
    },
  };
  return [
    { title: 'Home', onPress: () => navigateToHome() },
    ...[pageBefore[movedFrom ?? ''] ?? []].flat(),
    {
      title: nameFormater(title, 'title') ?? '',
      onPress: isOneOfWidget
        ? () =>
            navigation.navigate(AppRoutes.TestWidgetListing, {
              movedFrom: AppRoutes.TestListing,
              data: widget as Section | undefined,
              widgetName,
              cityId,
            })
        : undefined,
    },
    ...(isOfCategory(data) ? [{ title: nameFormater(widgetName) ?? '' }] : []),
  ];
}
