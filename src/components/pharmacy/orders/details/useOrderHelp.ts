/*
 * Leads from an order to the help screen, with the topics of help loaded on the way. The topics
 * are an extra: if they can't be had, the failure is logged and the navigation goes on without
 * them. The caller gets a busy flag for the wait and an `open` that returns nothing.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { inTime } from '@/common/inTime';
import { refundsToTell, type Order } from '@/components/shared/orders/medicines/order';
import { useClient } from '@/graphql/client/context';
import { GET_HELP_TICKET_CATEGORIES } from '@/graphql/documents/help/topics';
import { useSaving } from '@/helpers/useSaving';
import { CommonBugFender } from '@/platform/logging';
import { usePatientOf } from '@/providers/patients';

/**
 * Opens help with an order. Without its topics the help desk starts from none. What the user changes there about the
 * order is told by a call of `refetchOrders`.
 */
export function useOrderHelp(order: Order | undefined, refetchOrders: () => void) {
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  // The address belongs to the patient of the order, who need not be the one now selected.
  const email = usePatientOf(order?.patient?.id)?.emailAddress ?? '';
  const { isBusy, run } = useSaving();

  // Catches its own failures, so that `open` reaches its navigation. Letting the error out would
  // end the run before it.
  async function askForTopics() {
    try {
      // The query is started first and its promise then given to `inTime`, with a label for the
      // wait.
      const query = client.query({ query: GET_HELP_TICKET_CATEGORIES });
      return (await inTime(query, 'Loading the topics of help')).data.getHelpTicketCategoriesV2;
    } catch (error) {
      void CommonBugFender('getHelpTicketCategoriesV2', error);
      return undefined;
    }
  }

  // The order is read when the user presses, so help can also be opened before one has loaded or
  // after loading failed: `orderDetail` is then undefined and `payment` an empty list.
  const open = () =>
    run('getHelpTicketCategoriesV2_api_call_error', async () => {
      const queries = await askForTopics();
      navigation.navigate(AppRoutes.NeedHelpQueryDetails, {
        queries,
        queryIdLevel1: 'medicines',
        queryName1: 'Medicines',
        email,
        recentHelpdeskTicket: '',
        orderDetail: order && { ...order, BU: 'Medicines' },
        sourcePage: 'Medicines Order Detail page',
        refund: refundsToTell(order),
        payment: order?.medicineOrderPayments ?? [],
        refetchOrders,
      });
    });
  return { isBusy, open: () => void open() };
}
