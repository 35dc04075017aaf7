/*
 * Joins the slices into one store whose only middleware passes actions to the routines. When the
 * session ends, the listener at the bottom dispatches userSignedOut, which clears the state and
 * also restarts the routines.
 */
import { combineReducers, configureStore, Tuple } from '@reduxjs/toolkit';
import { onSignOut } from '@/common/session';
import { ports } from '@/helpers/ports';
import orvanaMembership from './orvanaMembership/slice';
import pharmacyCart from './pharmacyCart/slice';
import pharmacyHomepage from './pharmacyHomepage/slice';
import referralProgram from './referralProgram/slice';
import { userSignedOut } from './signOut';
import subscriptionSlice from './subscriptions/slice';
import { withRoutines } from './withRoutines';

/**
 * Selectors read the state under these keys, such as state.subscriptionSlice.
 */
const slices = combineReducers({
  pharmacyCart,
  pharmacyHomepage,
  orvanaMembership,
  referralProgram,
  subscriptionSlice,
});

export const store = configureStore({
  // Given undefined, each slice falls back to its initial state.
  reducer: (state: ReturnType<typeof slices> | undefined, action) =>
    slices(userSignedOut.match(action) ? undefined : state, action),
  devTools: false,
  // Payloads carry the GraphQL client, which no check for plain data would pass.
  middleware: () => new Tuple(withRoutines),
});

ports.storeState = store.getState;

onSignOut(() => {
  store.dispatch(userSignedOut());
});

export default store;
