import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import dayjs from 'dayjs';
import { AppRoutes } from '@/common/routes';
import { completeOrder, paymentStatusOf } from '@/components/payments/completeOrder';
import type { PaymentParams } from '@/components/payments/types';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { general } from '@/config/strings/general';
import { payment } from '@/config/strings/payments';
import { useClient } from '@/graphql/client/context';
import { askForMemberships, type Membership } from '@/helpers/membership/memberships';
import { goToConsultRoom } from '@/helpers/navigation';
import { askWhatIsHeld } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { store } from '@/store/store';
import { isSameSale, type Sale } from './model';
import { lastOrder, orderPlan, type PlanOrder } from './planOrder';
import { useEndOfPurchase } from './useEndOfPurchase';

/** Home welcomes the new member by this, once it comes with the status "success". */
const welcomeFor = ({ endDate }: PlanOrder) => ({ orvanaActivated: true, orvanaPlanValidity: endDate });

/** Buys a membership once, however often it is tried. */
export function usePurchase(customerId: string, onToPay: () => void) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const client = useClient();
  const patient = useCurrentPatient();
  const { isRenew } = useAppCommonData();
  const { setLoading, showVelAlert } = useUIElements();
  const endPurchase = useEndOfPurchase();
  const { run } = useSaving(() =>
    showVelAlert({ title: general.genericErrorTitle, description: general.genericError }),
  );

  function welcome(order: PlanOrder) {
    endPurchase('paid');
    goToConsultRoom({ ...welcomeFor(order), paymentStatus: 'success' });
  }

  function tellMember({ endDate }: Membership) {
    endPurchase('paid');
    goToConsultRoom();
    showVelAlert({
      title: 'You are an Orvana member',
      description: `Your membership is valid till ${dayjs(endDate).format('DD MMMM YYYY')}. You have not been charged again.`,
    });
  }

  /** A membership that the application has not heard of yet, such as one whose payment came through late. */
  async function unknownMembership() {
    if (store.getState().orvanaMembership.orvanaSubscriptionId) return undefined;
    const [held] = await askWhatIsHeld(() => askForMemberships(client, patient?.mobileNumber ?? ''));
    return held;
  }

  async function buy(sale: Sale) {
    const last = lastOrder.current;
    const status = last && (await askWhatIsHeld(() => paymentStatusOf(client, last.paymentId)));
    if (last && status === 'TXN_SUCCESS') return welcome(last);
    if (status === 'PENDING')
      return showVelAlert({
        title: payment.paymentPending,
        description: payment.checkingWithBankThisMayTakeTime,
      });
    const held = await unknownMembership();
    if (held) return tellMember(held);

    const isOrdered = last && isSameSale(last.sale, sale);
    const order = isOrdered ? last : await orderPlan(client, sale, { patient, isRenewal: Boolean(isRenew) });
    lastOrder.current = order;
    if (sale.toPay === 0) {
      await completeOrder(client, order.paymentId);
      return welcome(order);
    }
    onToPay();
    const params: PaymentParams = {
      paymentId: order.paymentId,
      amount: sale.toPay,
      orderDetails: { orderId: order.subscriptionId, orvanaParams: welcomeFor(order) },
      businessLine: 'subscription',
      customerId,
    };
    return navigation.navigate(AppRoutes.PaymentMethods, params);
  }

  return (sale: Sale) =>
    run('Orvana_Purchase_Initiation_Failed', async () => {
      setLoading(true);
      try {
        await buy(sale);
      } finally {
        setLoading(false);
      }
    });
}
