import { call, spawn } from 'redux-saga/effects';

type Routine = () => Generator;

const rootRoutines: Routine[] = [];

/** Keeps each root routine alive by itself: one that fails starts again, and the others go on. */
export function* watcherSaga() {
  for (const routine of rootRoutines)
    yield spawn(function* () {
      for (;;) {
        try {
          yield call(routine);
          return;
        } catch {
          // The next round registers every binding again.
        }
      }
    });
}
