/*
 * Holds the state and the actions of the help home page. It takes the data from useHelpLoads,
 * keeps the flag that swaps the page for the list of earlier enquiries, and turns taps into
 * navigation. Topics and orders go through open, which adds what the next page needs from the data
 * loaded so far; tickets go straight to the chat. Opening the page and showing the list are also
 * reported as events.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Navigation, ScreenName } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { HelpCategory, HelpParams, HelpTicket, OrderRecord } from '@/components/shared/help/records';
import { useBackPress } from '@/components/ui/useBackPress';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { useCurrentPatient } from '@/providers/patients';
import { orderUnits, unitOf } from '../shared/units';
import { useHelpEvent } from '../shared/useHelpEvent';
import { routeOf } from './model';
import { useHelpLoads } from './useHelpLoads';

const SOURCE = 'Need Help Home';

export function useNeedHelp() {
  const navigation = useNavigation<Navigation>();
  const email = useCurrentPatient()?.emailAddress ?? '';
  const loads = useHelpLoads();
  const tell = useHelpEvent('Need Help');
  /** All enquiries show in place of the ways to help. */
  const [isPrevious, setIsPrevious] = useState(false);

  // An effect event may read current values without being a dependency, so the effect below can
  // run on mount alone and the view is reported once for each mount.
  const onOpen = useEffectEvent(() => {
    tagScreenForUxCam(uxCamScreenName.helpSectionHomepage);
    tell(CleverTapEventName.NEED_HELP_HOME_VIEWED, { 'Navigation Source': 'My Account' });
  });
  useEffect(() => onOpen(), []);

  // With the list showing, the first call closes it and the second leaves the page.
  const leave = () => (isPrevious ? setIsPrevious(false) : navigation.goBack());
  // The back press is tied to focus, so that this page does not react while another one covers it.
  useBackPress(useIsFocused(), leave);

  const categories = loads.categories.answer;
  // The caller's params are spread last, so they win over the shared ones. An answer that has not
  // arrived yet is passed on as undefined.
  const open = (route: ScreenName, params: HelpParams) =>
    navigation.navigate(route, {
      queries: categories,
      email,
      recentHelpdeskTicket: loads.enquiry.answer,
      statusCategoriesData: loads.statuses.answer,
      ...params,
    } satisfies HelpParams);

  return {
    loads,
    isPrevious,
    leave,
    showPrevious() {
      setIsPrevious(true);
      tell(CleverTapEventName.HELP_ALL_PREVIOUS_ENQUIRIES_VIEWED, { 'Navigation Source': 'Need Help' });
    },
    // The topic's key picks the route: one with orders goes to the list of orders, others to a
    // page of their own or to the issues.
    openCategory: ({ codeKey, displayName }: HelpCategory) =>
      open(routeOf(codeKey), {
        buCategories: categories,
        queryIdLevel1: codeKey ?? undefined,
        queryName1: displayName,
        sourcePage: 'Need Help Home - Bu Module',
      }),
    openOrder(orderDetail: OrderRecord) {
      // The order carries only the label of its line of business, so the key is looked up from it
      // and the name from the key: Doctor Appointments gives doctor_appointments, then
      // Appointments.
      const queryIdLevel1 = unitOf(orderDetail.BU);
      open(AppRoutes.NeedHelpQueryDetails, {
        queryIdLevel1,
        queryName1: orderUnits[queryIdLevel1].name,
        orderDetail,
        sourcePage: SOURCE,
      });
    },
    openOrders: () =>
      open(AppRoutes.MyOrdersHelpScreen, {
        buCategories: categories,
        sourcePage: 'Need Help Home - view prev orders',
      }),
    openTicket: (ticket: HelpTicket) =>
      navigation.navigate(AppRoutes.HelpChatScreen, {
        ticket,
        sourcePage: isPrevious ? 'Previous Enquires' : SOURCE,
        // Lets the chat bring this page back to the ways to help, even if the ticket was opened
        // from the list.
        onComeBack: () => setIsPrevious(false),
      }),
  };
}

export type NeedHelpState = ReturnType<typeof useNeedHelp>;
