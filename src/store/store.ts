import { combineReducers, configureStore, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { onSignOut } from '@/common/session';
import { ports } from '@/helpers/ports';
import orvanaMembership from './orvanaMembership/slice';
import pharmacyCart from './pharmacyCart/slice';
import pharmacyHomepage from './pharmacyHomepage/slice';
import referralProgram from './referralProgram/slice';
import { watcherSaga } from './routines';
import { userSignedOut } from './signOut';
import subscriptionSlice from './subscriptions/slice';

const runner = createSagaMiddleware();

const slices = combineReducers({
  pharmacyCart,
  pharmacyHomepage,
  orvanaMembership,
  referralProgram,
  subscriptionSlice,
});

export const store = configureStore({
  reducer: (state: ReturnType<typeof slices> | undefined, action) =>
    slices(userSignedOut.match(action) ? undefined : state, action),
  devTools: false,
  // Payloads carry the GraphQL client, which no check for plain data would pass.
  middleware: () => new Tuple(runner),
});

export type RootState = ReturnType<typeof store.getState>;

ports.storeState = store.getState;

runner.run(watcherSaga);

onSignOut(() => {
  store.dispatch(userSignedOut());
});

export default store;
