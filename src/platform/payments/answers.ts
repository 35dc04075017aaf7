/** One entry of an eligibility answer: an app, or an account that pays later. */
export type EligibleMethod = {
  paymentMethod: string;
  isEligible?: boolean;
  /** How the app takes over: "intent" or "web". */
  flowType?: string;
  /** What the account may still spend. */
  balance?: number;
  gatewayErrorCode?: string;
  layout?: { icon?: string; ctaText?: string; subText?: string };
};
type Eligibility = { paymentMethodsEligibility?: EligibleMethod[] }[];

/** A linked wallet, or a pay-later account, as the kit reports it. */
export type KitWallet = {
  id?: string;
  wallet?: string;
  token?: string;
  linked?: boolean;
  currentBalance?: number;
  /** The accounts that one link covers. */
  subDetails?: { paymentMethod: string; currentBalance?: number }[];
};

/** What a UPI app said itself. */
type UpiAppAnswer = { Status?: string };

export type KitResult = KitWallet & {
  /** The action that was asked for; missing when the request itself was refused. */
  action?: string;
  /** "CHARGED", "AUTHORIZING", "PENDING_VBV", "JUSPAY_DECLINED" or another failure; for apps "true" when ready. */
  status?: string;
  /** The payment order that the answer is for: answers for an earlier one may still arrive. */
  orderId?: string;
  otherInfo?: {
    offers?: { errorCode?: string }[];
    /** A JSON text on Android, a record on iOS: `upiAppAnswer` reads both. */
    response?: { dropoutInfo?: { activityResponse?: string | UpiAppAnswer } };
  };
  paymentMethods?: { paymentMethodType: string }[];
  availableApps?: { packageName: string }[];
  apps?: Eligibility;
  consumerFinance?: Eligibility;
  list?: KitWallet[];
};

export type ProcessResult = {
  requestId: string;
  error: boolean;
  errorCode?: string;
  errorMessage?: string;
  payload: KitResult;
};

export type HyperEvent =
  { event: 'process_result'; payload: ProcessResult } | { event: 'hide_loader'; payload?: undefined };

/** The UPI app's own answer, where one took part. */
export function upiAppAnswer({ payload }: ProcessResult): UpiAppAnswer | undefined {
  const answer = payload.otherInfo?.response?.dropoutInfo?.activityResponse;
  if (typeof answer !== 'string') return answer;
  try {
    return answer ? (JSON.parse(answer) as UpiAppAnswer) : undefined;
  } catch {
    return undefined;
  }
}
