/*
 * Works out which screen follows a payment, and with what params, without navigating itself. One
 * function picks the screen by business line and fills it from the order and the payment's result;
 * the other finds the page of an order that already exists, for when nothing is left to pay. Both
 * depend on their arguments alone, so a caller may ask for a page early just to learn its name.
 */
import type { ScreenName } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { OrderDetails, PaymentOutcome, PaymentParams } from '@/components/shared/payment/types';
import type { PaymentInformation } from '@/helpers/analytics/paymentEvents';
import type { ProcessResult } from '@/platform/payments';

type Result = {
  paymentStatus: PaymentOutcome;
  isCOD: boolean;
  /** What the payment kit said; missing where it took no part. */
  payload?: ProcessResult;
  defaultClevertapEventParams: PaymentInformation;
  cartTat: unknown;
  /** The payment page was left before the bank decided: the cart may hold other things by now. */
  isLate?: boolean;
};

/**
 * Name and params travel as a pair, ready to be handed to a navigation helper.
 */
type Page = { name: ScreenName; params: object };

/**
 * The two order pages take different ids: this one a number, made from displayId, the one for
 * tests a string, made from id. They can't be swapped.
 */
const medicineOrderPage = (orderAutoId: number) => ({
  name: AppRoutes.OrderDetailsScene,
  params: { orderAutoId, goToHomeOnBack: true },
});
const testOrderPage = (orderId: string) => ({
  name: AppRoutes.TestOrderDetails,
  params: { orderId, goToHomeOnBack: true },
});

/** The page of an order that asked for its own payment. A link may be for somebody else's order. */
export function ownOrderOf({ movedFrom, isPharmaOrder, isDiagOrder, orderDetails }: PaymentParams) {
  // Has to come before the flags: a link to a medicine order has isPharmaOrder set too, and would
  // otherwise open that order.
  if (movedFrom === 'deeplink') return undefined;
  if (isPharmaOrder) return medicineOrderPage(Number(orderDetails.displayId));
  // With neither flag set there is no page to show, and the caller must have another place to go,
  // such as home.
  return isDiagOrder ? testOrderPage(String(orderDetails.id)) : undefined;
}

/**
 * The empty object lets an order without these params be spread all the same.
 */
const membershipOf = ({ orvanaParams }: OrderDetails) => orvanaParams ?? {};

/** Where each business line tells what became of its payment. */
export function resultPage(order: PaymentParams, result: Result): Page {
  const { paymentId, orderDetails, amount } = order;
  const { paymentStatus, isCOD, payload, defaultClevertapEventParams, cartTat } = result;
  // Shared by five of the seven pages. The subscription and doctorPackage cases pick their own few
  // fields and leave out the kit's payload.
  const known = { paymentId, paymentStatus, defaultClevertapEventParams, payload };
  // There is no default case: under strict null checks the declared return type makes the compiler
  // reject a new business line until it has a page here.
  switch (order.businessLine) {
    case 'diagnostics':
      // Only this page is given isLate. A missing modifiedOrder is passed as null, not undefined.
      return {
        name: AppRoutes.PaymentStatusDiag,
        params: {
          ...known,
          orderDetails,
          isCOD,
          eventAttributes: order.eventAttributes,
          isModify: order.modifiedOrder ?? null,
          isOrvanaAddedToCart: order.isOrvanaAddedToCart,
          verticalSpecificEventAttributes: order.verticalSpecificData,
          amount,
          isResampleFlow: order.isResampleFlow,
          isLate: result.isLate,
        },
      };
    case 'consult':
      // The fallbacks replace only null and undefined, so a delayTime of 0 or a cashbackEnabled of
      // false goes through unchanged.
      return {
        name: AppRoutes.PaymentStatusConsult,
        params: {
          ...known,
          orderDetails,
          delayExpected: order.delayExpected ?? false,
          delayTime: order.delayTime ?? 0,
          amount,
          cashbackAmount: order.cashbackAmount ?? 0,
          cashbackEnabled: order.cashbackEnabled ?? false,
          doctorId: order.doctorId,
        },
      };
    case 'pharma':
      return {
        name: AppRoutes.PaymentStatusPharma,
        params: {
          ...known,
          amount,
          orderDetails,
          checkoutEventAttributes: order.checkoutEventAttributes,
          cleverTapCheckoutEventAttributes: order.cleverTapCheckoutEventAttributes,
          isCOD,
          transactionId: order.transactionId,
          orders: order.orders,
          cartTat,
        },
      };
    case 'subscription':
      // paymentStatus is spread last, so it wins over a field of the same name in the membership
      // params.
      return { name: AppRoutes.TabBar, params: { ...membershipOf(orderDetails), paymentStatus } };
    case 'vaccination':
      return {
        name: AppRoutes.VaccineBookingConfirmationScreen,
        params: { ...known, appointmentId: orderDetails.orderId, displayId: orderDetails.displayId },
      };
    case 'paymentLink':
      return {
        name: AppRoutes.PaymentConfirmation,
        params: {
          ...known,
          orderId: orderDetails.orderId,
          amount,
          businessLine: order.businessLine,
        },
      };
    case 'doctorPackage':
      return {
        name: AppRoutes.PackagePaymentStatus,
        params: { paymentStatus, paymentId, orderDetails, oneTapPatient: order.oneTapPatient },
      };
  }
}
