import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { askForOrder } from '@/components/shared/orders/medicines/askForOrder';
import type { ShownOrder } from '@/components/shared/orders/medicines/model';
import { useGoOnFor } from '@/components/shared/people/who/useGoOnFor';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import { CommonBugFender } from '@/platform/logging';
import { keyOf } from '../details/model';
import { useReOrder } from '../parts/useReOrder';

type Opening = { shipmentsNo: { total: number; current: number }; isTrackOrderBtn?: boolean };

/** Where the orders of a patient's list lead. The page of an order hands back its newest record. */
export function useOrderActions(patientId: string | undefined, onComeBack: (order: ShownOrder) => void) {
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const { setLoading } = useUIElements();
  const goOnFor = useGoOnFor();
  const reOrder = useReOrder({ navSrc: 'My Orders', isFromReorder: 'AutoreOrder', setLoading });

  async function loadDetails(order: ShownOrder) {
    const answer = await askForOrder(client, patientId, keyOf(order) ?? {});
    if (!answer?.medicineOrderDetails) throw new Error('The order is not there');
    return answer.medicineOrderDetails;
  }

  const opened = useRef<ShownOrder>(undefined);
  const refreshOpened = useEffectEvent(() => {
    if (!opened.current) return;
    loadDetails(opened.current).then(onComeBack, (error: unknown) =>
      CommonBugFender(`${AppRoutes.YourOrdersScene}_refresh`, error),
    );
    opened.current = undefined;
  });
  const isFocused = useIsFocused();
  // The page of the order does not know what was done on pages opened from it, such as a new prescription.
  useEffect(() => {
    if (isFocused) refreshOpened();
  }, [isFocused]);

  return {
    open(order: ShownOrder, opening: Opening) {
      opened.current = order;
      navigation.navigate(AppRoutes.OrderDetailsScene, {
        orderAutoId: order.orderAutoId,
        billNumber: order.billNumber,
        patientId,
        ...opening,
        onGoBack: onComeBack,
      });
    },
    reOrder: (order: ShownOrder) => void reOrder(() => loadDetails(order)),
    buyAgain: () => goOnFor(patientId, () => navigation.navigate(AppRoutes.MedicineBuyAgain)),
  };
}

export type OrderActions = ReturnType<typeof useOrderActions>;
