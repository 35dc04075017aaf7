import type { ConsultPackageDetails } from '@/api/contentTypes';
import type { Subscription } from '@/helpers/consultations/heldPackages';
import type { Patient } from '@/providers/appCommonValues';

/** The parameters of the checkout of a package. */
export type PackageCheckoutParams = {
  packageDetailData: ConsultPackageDetails;
  selectedPlanIndex: number;
  isOneTap?: boolean;
  /** The patient of a one-tap consultation, which is booked as soon as it is paid. */
  oneTapPatient?: Patient;
};

/** The parameters of the page of a package that the user holds. */
export type HeldPackageParams = {
  planId?: string;
  subPlanId?: string;
  subscriptionId?: string;
  comingFrom?: string;
  onSubscriptionCancelled?: () => void;
};

export type PackageCancellationParams = { subscriptionId: string; onSubscriptionCancelled?: () => void };

/** A question with its answer, under the names of the catalogue or of the subscriptions. */
export type PackageQuestion = {
  FaqQuestion?: string | null;
  FaqAnswer?: string | null;
  question?: string | null;
  answer?: string | null;
};

/** How many consultations of a speciality a package gives. */
type PackageBenefit = {
  _id: string;
  attribute?: string;
  attribute_type?: { total?: number; used?: number; remaining?: number } | null;
  cta_action?: { meta?: { benefit_icon_urls?: { mobile_version?: string } | null } | null } | null;
};

/** A package that the user has bought, as the back end tells it among the subscriptions. */
export type PackageSubscription = Omit<Subscription, 'benefits'> & {
  benefits?: PackageBenefit[] | null;
  meta?: {
    terms_and_conditions?: string | null;
    freqeuntly_asked_questions?: PackageQuestion[] | null;
  } | null;
  cancellation?: { is_cancellable?: boolean | null } | null;
  subscription_details?: { plan_id?: string; sub_plan_id?: string; order_id?: string; _id?: string } | null;
};
