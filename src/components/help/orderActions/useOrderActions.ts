/*
 * Carries out the action chosen for an issue: it leads to an article, the refunds, a form, the
 * return overlay or a cancellation. Each action first awaits `medicine.get()`, so one that starts
 * while the order is still being read joins that request, and one that starts after a failure asks
 * again. The answer then decides the way on, with the form as the last resort for returns and
 * refunds. `run` sends the work through `finding`, which also feeds the shared waiting state.
 */
import { useState } from 'react';
import { refundsToTell } from '@/components/shared/orders/medicines/order';
import { useOrderCancellation } from '@/components/shared/orders/medicines/cancel/useOrderCancellation';
import { useWaiting } from '@/components/ui/useWaiting';
import { needHelpQueryDetails } from '@/config/strings/help';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useSaving } from '@/helpers/useSaving';
import type { IssuesParams } from '@/components/shared/help/params';
import type { HelpCategory } from '@/components/shared/help/records';
import { delayMessage, type OrderAction } from './model';
import type { useMedicineOrder } from './useMedicineOrder';
import { useReturnOffer } from './useReturnOffer';

type Ways = {
  openArticle: (issue: HelpCategory, delay?: { orderDelayedMessage: string; isTatBreached: boolean }) => void;
  openRefunds: (issue: HelpCategory, known: Pick<IssuesParams, 'refund' | 'payment'>) => void;
  /** Lets the user write about the issue. */
  openForm: (issue: HelpCategory) => void;
};

/** Does what the user wants done with an order of medicines, once it is known how the order stands. */
export function useOrderActions(
  medicine: ReturnType<typeof useMedicineOrder>,
  { etd, refetchOrders }: IssuesParams,
  { openArticle, openRefunds, openForm }: Ways,
) {
  const { orderAutoId } = medicine;
  /** Why the order cannot be cancelled. */
  const [refusal, setRefusal] = useState<string>();
  const offer = useReturnOffer();
  const finding = useSaving(handleGraphQlError);
  // The status goes to `medicine` first, which keeps it even if reading the order again fails. The
  // list that the user came from is fetched again only where the params bring a way to do so.
  const cancellation = useOrderCancellation(orderAutoId, (status) => {
    medicine.onChange(status);
    refetchOrders?.();
  });
  useWaiting(medicine.isLoading || finding.isBusy || cancellation.isBusy);

  const actions: Record<OrderAction, (issue: HelpCategory) => Promise<void>> = {
    async tellDelay(issue) {
      const { tatBreached, medicineOrderDetails: order } = await medicine.get();
      // A missing `tatBreached` counts as not late, and the message and the article get the same
      // answer.
      const isLate = Boolean(tatBreached);
      const orderDelayedMessage = delayMessage({
        status: order?.currentStatus,
        orderTat: order?.orderTat,
        isLate,
        etd,
      });
      openArticle(issue, { orderDelayedMessage, isTatBreached: isLate });
    },
    async cancel() {
      const { orderCancellationAllowedDetails: rule } = await medicine.get();
      // Without a rule the order counts as not cancellable. `||` also replaces an empty message,
      // so `refusal` is never a blank text.
      if (rule?.cancellationAllowed) cancellation.start();
      else setRefusal(rule?.message || needHelpQueryDetails.message);
    },
    async return(issue) {
      // `show` answers true once its overlay is set, and then nothing else may open. On false an
      // issue with articles leads to them, and one without leads to the form.
      if (await offer.show(await medicine.get(), orderAutoId!)) return;
      if (issue.metadata?.kbs?.length) openArticle(issue);
      else openForm(issue);
    },
    async tellRefunds(issue) {
      const { medicineOrderDetails: order } = await medicine.get();
      // An order with no refunds to tell of would give an empty page, so the user gets to write
      // instead.
      const refunds = refundsToTell(order);
      if (refunds.length)
        openRefunds(issue, { refund: refunds, payment: order?.medicineOrderPayments ?? [] });
      else openForm(issue);
    },
  };

  return {
    run: (action: OrderAction, issue: HelpCategory) => void finding.run('', () => actions[action](issue)),
    refusal,
    /** The page tells of the cancellation alone. */
    isCancelling: refusal !== undefined || cancellation.sheet !== undefined,
    // Either of the two keeps `isCancelling` true, so both have to go before the page shows the
    // rest again.
    leaveCancellation() {
      setRefusal(undefined);
      cancellation.sheet?.onClose();
    },
    cancelSheet: cancellation.sheet,
    returnOverlay: offer.overlay,
  };
}

export type OrderActions = ReturnType<typeof useOrderActions>;
