import { combineReducers, configureStore, createAction, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { onSignOut } from '@/app/session';
import { ports } from '@/helpers/ports';
import orvanaMembership from './orvanaMembership/slice';
import pharmacyCart from './pharmacyCart/slice';
import pharmacyHomepage from './pharmacyHomepage/slice';
import referralProgram from './referralProgram/slice';
import { watcherSaga } from './routines';
import subscriptionSlice from './subscriptions/slice';

const runner = createSagaMiddleware();

const slices = combineReducers({
  pharmacyCart,
  pharmacyHomepage,
  orvanaMembership,
  referralProgram,
  subscriptionSlice,
});
const userSignedOut = createAction('userSignedOut');

export const store = configureStore({
  reducer: (state: ReturnType<typeof slices> | undefined, action) =>
    slices(userSignedOut.match(action) ? undefined : state, action),
  devTools: false,
  // Payloads carry the GraphQL client, which no check for plain data would pass.
  middleware: () => new Tuple(runner),
});

export type RootState = ReturnType<typeof store.getState>;

ports.storeState = store.getState;

let routines = runner.run(watcherSaga);

// A load that is under way would otherwise put the last user's cart back.
onSignOut(() => {
  routines.cancel();
  store.dispatch(userSignedOut());
  routines = runner.run(watcherSaga);
});

export default store;
