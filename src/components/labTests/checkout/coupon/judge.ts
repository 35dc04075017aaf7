import { sumBy } from 'es-toolkit/math/sumBy';
import { validateConsultCoupon } from '@/api/coupons';
import { inTime } from '@/common/inTime';
import { createDiagnosticValidateCouponLineItems, planned } from '@/helpers/labTests/coupons';
import type { CouponResult, CouponTest } from '@/helpers/labTests/lines';
import { twoDecimals } from '@/helpers/money';
import { CommonBugFender } from '@/platform/logging';
import type { ItemGroup } from '../review/types';

/** A coupon as the cart keeps it. */
export type AppliedCoupon = Omit<CouponResult, 'diagnostics'> & {
  coupon: string;
  successMessage: string;
  textOffer?: string;
  diagnostics?: readonly (CouponTest & { freeHomeCollection?: boolean })[] | null;
  /** The cart for which the service has judged the coupon, as text. */
  judgedFor: string;
};

/** The cart as coupons are judged for it. */
export type CouponQuestion = {
  groups: readonly ItemGroup[];
  isMember: boolean;
  mobile: string;
  pinCode: string;
  packageIds: string[];
};

type Verdict =
  | { kind: 'valid'; coupon: AppliedCoupon }
  /** The service says why the coupon does not apply. */
  | { kind: 'refused'; reason?: string }
  /** The service could not judge it; it may have said why. */
  | { kind: 'failed'; message?: string };

/** What a request says of the cart. The first one knows of no coupon, so each item has its own plan. */
export function contextOf({ groups, isMember, ...user }: CouponQuestion, coupon?: CouponResult) {
  const carts = groups.map(({ patientId, cartItems }) => ({
    patientId: patientId.join(),
    cartItems: cartItems.map((item) => planned(item, isMember, coupon)),
  }));
  const diagnostics = createDiagnosticValidateCouponLineItems(carts, isMember);
  return {
    ...user,
    billAmount: sumBy(diagnostics, ({ specialPrice, quantity }) => specialPrice * quantity),
    diagnostics,
  };
}

export const discountOf = ({ diagnostics }: Pick<AppliedCoupon, 'diagnostics'>) =>
  twoDecimals(
    sumBy(
      (diagnostics ?? []).filter(({ applicable }) => applicable),
      ({ discountAmt, quantity }) => (discountAmt ?? 0) * (quantity ?? 1),
    ),
  );

/** Identifies a question: the same for the same cart. */
export const keyOf = (question: CouponQuestion) => JSON.stringify([question.isMember, contextOf(question)]);

type Response = Partial<AppliedCoupon> & { valid?: boolean; reason?: string };

/**
 * Has the service judge a coupon: once more at the prices that the coupon leaves, where it ends plans. Tells before
 * each time.
 */
export async function judgeCoupon(
  code: string,
  question: CouponQuestion,
  token: string,
  issue: string,
  tellAsked?: () => void,
): Promise<Verdict> {
  async function ask(before?: CouponResult): Promise<Verdict> {
    tellAsked?.();
    const asked = validateConsultCoupon({ ...contextOf(question, before), coupon: code }, token);
    const { errorCode, errorMsg, response } = (await inTime(asked, 'Checking the coupon')).data;
    if (errorCode) {
      void CommonBugFender(issue, errorMsg);
      return { kind: 'failed', message: errorMsg };
    }
    const answer = (response ?? {}) as Response;
    if (!answer.valid) return { kind: 'refused', reason: answer.reason };
    const endsPlans =
      (question.isMember && !answer.orvanaBenefits) || answer.diagnostics?.some(({ onMrp }) => onMrp);
    if (!before && endsPlans) return ask(answer);
    const { coupon = code, successMessage = '' } = answer;
    return { kind: 'valid', coupon: { ...answer, coupon, successMessage, judgedFor: keyOf(question) } };
  }
  try {
    return await ask();
  } catch (error) {
    void CommonBugFender(issue, error);
    return { kind: 'failed' };
  }
}
