/*
 * Prepares the data for both ends of a web payment: the address that opens the payment service's
 * page, the test that tells when that page is done, and the parameters for the status screen that
 * follows. The functions are pure apart from reading AppConfig. usePaymentPage builds the address
 * once the token has loaded, tests each address the page reports, and builds the status parameters
 * when one of them passes.
 */
import { AppConfig } from '@/config/AppConfig';
import { storeCode } from '@/graphql/thisDevice';
import { withQuery } from '@/helpers/links';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { isOwnHost } from '@/helpers/ownHosts';
import type { PaymentPageParams, PaymentStatusParams } from '../types';

type Buyer = {
  patientId: string;
  mobileNumber: string;
  /** Of the signed-in user; empty where it cannot be had. */
  token: string;
  /** The membership that is bought along. */
  plan?: MembershipPlan | null;
};

/** The address of the payment service's page. */
export function pageAddress(params: PaymentPageParams, { patientId, plan, ...buyer }: Buyer) {
  const { CONSULT_PG_BASE_URL, ORVANA_PLAN_ID } = AppConfig.Configuration;
  const { appointmentId, price, paymentTypeID, bankCode } = params;
  // Optional values are spread in, so without a bank code or a plan their keys are left out
  // altogether. The price goes as text: 499 becomes '499'.
  return withQuery(`${CONSULT_PG_BASE_URL}/consultpayment`, {
    appointmentId,
    patientId,
    price: String(price),
    paymentTypeID,
    paymentModeOnly: 'YES',
    ...(bankCode && { bankCode }),
    utm_token: buyer.token,
    utm_mobile_number: buyer.mobileNumber,
    ...(plan && { planId: ORVANA_PLAN_ID, subPlanId: plan.subPlanId ?? '', storeCode }),
  });
}

/** Whether the payment service has come to an end; how it ended only the back end knows. */
export function isResult(address: string) {
  const { CONSULT_PG_SUCCESS_PATH, CONSULT_PG_ERROR_PATH } = AppConfig.Configuration;
  // Both tests must hold: the address contains one of the two configured end paths, and isOwnHost
  // accepts it. An end path on any other host does not count as an end.
  const isEnd = [CONSULT_PG_SUCCESS_PATH, CONSULT_PG_ERROR_PATH].some((path) => address.includes(path));
  return isEnd && isOwnHost(address);
}

/**
 * The status starts as pending because the end of the page does not tell the result. Here orderId
 * carries the appointment's id, while paymentId is what the status screen queries with.
 */
export function statusParams(
  params: PaymentPageParams,
  isOrvanaDoctor: boolean,
  plan: Buyer['plan'],
): PaymentStatusParams {
  const { appointmentInput: input } = params;
  return {
    status: 'PAYMENT_PENDING_PG',
    paymentId: params.paymentId,
    paymentTypeID: params.paymentTypeID,
    orderDetails: {
      orderId: params.appointmentId,
      patientId: input.patientId,
      price: params.price,
      doctorName: params.doctorName,
      doctorID: params.doctorID,
      doctor: params.doctor,
      appointmentDateTime: input.appointmentDateTime,
      appointmentType: input.appointmentType,
      coupon: input.couponCode,
      displayId: params.displayID,
      webEngageEventAttributes: params.webEngageEventAttributes,
      cleverTapConsultBookedEventAttributes: params.cleverTapConsultBookedEventAttributes,
      appsflyerEventAttributes: params.appsflyerEventAttributes,
      fireBaseEventAttributes: params.fireBaseEventAttributes,
      isDoctorsOfTheHourStatus: params.isDoctorsOfTheHourStatus,
      isOrvanaDoctor,
      planSelected: plan,
    },
  };
}
