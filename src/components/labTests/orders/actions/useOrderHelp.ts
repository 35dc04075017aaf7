/*
 * Opens the help page for an order after checking once that the help desk answers. The check runs
 * as order work, so a failure shows an alert and leaves the user on the page. Once it has
 * succeeded, later presses go straight to the help page.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import type { Navigation } from '@/common/navigation';
import { inTime } from '@/common/inTime';
import { AppRoutes } from '@/common/routes';
import type { OrderDetails } from '@/components/shared/orders/labTests/order';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { failures } from '@/config/strings/failures';
import { getHelpSectionQueries } from '@/graphql/calls/help';
import { useClient } from '@/graphql/client/context';
import { useCurrentPatient } from '@/providers/patients';
import { useHelpTopics } from './useHelpTopics';
import { useOrderWork } from './useOrderWork';

/** Opens the help desk for an order. */
export function useOrderHelp() {
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const email = useCurrentPatient()?.emailAddress ?? '';
  const topics = useHelpTopics();
  const { showVelAlert } = useUIElements();
  const run = useOrderWork(() => showVelAlert({ title: common.uhOh, description: failures.genericError }));
  // A ref, since the change needs no redraw and has to be seen by the next press at once. It lasts
  // as long as the component that uses the hook.
  const isReached = useRef(false);

  return (order?: OrderDetails) =>
    void run('', async () => {
      // The answer itself is not used; the topics come from useHelpTopics. If this rejects, the
      // next line is not reached, so the next press tries again.
      if (!isReached.current) await inTime(getHelpSectionQueries(client), 'Reaching the help desk');
      isReached.current = true;
      // The user may have left during the wait and should not be pulled away from another page.
      if (!navigation.isFocused()) return;
      navigation.navigate(AppRoutes.NeedHelpQueryDetails, {
        ...topics,
        email,
        orderId: order?.displayId,
        orderDetail: order && { ...order, BU: 'Lab Tests' },
        sourcePage: 'Lab Tests Order Detail page',
      });
    });
}
