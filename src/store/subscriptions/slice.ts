import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export type Subscription = {
  _id: string;
  status?: string | null;
  sub_plan_id?: string | null;
  end_date?: string | null;
  aggregated_end_date?: string | null;
  payment_reference?: { invoice_url?: string | null; [field: string]: unknown } | null;
  group_plan?: {
    name?: string | null;
    plan_id?: string | null;
    meta?: { is_corporate_plan?: boolean | null } | null;
  } | null;
  membership_card_details?: Record<string, unknown> | null;
  benefits?: { header_content?: string | null }[] | null;
};

export const ActionTypes = {
  FETCH_USER_SUBSCRIPTIONS: 'subscriptions/FETCH_USER_SUBSCRIPTIONS',
  FETCH_USER_SUBSCRIPTIONS_WITH_BENEFITS: 'subscriptions/FETCH_USER_SUBSCRIPTIONS_WITH_BENEFITS',
  DOWNLOAD_INVOICE: 'subscriptions/DOWNLOAD_INVOICE',
} as const;

export const getSuccessActionType = (type: string) => `${type}/SUCCESS`;
export const getFailedActionType = (type: string) => `${type}/FAILED`;

const initialState = {
  subscriptions: { byIds: {} as Record<string, Subscription>, ids: [] as string[] },
  showSpinner: false,
};
type State = typeof initialState;

const slice = createSlice({
  name: 'subscriptions',
  initialState,
  reducers: {
    setSubscriptions(state, { payload }: PayloadAction<Subscription[]>) {
      state.subscriptions = {
        byIds: Object.fromEntries(payload.map((one) => [one._id, one])),
        ids: payload.map((one) => one._id),
      };
    },
    setSpinner(state, { payload }: PayloadAction<boolean>) {
      state.showSpinner = payload;
    },
    resetSubscriptions: () => initialState,
  },
});

export const { setSubscriptions, setSpinner, resetSubscriptions } = slice.actions;

type WithSubscriptions = { subscriptionSlice: State };
const hasStatus = (one: Subscription | undefined, status: string) => one?.status?.toLowerCase() === status;
const isCorporate = (one: Subscription | undefined) => one?.group_plan?.meta?.is_corporate_plan;
const inOrder = ({ subscriptionSlice: { subscriptions } }: WithSubscriptions) =>
  subscriptions.ids.map((id) => subscriptions.byIds[id]).filter((one) => one !== undefined);
const byId = (id: string) => (state: WithSubscriptions) => state.subscriptionSlice.subscriptions.byIds[id];

export const selectors = {
  getSubscriptions: (state: WithSubscriptions) => Object.values(state.subscriptionSlice.subscriptions.byIds),
  getSubscriptionsIds: (state: WithSubscriptions) => state.subscriptionSlice.subscriptions.ids,
  getSubscriptionDetailsById: byId,
  isCorporatePlanActive: (state: WithSubscriptions) =>
    inOrder(state).find((one) => isCorporate(one) && hasStatus(one, 'active')),
  getCurrentCorporatePlan: (state: WithSubscriptions) => inOrder(state).find(isCorporate),
  isSpinnerActive: (state: WithSubscriptions) => state.subscriptionSlice.showSpinner,
  getPaymentInvoiceUrl: (id: string) => (state: WithSubscriptions) =>
    byId(id)(state)?.payment_reference?.invoice_url,
  isCorporatePlan: (id: string) => (state: WithSubscriptions) => isCorporate(byId(id)(state)),
  isExpiredCorporatePlan: (id: string) => (state: WithSubscriptions) => {
    const one = byId(id)(state);
    return !!isCorporate(one) && hasStatus(one, 'disabled');
  },
};

export default slice.reducer;
