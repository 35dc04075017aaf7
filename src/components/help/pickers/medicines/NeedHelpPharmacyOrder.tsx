/*
 * Fills the shared OrderPicker with the pharmacy texts, the order cards and the callbacks of
 * useNeedHelpPharmacyOrder. The picker decides which orders show and when, while the hook reports
 * the presses and navigates.
 */
import { general } from '@/config/strings/general';
import { OrderPicker } from '../parts/OrderPicker';
import { OrderCard } from './OrderCard';
import { useNeedHelpPharmacyOrder } from './useNeedHelpPharmacyOrder';

/** Lets the user pick the order of medicines that help is about, or go on without one. */
export function NeedHelpPharmacyOrder() {
  // The list goes to the picker whole, with its loading and failure flags; what remains in page
  // are the handlers.
  const { list, ...page } = useNeedHelpPharmacyOrder();
  return (
    <OrderPicker
      title={general.medicines.toUpperCase()}
      caption={general.recentOrders}
      list={list}
      keyOf={({ id }) => String(id)}
      renderOrder={(order) => (
        <OrderCard
          orderDetail={order}
          onPress={() => page.openOrder(order)}
          onPressCancel={() => page.openCancellation(order)}
          onPressHelp={() => page.openHelp(order)}
        />
      )}
      more={{ title: general.chooseFromPreviousOrders, onPress: page.reportMore }}
      failureNote={general.ifYourOrderFailed}
      other={{ title: general.otherIssueNotMyOrders, onPress: page.openWithoutOrder }}
      onPressBack={page.leave}
    />
  );
}
