/*
 * Holds the chosen tab and builds the params for the next help page. The route params choose the
 * first tab and may bring the statuses, which go through `useOrderLists` and on to the next page.
 * Both ways out, with an order or without, meet in `open`, which adds what they share. Each tab
 * shown is reported, the first one included.
 */
import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import type { HelpParams, OrderRecord } from '@/components/shared/help/records';
import { useBackPress } from '@/components/ui/useBackPress';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { publish } from '@/platform/bus';
import { useCurrentPatient } from '@/providers/patients';
import { orderUnits, unitOf } from '../shared/units';
import { useHelpEvent } from '../shared/useHelpEvent';
import { tabOf, tabs } from './tabs';
import { useOrderLists } from './useOrderLists';

const leave = () => publish(PubSubTypes.Back);

export function useMyOrdersHelp() {
  const navigation = useNavigation<Navigation>();
  const given = (useRoute().params ?? {}) as HelpParams;
  const email = useCurrentPatient()?.emailAddress ?? '';
  const lists = useOrderLists(given.statusCategoriesData);
  // The params count only for the first render; after that the user's choice stands. "lab_tests"
  // begins at Lab Tests, and an unknown or missing code at All.
  const [tab, setTab] = useState(() => tabOf(given.queryIdLevel1));
  const tell = useHelpEvent('Need Help Previous Orders');
  useBackPress(useIsFocused(), leave);
  useEffect(() => tagScreenForUxCam(uxCamScreenName.helpSectionCatPage), []);

  // As an effect event it reads the current `given` without making the effect depend on it, so new
  // params alone send no second report.
  const onTab = useEffectEvent(() =>
    tell(CleverTapEventName.HELP_PREVIOUS_ORDERS_VIEWED, {
      'BU Page Name': tab.title,
      'Navigation Source': given.sourcePage,
    }),
  );
  useEffect(() => onTab(), [tab]);

  // `params` is spread last, so a caller's value wins over a shared one of the same name.
  const open = (params: HelpParams & { isIssueNotRelatedToOrder?: boolean }) =>
    navigation.navigate(AppRoutes.NeedHelpQueryDetails, {
      queries: given.buCategories,
      email,
      sourcePage: 'Previous Orders',
      statusCategoriesData: lists.statuses,
      ...params,
    });

  return {
    tab,
    // The index is enough because the screen draws its tabs from this same array in this same
    // order.
    selectTab: (_title: string, index: number) => setTab(tabs[index]!),
    orders: lists.of(tab.unit),
    statuses: lists.statuses,
    leave,
    openOrder(orderDetail: OrderRecord) {
      // Taken from the order and not from the tab, since under All the tab names no line of
      // business.
      const queryIdLevel1 = unitOf(orderDetail.BU);
      open({
        queryIdLevel1,
        queryName1: orderUnits[queryIdLevel1].name,
        recentHelpdeskTicket: given.recentHelpdeskTicket,
        orderDetail,
      });
    },
    openWithoutOrder: () =>
      open({ isIssueNotRelatedToOrder: true, queryIdLevel1: tab.unit, queryName1: tab.title }),
  };
}
