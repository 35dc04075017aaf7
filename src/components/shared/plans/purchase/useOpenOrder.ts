/*
 * Decides whether an attempt to buy leads to a new order, to the previous one, or to none. The
 * checks go from the last order's payment to a membership already held, then to payments still
 * with the bank, and only then is anything ordered. The result is remembered in lastOrder, where
 * the next attempt begins.
 */
import { useBankCheck } from '@/components/shared/payment/useBankCheck';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import { dateFormatterDDMM } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';
import { lastingMembership, type Membership } from '@/helpers/membership/memberships';
import { goToConsultRoom } from '@/helpers/navigation';
import { goods, ordersSeen } from '@/helpers/payments/bankPayments';
import { paymentStatusOf } from '@/helpers/payments/paymentOutcome';
import { paymentStateOf } from '@/helpers/payments/paymentStates';
import { askWhatIsHeld } from '@/helpers/settle';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { isSameSale, type Sale } from './model';
import { lastOrder, orderPlan, type PlanOrder } from './planOrder';
import { useEndOfPurchase } from './useEndOfPurchase';

type OpenOrder = { order: PlanOrder; isPaid: boolean };

/**
 * The one order for a membership, however often and in whichever way somebody tries to buy it. Where there is
 * nothing to pay the user is told why, and no order comes.
 */
export function useOpenOrder() {
  const client = useClient();
  const patient = useCurrentPatient();
  const { isRenew } = useAppCommonData();
  const { showVelAlert } = useUIElements();
  const endPurchase = useEndOfPurchase();
  const stopIfWithBank = useBankCheck();

  // Ends the purchase as paid, which also forgets the last order, and leaves for the consult room
  // before the alert appears.
  function tellMember({ endDate }: Membership) {
    endPurchase('paid');
    goToConsultRoom();
    void ordersSeen(client, [goods.membership]);
    showVelAlert({
      title: 'You are an Orvana member',
      description: `Your membership is valid till ${dateFormatterDDMM(storedDayRead(endDate), 'DD MMMM YYYY')}. You have not been charged again.`,
    });
  }

  return async (sale: Sale, paysWithCredits = false): Promise<OpenOrder | undefined> => {
    const last = lastOrder.current;
    const status = last && (await askWhatIsHeld(() => paymentStatusOf(client, last.paymentId)));
    // Comes before the membership check: an order that was just paid may already count as a
    // membership, and the caller would then get no order instead of a paid one.
    if (last && paymentStateOf(status) === 'paid') {
      await ordersSeen(client, [last.paymentId]);
      return { order: last, isPaid: true };
    }
    const held = await askWhatIsHeld(() => lastingMembership(client));
    if (held) {
      tellMember(held);
      return undefined;
    }
    if (await stopIfWithBank([goods.membership])) return undefined;
    const buyer = { patient, isRenewal: Boolean(isRenew), paysWithCredits };
    // The same plan, coupon and amount take up the unpaid order again. If a coupon is dropped and
    // 800 becomes 1000, the sale differs and a new order is made.
    const order = last && isSameSale(last.sale, sale) ? last : await orderPlan(client, sale, buyer);
    // Reached only when ordering has succeeded; if orderPlan throws, the earlier order stays
    // remembered.
    lastOrder.current = order;
    return { order, isPaid: false };
  };
}
