import { OrderCancelComponent } from '@/components/shared/orders/medicines/cancel/OrderCancelComponent';
import { ReturnPolicyOverlay } from '@/components/shared/orders/medicines/ReturnPolicyOverlay';
import type { OrderActions } from './useOrderActions';

/** The dialogs about the order, over the page. Draw them last in a view that fills the screen. */
export const OrderActionLayers = ({ actions }: { actions: OrderActions }) => (
  <>
    {actions.returnOverlay && <ReturnPolicyOverlay {...actions.returnOverlay} />}
    {actions.cancelSheet && <OrderCancelComponent {...actions.cancelSheet} />}
  </>
);
