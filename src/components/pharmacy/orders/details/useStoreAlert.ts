/*
 * Sends the store a word that the user is coming, then goes home and confirms it there. The steps
 * run one after the other inside `run`, so a failed request skips both the navigation and the
 * thanks. Errors go to the handler that is given to `useSaving`.
 */
import { inTime } from '@/common/inTime';
import type { Order } from '@/components/shared/orders/medicines/order';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import { ALERT_MEDICINE_ORDER_PICKUP } from '@/graphql/documents/pharmacy/orders';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { navigateToHome } from '@/helpers/navigation';
import { ifKnown } from '@/helpers/text';
import { useSaving } from '@/helpers/useSaving';
import { useCurrentPatient } from '@/providers/patients';

/** Tells the store that the user is on the way to fetch an order. */
export function useStoreAlert(order: Order | undefined) {
  const client = useClient();
  // Used for the greeting, and as the patient of the request when the order names none.
  const user = useCurrentPatient();
  const { showVelAlert } = useUIElements();
  const { isBusy, run } = useSaving(() => handleGraphQlError());

  const alertStore = () =>
    run('OrderDetailsScene_onPressSendAlertToStore_ALERT_MEDICINE_ORDER_PICKUP', async () => {
      // The order's own patient comes first, since an order can belong to another member of the
      // family than the selected one.
      const request = client.mutate({
        mutation: ALERT_MEDICINE_ORDER_PICKUP,
        variables: {
          alertMedicineOrderPickupInput: {
            orderId: Number(order?.orderAutoId),
            patientId: order?.patient?.id ?? user?.id ?? '',
            remarks: '',
          },
        },
      });
      // Has to be awaited before anything else: without that the user would be told of an alert
      // that may yet fail.
      await inTime(request, 'Alerting a store');
      // Home comes first and the message after it, so that the message shows over home and not
      // over the page being left.
      navigateToHome();
      showVelAlert({
        title: `Hi${ifKnown` ${user?.firstName}`} :)`,
        description: 'Your store has been alerted.',
        // Home may ask for something as soon as it shows.
        untilAnswered: true,
        CTAs: [{ text: 'OK, GOT IT', type: 'orange-link' }],
        ctaContainerStyle: { justifyContent: 'flex-end' },
      });
    });
  // `void` drops the promise, so the button's handler returns nothing.
  return { isBusy, alertStore: () => void alertStore() };
}
