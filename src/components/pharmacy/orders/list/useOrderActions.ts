import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { AppRoutes } from '@/common/routes';
import { within } from '@/common/within';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import { GET_MEDICINE_ORDER_OMS_DETAILS_WITH_ADDRESS } from '@/graphql/documents/pharmacy/orders';
import { useCurrentPatient } from '@/providers/patients';
import { useReOrder } from '../parts/useReOrder';
import type { ShownOrder } from './model';

type Opening = { shipmentsNo: { total: number; current: number }; isTrackOrderBtn?: boolean };

/** Where the orders of the list lead. The page of an order hands back its newest record. */
export function useOrderActions(onComeBack: (order: ShownOrder) => void) {
  const client = useClient();
  const patientId = useCurrentPatient()?.id;
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { setLoading } = useUIElements();
  const reOrder = useReOrder({ navSrc: 'My Orders', isFromReorder: 'AutoreOrder', setLoading });

  async function loadDetails({ orderAutoId, billNumber }: ShownOrder) {
    const request = client.query({
      query: GET_MEDICINE_ORDER_OMS_DETAILS_WITH_ADDRESS,
      variables: {
        patientId,
        orderAutoId: billNumber ? 0 : Number(orderAutoId),
        billNumber: billNumber || '',
      },
      fetchPolicy: 'no-cache',
    });
    const { data } = await within(30_000, request, 'Loading the order');
    const details = data.getMedicineOrderOMSDetailsWithAddress?.medicineOrderDetails;
    if (!details) throw new Error('The order is not there');
    return details;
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
    buyAgain: () => navigation.navigate(AppRoutes.MedicineBuyAgain, { movedFrom: AppRoutes.YourOrdersScene }),
  };
}

export type OrderActions = ReturnType<typeof useOrderActions>;
