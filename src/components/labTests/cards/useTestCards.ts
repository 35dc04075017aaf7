/*
 * Gathers the cart, the current patient and the city into one object for cards, and turns their
 * taps into cart changes or page moves. The list's props serve `openDetails` alone: they give its
 * parameters and choose between replacing and pushing.
 */
import { useNavigation } from '@react-navigation/native';
import { AppRoutes } from '@/common/routes';
import { diagnostics } from '@/config/strings/labTests';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { pushed, replaced } from '@/helpers/stackActions';
import { useCartChanges } from '../useCartChanges';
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
  const { cartItems } = cart;
  const changes = useCartChanges();

  return {
    cartItems,
    paysMemberPrices: cart.paysMemberPrices,
    reader: {
      patient,
      isMember: cart.isDiagnosticOrvanaSubscription,
      city: diagnosticServiceabilityData?.city,
    },
    stateOf(item: TestItem): CartState {
      // Ids are compared as numbers, so "101" matches 101. The order being changed is asked first:
      // an item both there and in the cart counts as already added, not as removable.
      const isIt = (id: unknown) => Number(id) === Number(idOf(item));
      if (cart.modifiedOrderItemIds.some(isIt)) return diagnostics.alreadyAdded;
      return cartItems.some(({ id }) => isIt(id)) ? 'REMOVE' : 'ADD TO CART';
    },
    add: changes.add,
    remove: (item: TestItem) => changes.remove(idOf(item)),
    openDetails(item: TestItem, more?: object) {
      const params = detailsParams(item, props);
      // From a details page the next one takes its place, so they do not pile up behind the back
      // button. `more` goes along with a pushed page alone, where it wins over parameters of the
      // same name.
      navigation.dispatch(
        props.sourceScreen === AppRoutes.TestDetails
          ? replaced(AppRoutes.TestDetails, params)
          : pushed(AppRoutes.TestDetails, { ...params, ...more }),
      );
    },
  };
}
