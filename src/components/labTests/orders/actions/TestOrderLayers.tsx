/*
 * Mounts the two overlays of an order's page, each only while its flag in the actions is set. It
 * holds no state, so an overlay goes away only when the actions change their flag; the presses are
 * handed back to the same object.
 */
import { DIAGNOSTIC_SOURCE_FOR_PAYMENT_LINK } from '@/config/tables/labTestWords';
import { PaymentLinkPopUp } from '../paymentLink/PaymentLinkPopUp';
import type { UnpaidOrder } from '../paymentLink/model';
import type { OrderDetails } from '@/components/shared/orders/labTests/order';
import { PhleboCallPopup } from './PhleboCallPopup';
import type { TestOrderActions } from './useTestOrderActions';

type TestOrderLayersProps = {
  order: OrderDetails;
  /** All orders that were booked together. */
  multipleOrdersList: readonly UnpaidOrder[];
  /**
   * Carries both the flags and the functions that answer the overlays, so the page has to pass the
   * same actions that its buttons use; with a separate set, a press on the page would open nothing
   * here.
   */
  actions: TestOrderActions;
};

/** What the page of an order asks before it calls or pays. */
export const TestOrderLayers = ({ order, multipleOrdersList, actions }: TestOrderLayersProps) => (
  <>
    {actions.call.isAsked && (
      <PhleboCallPopup onPressBack={actions.call.cancel} onPressProceed={actions.call.proceed} />
    )}
    {actions.isPayNowPopUpOpen && (
      <PaymentLinkPopUp
        multipleOrdersList={multipleOrdersList}
        orderDetailData={order}
        setPayNowPopUp={actions.setPayNowPopUp}
        onPressClose={() => actions.setPayNowPopUp(false)}
        source={DIAGNOSTIC_SOURCE_FOR_PAYMENT_LINK.TRACK_ORDER}
      />
    )}
  </>
);
