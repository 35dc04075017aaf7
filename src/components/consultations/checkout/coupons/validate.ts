import { validateConsultCoupon } from '@/api/coupons';
import { inTime } from '@/common/inTime';
import { CommonBugFender } from '@/platform/logging';

/** The consultation to which a coupon should apply. */
export type ConsultCartData = {
  billAmount: number;
  pinCode?: string;
  consultations: {
    hospitalId?: string | null;
    doctorId: string;
    specialityId?: string | null;
    /** In milliseconds. */
    consultationTime: number;
    consultationType: 0 | 1;
    cost: number;
    rescheduling: boolean;
  }[];
  /** The user's running plans: some coupons are for the holders of a plan only. */
  packageIds: string[];
};

type Asked = {
  coupon: string;
  cart: ConsultCartData;
  mobile: string;
  email: string;
  token: string;
};

/** `fee` is the amount for which the coupon was accepted: for another one it must be checked again. */
export type AppliedCoupon = { code: string; discount: number; message: string; fee: number };

/** Why a coupon does not apply, in words for the user. */
export class CouponRefusal extends Error {
  constructor(
    text: string | undefined,
    /** The coupon service did not answer. */
    readonly isUnanswered = false,
  ) {
    super(text || 'Oops! seems like we are having an issue with coupon code. Please try again.');
  }
}
const UNAVAILABLE = 'Sorry, unable to validate coupon right now.';

/** Asks the coupon service whether a code applies. Rejects with a `CouponRefusal` only. */
export async function validateCoupon({ coupon, cart, token, ...user }: Asked): Promise<AppliedCoupon> {
  const request = validateConsultCoupon({ ...user, ...cart, coupon }, token);
  const { errorCode, errorMsg, response } = await inTime(request, 'Validating a coupon').then(
    ({ data }) => data,
    (error) => {
      void CommonBugFender('validatingConsultCoupon', error);
      throw new CouponRefusal(UNAVAILABLE, true);
    },
  );
  if (errorCode) throw new CouponRefusal(errorMsg);
  if (!response?.valid) throw new CouponRefusal(response?.reason);
  return {
    code: coupon,
    discount: Number(response.discount) || 0,
    message: typeof response.successMessage === 'string' ? response.successMessage : '',
    fee: cart.billAmount,
  };
}
