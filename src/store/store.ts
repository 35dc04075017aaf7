import { combineReducers, configureStore, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import orvanaMembership from './orvanaMembership/slice';
import pharmacyCart from './pharmacyCart/slice';
import pharmacyHomepage from './pharmacyHomepage/slice';
import referralProgram from './referralProgram/slice';
import { watcherSaga } from './routines';
import subscriptionSlice from './subscriptions/slice';

const runner = createSagaMiddleware();

export const store = configureStore({
  reducer: combineReducers({
    pharmacyCart,
    pharmacyHomepage,
    orvanaMembership,
    referralProgram,
    subscriptionSlice,
  }),
  devTools: false,
  // Payloads carry the GraphQL client, which no check for plain data would pass.
  middleware: () => new Tuple(runner),
});

export type RootState = ReturnType<typeof store.getState>;

runner.run(watcherSaga);

export default store;
