import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { askForOrder } from '@/components/shared/orders/medicines/askForOrder';
import type { ShownOrder } from '@/components/shared/orders/medicines/model';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import { useCurrentPatient } from '@/providers/patients';
import { keyOf } from '../details/model';
import { useReOrder } from '../parts/useReOrder';

type Opening = { shipmentsNo: { total: number; current: number }; isTrackOrderBtn?: boolean };

/** Where the orders of the list lead. The page of an order hands back its newest record. */
export function useOrderActions(onComeBack: (order: ShownOrder) => void) {
  const client = useClient();
  const patientId = useCurrentPatient()?.id;
  const navigation = useNavigation<Navigation>();
  const { setLoading } = useUIElements();
  const reOrder = useReOrder({ navSrc: 'My Orders', isFromReorder: 'AutoreOrder', setLoading });

  async function loadDetails(order: ShownOrder) {
    const answer = await askForOrder(client, patientId, keyOf(order) ?? {});
    if (!answer?.medicineOrderDetails) throw new Error('The order is not there');
    return answer.medicineOrderDetails;
  }

  return {
    open: ({ orderAutoId, billNumber }: ShownOrder, opening: Opening) =>
      navigation.navigate(AppRoutes.OrderDetailsScene, {
        orderAutoId,
        billNumber,
        ...opening,
        onGoBack: onComeBack,
      }),
    reOrder: (order: ShownOrder) => void reOrder(() => loadDetails(order)),
    buyAgain: () => navigation.navigate(AppRoutes.MedicineBuyAgain),
  };
}

export type OrderActions = ReturnType<typeof useOrderActions>;
