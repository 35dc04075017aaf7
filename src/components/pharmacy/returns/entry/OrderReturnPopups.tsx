import { ReturnPolicyOverlay } from '@/components/shared/orders/medicines/ReturnPolicyOverlay';
import { BottomFeedbackModal } from '../../orders/parts/BottomFeedbackModal';
import { ReturnsFeedbackPopup } from './ReturnsFeedbackPopup';
import type { useOrderReturns } from './useOrderReturns';

/** What `useOrderReturns` lets appear above the page of an order. */
export const OrderReturnPopups = (props: ReturnType<typeof useOrderReturns>['popups']) => (
  <>
    <ReturnPolicyOverlay {...props.policyOverlay} />
    {props.order && props.returnable && (
      <BottomFeedbackModal
        name="Your feedback on the return"
        modalVisible={props.feedback.isShown}
        close={props.feedback.dismiss}
      >
        <ReturnsFeedbackPopup
          orderDetails={props.order}
          returnOrderItemDetails={props.returnable}
          setShowFeedbackPopup={props.feedback.setShown}
        />
      </BottomFeedbackModal>
    )}
  </>
);
