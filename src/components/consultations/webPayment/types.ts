import type { CheckoutParams } from '@/components/shared/booking/types';
import type { ConsultEventAttributes } from '@/helpers/analytics/orderEvents';
import type { PaymentInformation } from '@/helpers/analytics/paymentEvents';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import type { ProcessResult } from '@/platform/payments';

/** The parameters of the ways to pay. Any screen with a booking to pay may open them. */
export type ConsultCheckoutParams = Pick<
  CheckoutParams,
  | 'doctor'
  | 'appointmentInput'
  | 'price'
  | 'selectedTab'
  | 'consultedWithDoctorBefore'
  | 'callSaveSearch'
  | 'patientId'
  | 'isDoctorsOfTheHourStatus'
> & {
  doctorName?: string;
  couponApplied?: boolean;
  /** The membership to buy along. */
  planSelected?: MembershipPlan | null;
  /** The amount that members pay less. */
  orvanaDiscount?: number;
};

export type BookedAttributes = Pick<
  ConsultEventAttributes,
  | 'webEngageEventAttributes'
  | 'cleverTapConsultBookedEventAttributes'
  | 'appsflyerEventAttributes'
  | 'fireBaseEventAttributes'
>;

export type PaymentPageParams = Omit<
  ConsultCheckoutParams,
  'callSaveSearch' | 'patientId' | 'couponApplied' | 'orvanaDiscount'
> &
  BookedAttributes & {
    appointmentId: string;
    /** Of the payment order: by it the back end tells how the payment ended. */
    paymentId?: string;
    displayID?: string;
    doctorID: string;
    paymentTypeID: string;
    bankCode?: string;
  };

export type PaymentStatusParams = {
  /** Shown until the back end answers. */
  status?: string;
  paymentId?: string;
  paymentTypeID?: string;
  /** What the payment kit said, where it took part. */
  paymentStatus?: string;
  payload?: ProcessResult;
  defaultClevertapEventParams?: PaymentInformation;
  orderDetails: BookedAttributes & {
    /** The appointment. */
    orderId: string;
    /** Whose appointment it is. */
    patientId: string;
    price: number;
    doctorName?: string;
    doctorID: string;
    doctor: CheckoutParams['doctor'];
    appointmentDateTime: string;
    appointmentType?: string;
    coupon?: string | null;
    displayId?: string;
    isDoctorsOfTheHourStatus?: boolean;
    /** Members pay less for this way to consult. */
    isOrvanaDoctor: boolean;
    /** The membership that is bought along. */
    planSelected?: MembershipPlan | null;
  };
};
