/*
 * Places an order as a chain of steps: settle an earlier attempt, check with the bank, confirm
 * what the page shows, buy the plan, save the order, create the payment and hand over. A failure
 * inside `attempt` is logged, told to the user and turned into undefined, at which the chain
 * stops. The checks come first because buying and saving leave something behind at the back end.
 * Two things outlive a stopped run: the bought plan, kept in the cart, and an unconfirmed result,
 * kept by `useHandover`. The next press picks up both.
 */
import { useNavigation } from '@react-navigation/native';
import { sumBy } from 'es-toolkit/math/sumBy';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { useBankCheck } from '@/components/shared/payment/useBankCheck';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { useClient } from '@/graphql/client/context';
import { twoDecimals } from '@/helpers/money';
import { ifKnown } from '@/helpers/text';
import { useSaving } from '@/helpers/useSaving';
import { CommonBugFender } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import { usePackageIds } from '../coupon/useCouponQuestion';
import type { Placing, Review, ReviewAmounts } from '../review/types';
import {
  bookingInput,
  changeInput,
  type BookingInput,
  type ChangeInput,
  type OrderMembership,
} from './inputs';
import { goodsIn } from './records';
import { buyPlan, payFor, saveBooking, saveChange, type SavedOrder } from './steps';
import { useHandover } from './useHandover';
import { useLatestReview } from './useLatestReview';
import { usePayPressed } from './usePayPressed';
import { useOrderRefusal } from './useOrderRefusal';

type Held = { orders: SavedOrder[]; input: BookingInput | ChangeInput; planId?: string };
type Told = { title: string; description: string; unDismissable?: boolean };

/** Places the order that is reviewed, once, and hands it over to be paid. */
export function usePlacing(review: Review, amounts: ReviewAmounts): Placing {
  const { mode, order } = review;
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const cart = useDiagnosticsCart();
  const patient = useCurrentPatient();
  const { isRenew } = useAppCommonData();
  const { orvanaSubscriptionId } = useSelector(orvanaMembershipSelector);
  const packageIds = usePackageIds();
  const { showVelAlert } = useUIElements();
  const { isBusy, run } = useSaving();
  const tellPayPressed = usePayPressed(review, amounts);
  const explainRefusal = useOrderRefusal(review);
  const handover = useHandover(review, amounts);
  const stopIfWithBank = useBankCheck();

  // The review may hold a plan that is not in the cart. The steps below read this constant, so
  // such a plan is neither bought nor charged.
  const plan = cart.isOrvanaAddedToCart ? review.plan : undefined;
  const confirmReview = useLatestReview(review, plan);
  // A missing or unreadable price counts as 0, since NaN would spoil the whole total.
  const planPrice = Number(plan?.currentSellingPrice) || 0;
  const uhOh = (description: string) => ({ title: common.uhOh, description });
  const notBooked = {
    title: `Hi${ifKnown` ${patient?.firstName}`}!`,
    description: diagnosticsCartPage.bookingOrderFailedMessage,
    unDismissable: true,
  };

  /** Undefined where the step failed, which the user has been told. */
  async function attempt<Result>(issue: string, told: Told, step: () => Promise<Result>) {
    try {
      // A step may also resolve to false, as `confirmReview` does once it has told of changes. No
      // second alert is shown then, and the caller stops on either value.
      return await step();
    } catch (error) {
      void CommonBugFender(issue, error);
      showVelAlert(told);
      return undefined;
    }
  }

  /** A plan that was bought for this cart, and not paid, is used again. */
  async function planForOrder() {
    const bought = cart.selectedOrvanaPlan;
    // Both parts are needed: another plan must be bought anew, and a plan that was merely selected
    // has no `boughtAs` yet.
    if (bought?.subPlanId === plan?.subPlanId && bought?.boughtAs) return bought.boughtAs;
    const told = uhOh('There was an error while confirming your order. Please try again!');
    const id = await attempt('callCreateOrvanaSubscription_ReviewPage', told, () =>
      buyPlan(client, {
        subPlanId: plan?.subPlanId,
        mobileNumber: patient?.mobileNumber,
        isRenewal: Boolean(isRenew),
      }),
    );
    // Kept at once, before the order is saved: if saving or paying fails, the next press finds the
    // id here and does not buy the plan twice.
    if (id && plan) cart.setSelectedOrvanaPlan({ ...plan, boughtAs: id });
    return id;
  }

  async function save(membership: OrderMembership) {
    // Only a change takes this way. A resample goes on below and is saved as a booking, like a new
    // order.
    if (mode === 'modify') {
      const input = changeInput(cart, review, membership);
      const saved = await attempt('TestsCart__saveModifiedOrder', notBooked, () =>
        saveChange(client, input, order?.patientId),
      );
      // The input travels with the saved order because the payment needs what was actually sent,
      // and the cart may change later. A failed step passes through as undefined.
      return saved && { ...saved, input };
    }
    tellPayPressed();
    const input = bookingInput(cart, review, membership);
    const saved = await attempt('ReviewOrder_saveHomeCollectionOrder', notBooked, () =>
      saveBooking(client, input),
    );
    return saved && { ...saved, input };
  }

  async function pay({ orders, input, planId }: Held) {
    // Rounded because sums of fractions drift: 0.1 + 0.2 gives 0.30000000000000004. Orders of 250
    // and 100 with a plan of 99 come to 449. The handover compares this total with 0 to decide
    // whether anything is paid online.
    const total = twoDecimals(sumBy(orders, ({ amount }) => amount) + planPrice);
    const paymentId = await attempt('TestCart_callInternalOrder', notBooked, () =>
      payFor(client, {
        orders,
        plan: planId ? { id: planId, price: planPrice, buyerId: patient?.id } : undefined,
        total,
        customerId: patient?.primaryPatientId ?? order?.patientId ?? patient?.id,
      }),
    );
    // Whoever has left the page meanwhile does not pay: what was kept for them lapses.
    if (paymentId && navigation.isFocused())
      await handover.complete({
        orders,
        input,
        paymentId,
        total,
        plan: plan && { ...plan, boughtAs: planId },
      });
  }

  async function place() {
    // Comes before everything else: true means that the earlier order was completed, or that
    // nobody could tell, and in both cases a new order might be a second one.
    if (await handover.resume()) return;
    if (await stopIfWithBank(goodsIn(cart, review))) return;
    // Must come before the plan is bought, as the plan's price and the membership are among the
    // things confirmed here.
    if (!(await attempt('ReviewOrder_latest', notBooked, confirmReview))) return;
    const planId = plan && (await planForOrder());
    // An undefined `planId` is a failure only where there is a plan; without one the order goes
    // on.
    if (plan && !planId) return;
    // A plan bought just now takes precedence over the membership in the store. The package ids go
    // along only with such a plan.
    const saved = await save({
      userSubscriptionId: planId ?? orvanaSubscriptionId,
      packageIds: plan && packageIds,
    });
    // A refusal is an answer and not an error, so `attempt` has shown no alert for it and the
    // explanation is still due.
    if (saved && 'refusals' in saved) await explainRefusal(saved.refusals);
    else if (saved) await pay({ ...saved, planId });
  }

  return { isPlacing: isBusy, placeOrder: () => void run('ReviewOrder_placeOrder', place) };
}
