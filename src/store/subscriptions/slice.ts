/*
 * Keeps subscriptions as a map by id plus a list of ids in the order of the answer. A load
 * replaces both together, and the selectors join them again where order matters.
 */
import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Subscription } from './serverCalls';

/**
 * The prefix matters: withRoutines loads the routines on the first action that carries it, so a
 * request without it could go unanswered.
 */
export const ActionTypes = {
  FETCH_USER_SUBSCRIPTIONS: 'subscriptions/FETCH_USER_SUBSCRIPTIONS',
  FETCH_USER_SUBSCRIPTIONS_WITH_BENEFITS: 'subscriptions/FETCH_USER_SUBSCRIPTIONS_WITH_BENEFITS',
  DOWNLOAD_INVOICE: 'subscriptions/DOWNLOAD_INVOICE',
} as const;

/**
 * A request 'subscriptions/DOWNLOAD_INVOICE' ends as 'subscriptions/DOWNLOAD_INVOICE/SUCCESS'.
 */
export const getSuccessActionType = (type: string) => `${type}/SUCCESS`;
export const getFailedActionType = (type: string) => `${type}/FAILED`;

const initialState = {
  subscriptions: { byIds: {} as Record<string, Subscription>, ids: [] as string[] },
  showSpinner: false,
  isLoaded: false,
};
type State = typeof initialState;

const slice = createSlice({
  name: 'subscriptions',
  initialState,
  reducers: {
    setSubscriptions(state, { payload }: PayloadAction<Subscription[]>) {
      const { byIds: before } = state.subscriptions;
      // Starts empty, so a subscription missing from the payload is dropped. Fields that come as
      // null still overwrite the old value.
      const byIds: typeof before = {};
      // What an answer leaves out of a subscription stays as it was.
      for (const one of payload) byIds[one._id] = { ...before[one._id], ...byIds[one._id], ...one };
      state.subscriptions = { byIds, ids: payload.map(({ _id }) => _id) };
      state.isLoaded = true;
    },
    setSpinner(state, { payload }: PayloadAction<boolean>) {
      state.showSpinner = payload;
    },
    resetSubscriptions: () => initialState,
  },
});

export const { setSubscriptions, setSpinner, resetSubscriptions } = slice.actions;

type WithSubscriptions = { subscriptionSlice: State };
/**
 * Only the stored status is lowered, so callers pass theirs in lower case.
 */
const hasStatus = (one: Subscription | undefined, status: string) => one?.status?.toLowerCase() === status;
const isCorporate = (one: Subscription | undefined) => one?.group_plan?.meta?.is_corporate_plan;
/**
 * Goes through ids because an object lists integer-like keys first, whatever order they were added
 * in.
 */
const inOrder = ({ subscriptionSlice: { subscriptions } }: WithSubscriptions) =>
  subscriptions.ids.map((id) => subscriptions.byIds[id]).filter((one) => one !== undefined);
const byId = (id: string) => (state: WithSubscriptions) => state.subscriptionSlice.subscriptions.byIds[id];

/**
 * Object.values builds a new array on each call; createSelector returns the same one until byIds
 * changes, so readers see no false change.
 */
export const selectors = {
  getSubscriptions: createSelector(
    (state: WithSubscriptions) => state.subscriptionSlice.subscriptions.byIds,
    (byIds) => Object.values(byIds),
  ),
  getSubscriptionsIds: (state: WithSubscriptions) => state.subscriptionSlice.subscriptions.ids,
  getSubscriptionDetailsById: byId,
  // Gives the subscription itself, the first that fits, or undefined.
  isCorporatePlanActive: (state: WithSubscriptions) =>
    inOrder(state).find((one) => isCorporate(one) && hasStatus(one, 'active')),
  // Takes the first corporate plan whatever its status, so it can be a disabled one.
  getCurrentCorporatePlan: (state: WithSubscriptions) => inOrder(state).find(isCorporate),
  isLoaded: (state: WithSubscriptions) => state.subscriptionSlice.isLoaded,
  isSpinnerActive: (state: WithSubscriptions) => state.subscriptionSlice.showSpinner,
  getPaymentInvoiceUrl: (id: string) => (state: WithSubscriptions) =>
    byId(id)(state)?.payment_reference?.invoice_url,
  isCorporatePlan: (id: string) => (state: WithSubscriptions) => isCorporate(byId(id)(state)),
  // Expiry is judged by the status 'disabled' alone; end_date is not read.
  isExpiredCorporatePlan: (id: string) => (state: WithSubscriptions) => {
    const one = byId(id)(state);
    return !!isCorporate(one) && hasStatus(one, 'disabled');
  },
};

export default slice.reducer;
