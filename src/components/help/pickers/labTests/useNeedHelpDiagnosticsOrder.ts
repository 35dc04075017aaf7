/*
 * Holds the state of the lab-test help page: the loaded orders, the address to answer to, and
 * whether the list is expanded. The address and the flags in common go along on both ways out,
 * with an order or without one.
 */
import { useState } from 'react';
import type { ListedOrder } from '@/components/shared/orders/labTests/order';
import { useWaiting } from '@/components/ui/useWaiting';
import { getHelpSectionQueries } from '@/graphql/calls/help';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import { getBuData } from '../../shared/lookups';
import { orderUnits } from '../../shared/units';
import { useWayOn } from '../parts/useWayOn';
import { useOrderPages } from './useOrderPages';

/** When the order came to its status. */
const statusDateOf = ({ diagnosticOrdersStatus, orderStatus }: ListedOrder) =>
  diagnosticOrdersStatus?.find((entry) => entry?.orderStatus === orderStatus)?.statusDate;

export function useNeedHelpDiagnosticsOrder() {
  const client = useClient();
  const { given, navigation, openIssues } = useWayOn('lab_tests');
  const { queries, queryIdLevel1, sourcePage = 'My Account' } = given;
  const [email, setEmail] = useState(given.email ?? '');
  // Decided once, at the first render: the user is asked when the route brought no address.
  // Closing the popup leaves the address empty and the ways on open.
  const [isEmailAsked, setEmailAsked] = useState(email === '');
  const [isExpanded, setExpanded] = useState(false);
  const pages = useOrderPages();
  // Only the older tree has titles by the identifiers with which this page is opened.
  const topics = useLoad('', () => getHelpSectionQueries(client), { isWanted: !queries });
  // The state of topics counts only when the route gave no queries, since otherwise that load is
  // not wanted and must not hold up the page.
  const isWaiting = pages.isLoading || (!queries && topics.state === 'loading');
  useWaiting(isWaiting);

  // openIssues spreads these after the route's own values, so an address confirmed here replaces
  // the one from the route.
  const common = { email, sourcePage, isDiagnostics: true };
  return {
    pages,
    title: getBuData(topics.answer, queryIdLevel1)?.title || 'Query',
    isExpanded,
    expand: () => setExpanded(true),
    // Asked only when no spinner covers the page any more.
    isEmailAsked: isEmailAsked && !isWaiting,
    closeEmail: () => setEmailAsked(false),
    confirmEmail(confirmed: string) {
      setEmail(confirmed);
      setEmailAsked(false);
    },
    leave: () => navigation.goBack(),
    openHelp: (order: ListedOrder) =>
      openIssues({
        ...common,
        isOrderRelatedIssue: true,
        medicineOrderStatusDate: statusDateOf(order),
        orderId: order.displayId,
        orderDetail: { ...order, BU: orderUnits.lab_tests.label },
      }),
    openWithoutOrder: () => openIssues(common),
  };
}
