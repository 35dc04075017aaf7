import type { Issues } from '../issues/useIssues';
import { FoldingCard, STILL_NOT_RESOLVED } from '../ticketForm/FoldingCard';
import { TicketForm } from '../ticketForm/TicketForm';
import { RefundDetails } from './RefundDetails';

/** The money that goes back for an order, and a form for those who miss it. */
export const RefundView = ({ page }: { page: Issues }) => (
  <>
    <RefundDetails refunds={page.refund} paymentDetails={page.payment} />
    <FoldingCard title={STILL_NOT_RESOLVED} isOpen={page.expandedIssue !== ''} onToggle={page.openRefundForm}>
      <TicketForm form={page.form} />
    </FoldingCard>
  </>
);
