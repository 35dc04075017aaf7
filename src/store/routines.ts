import type { MiddlewareAPI } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { call, race, spawn, take } from 'redux-saga/effects';
import { pharmacySaga } from './pharmacySaga';
import { userSignedOut } from './signOut';
import type { Steps } from './steps';
import { subscriptionSaga } from './subscriptions/routines';

/**
 * Keeps each root routine alive by itself: one that fails starts again, and the others go on. Signing out
 * starts them afresh too, or a load under way would put the last user's cart back.
 */
function* watcherSaga(): Steps {
  for (const routine of [pharmacySaga, subscriptionSaga])
    yield spawn(function* () {
      for (;;) {
        try {
          yield race([call(routine), take(userSignedOut.type)]);
        } catch {
          // The loop starts the routine again.
        }
      }
    });
}

/** Starts all routines. Returns the function that tells them of an action. */
export function startRoutines(store: MiddlewareAPI) {
  const runner = createSagaMiddleware();
  const tell = runner(store)((action) => action);
  runner.run(watcherSaga);
  return tell;
}
