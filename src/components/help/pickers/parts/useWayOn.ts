import { useNavigation, useRoute } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { IssuesParams } from '@/components/shared/help/params';
import type { HelpParams } from '@/components/shared/help/records';
import type { OrderUnit } from '../../shared/units';

/** The ways from a page on which an order is picked. Opened by its route alone, the page still knows its topic. */
export function useWayOn(unit: OrderUnit) {
  const navigation = useNavigation<Navigation>();
  const given = (useRoute().params ?? {}) as HelpParams;
  const { queries, email = '' } = given;
  return {
    given,
    navigation,
    openIssues: (params: IssuesParams) =>
      navigation.navigate(AppRoutes.NeedHelpQueryDetails, {
        queryIdLevel1: given.queryIdLevel1 || unit,
        queries,
        email,
        ...params,
      }),
  };
}
