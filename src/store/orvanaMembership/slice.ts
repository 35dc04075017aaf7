import { createSelector, createSlice } from '@reduxjs/toolkit';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { settersOf } from '../setters';

/** Until when the user is, or was, a member. */
type Validity = {
  startDate?: string;
  endDate?: string;
  /** In days. */
  expiry?: number;
  plan_id?: string;
  source_identifier?: string;
};
type PaymentReference = {
  purchase_via_HC?: boolean | null;
  HC_used?: number | null;
  amount_paid?: number | null;
};

const initialState = {
  orvanaSavings: 0,
  renewNow: '',
  membershipPlans: [] as MembershipPlan[],
  orvanaDataLoading: true,
  showOrvanaPlans: false,
  verifyCorporateEmailOtpAndSubscribe: '',
  /** The plan that is bought by itself, or with the medicines in the cart. */
  orvanaPlanSelected: null as MembershipPlan | null,
  /** The plan that is bought with the consultation that is being booked. */
  consultationPlan: null as MembershipPlan | null,
  isOrvanaMembershipExpired: '',
  /** Percentages by product key. */
  orvanaCashback: null as Record<string, unknown> | null,
  isOrvanaSubscription: false,
  orvanaMembershipCharges: 0,
  orvanaSubPlanId: '',
  /** Empty for a user who is not a member, as far as is known. Only an answer of the back end sets it. */
  orvanaSubscriptionId: '',
  /** The back end could not be asked whether the user is a member: nobody may sell them a membership. */
  isMembershipUnknown: false,
  isOrvanaExpired: false,
  orvanaPaymentReference: null as PaymentReference | null,
  /** A plan was put into the checkout by the application, not by the user. */
  autoOrvanaPlanAdded: false,
  defaultOrvanaPlan: null as MembershipPlan | null,
  orvanaPlanValidity: null as Validity | null,
  upgradePlans: [] as { name: string; planId: string }[],
};

const slice = createSlice({
  name: 'orvanaMembership',
  initialState,
  reducers: {
    ...settersOf(initialState),
    forgetConsultationPlan: (state) => ({
      ...state,
      consultationPlan: null,
      defaultOrvanaPlan: null,
      autoOrvanaPlanAdded: false,
    }),
    resetOrvanaMembershipSlice: () => initialState,
  },
});

export const {
  setOrvanaSavings,
  setOrvanaDataLoading,
  setMembershipPlans,
  setUpgradePlans,
  setRenewNow,
  setShowOrvanaPlans,
  setVerifyCorporateEmailOtpAndSubscribe,
  setOrvanaPlanSelected,
  setConsultationPlan,
  forgetConsultationPlan,
  setIsOrvanaMembershipExpired,
  setOrvanaCashback,
  setIsOrvanaSubscription,
  setOrvanaMembershipCharges,
  setOrvanaSubPlanId,
  setOrvanaSubscriptionId,
  setIsMembershipUnknown,
  setIsOrvanaExpired,
  setOrvanaPaymentReference,
  setAutoOrvanaPlanAdded,
  setDefaultOrvanaPlan,
  setOrvanaPlanValidity,
  resetOrvanaMembershipSlice,
} = slice.actions;

type WithMembership = { orvanaMembership: typeof initialState };
export const orvanaMembershipSelector = (state: WithMembership) => state.orvanaMembership;

/** Whether the user is a member, as far as is known. A plan in a cart makes nobody a member yet. */
export const holdsMembership = ({ orvanaMembership }: WithMembership) =>
  orvanaMembership.orvanaSubscriptionId !== '';

/** The plan that is sold by itself: the usual one, until the user picks another. */
export const planForSale = ({
  orvanaMembership: { defaultOrvanaPlan, orvanaPlanSelected },
}: WithMembership) => defaultOrvanaPlan ?? orvanaPlanSelected;

/** Whether the user pays members' prices for consultations: as a member, or with a plan that is bought along. */
export const isOrvanaSubscribed = (state: WithMembership) => {
  const { autoOrvanaPlanAdded, consultationPlan, defaultOrvanaPlan } = state.orvanaMembership;
  return holdsMembership(state) || (!autoOrvanaPlanAdded && !!consultationPlan && !defaultOrvanaPlan);
};

/** The membership attributes that every event of the pharmacy carries. */
export const pharmacyOrvanaAttributesSelector = createSelector(
  orvanaMembershipSelector,
  ({ orvanaSubscriptionId, orvanaPaymentReference: paid, orvanaPlanSelected }) => {
    if (orvanaSubscriptionId)
      return {
        'Orvana Membership Added': 'Existing',
        'Orvana Membership Value': paid?.purchase_via_HC ? paid.HC_used : paid?.amount_paid,
      };
    const price = orvanaPlanSelected?.currentSellingPrice || null;
    return { 'Orvana Membership Added': price ? 'Yes' : 'No', 'Orvana Membership Value': price };
  },
);

export const selectDefaultPlan = <Plan extends Pick<MembershipPlan, 'defaultPack'>>(
  plans?: readonly Plan[] | null,
) => plans?.find((plan) => plan.defaultPack === true);

export default slice.reducer;
