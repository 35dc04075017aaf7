import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { askForOrder } from '@/components/shared/orders/medicines/askForOrder';
import type { ShownOrder } from '@/components/shared/orders/medicines/model';
import { useGoOnFor } from '@/components/shared/people/who/useGoOnFor';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { keyOf } from '../details/model';
import { useReOrder } from '../parts/useReOrder';

type Opening = { shipmentsNo: { total: number; current: number }; isTrackOrderBtn?: boolean };

/** Where the orders of a patient's list lead. */
export function useOrderActions(patientId: string | undefined) {
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const { setLoading } = useUIElements();
  const goOnFor = useGoOnFor();
  const shopBy = (open: () => void) => goOnFor(patientId, open, 'What you order goes');
  const reOrder = useReOrder({ navSrc: 'My Orders', isFromReorder: 'AutoreOrder', setLoading });

  async function loadDetails(order: ShownOrder) {
    const answer = await askForOrder(client, patientId, keyOf(order) ?? {});
    if (!answer?.medicineOrderDetails) throw new Error('The order is not there');
    return answer.medicineOrderDetails;
  }

  return {
    open(order: ShownOrder, opening: Opening) {
      navigation.navigate(AppRoutes.OrderDetailsScene, {
        orderAutoId: order.orderAutoId,
        billNumber: order.billNumber,
        patientId,
        ...opening,
      });
    },
    reOrder: (order: ShownOrder) => void reOrder(() => loadDetails(order)),
    buyAgain: () => shopBy(() => navigation.navigate(AppRoutes.MedicineBuyAgain)),
    orderNow: () =>
      shopBy(() => {
        const { buyAgainProducts: alsoBoughtItems } = pharmacyHomepageSelector(store.getState());
        navigation.navigate(AppRoutes.MedicineSearch, { alsoBoughtItems });
      }),
  };
}

export type OrderActions = ReturnType<typeof useOrderActions>;
