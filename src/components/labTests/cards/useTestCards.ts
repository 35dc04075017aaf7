import { StackActions, useNavigation } from '@react-navigation/native';
import { AppRoutes } from '@/common/routes';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { detailsParams, idOf } from './model';
import type { TestCardsProps, TestItem } from './types';

/** What a card's control does with its item. */
export type CartState = 'ALREADY ADDED' | 'REMOVE' | 'ADD TO CART';

/** What cards read of the lab-test cart, and do with it and with the pages. */
export function useTestCards(props: TestCardsProps) {
  const navigation = useNavigation();
  const patient = useCurrentPatient();
  const { diagnosticServiceabilityData } = useAppCommonData();
  const cart = useDiagnosticsCart();
  const { modifiedOrder, cartItems } = cart;

  /** The order that is being changed asks for what the cart holds. */
  function changeOrder(items: DiagnosticsCartItem[]) {
    if (!modifiedOrder?.patientId) return;
    cart.setModifiedPatientCart([{ patientId: String(modifiedOrder.patientId), cartItems: items }]);
  }

  return {
    cartItems,
    reader: {
      patient,
      isMember: cart.isDiagnosticOrvanaSubscription,
      city: diagnosticServiceabilityData?.city,
    },
    stateOf(item: TestItem): CartState {
      const isIt = (id: unknown) => Number(id) === Number(idOf(item));
      if (cart.modifiedOrderItemIds.some(isIt)) return 'ALREADY ADDED';
      return cartItems.some(({ id }) => isIt(id)) ? 'REMOVE' : 'ADD TO CART';
    },
    add(item: DiagnosticsCartItem) {
      cart.addCartItem(item);
      changeOrder([...cartItems, item]);
    },
    remove(item: TestItem) {
      const id = String(idOf(item));
      cart.removeCartItem(id);
      cart.removeMultiPatientCartItems(id);
      changeOrder(cartItems.filter((one) => Number(one.id) !== Number(id)));
    },
    openDetails(item: TestItem, more?: object) {
      const params = detailsParams(item, props);
      navigation.dispatch(
        props.sourceScreen === AppRoutes.TestDetails
          ? StackActions.replace(AppRoutes.TestDetails, params)
          : StackActions.push(AppRoutes.TestDetails, { ...params, ...more }),
      );
    },
  };
}

export type TestCards = ReturnType<typeof useTestCards>;
