/*
 * Gives the cards of the order list their handlers: opening the details, ordering again, and going
 * to the screens for buying. Opening passes onGoBack along as a route param, which lets the
 * details screen hand a newer order back to the list. Ordering again first fetches the full order,
 * since the list's entry is used only for its numbers.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { askForOrder } from '@/components/shared/orders/medicines/askForOrder';
import type { ShownOrder } from '@/components/shared/orders/medicines/model';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { useReOrder } from '../parts/useReOrder';

type Opening = { shipmentsNo: { total: number; current: number }; isTrackOrderBtn?: boolean };

/** Where the orders of a patient's list lead. */
export function useOrderActions(patientId: string | undefined, onGoBack: (order: ShownOrder) => void) {
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const { setLoading } = useUIElements();
  const reOrder = useReOrder({ navSrc: 'My Orders', isFromReorder: 'AutoreOrder', setLoading });

  async function loadDetails({ billNumber, orderAutoId }: ShownOrder) {
    // A bill number takes precedence over the order number: with the bill number 'B7' the key is 0
    // and 'B7', while order 123 without a bill gives 123 and an empty bill number.
    const key = { orderAutoId: billNumber ? 0 : Number(orderAutoId), billNumber: billNumber ?? '' };
    const answer = await askForOrder(client, patientId, key);
    // Throwing rejects the promise given to reOrder, so it never receives an order without
    // details.
    if (!answer?.medicineOrderDetails) throw new Error('The order is not there');
    return answer.medicineOrderDetails;
  }

  return {
    open({ orderAutoId, billNumber }: ShownOrder, opening: Opening) {
      navigation.navigate(AppRoutes.OrderDetailsScene, { orderAutoId, billNumber, onGoBack, ...opening });
    },
    reOrder: (order: ShownOrder) => void reOrder(() => loadDetails(order)),
    buyAgain: () => navigation.navigate(AppRoutes.MedicineBuyAgain, { movedFrom: AppRoutes.YourOrdersScene }),
    orderNow() {
      // The store is read at the moment of the press, so the products are current and the list
      // needs no subscription to them.
      const { buyAgainProducts: alsoBoughtItems } = pharmacyHomepageSelector(store.getState());
      navigation.navigate(AppRoutes.MedicineSearch, { alsoBoughtItems });
    },
  };
}

export type OrderActions = ReturnType<typeof useOrderActions>;
