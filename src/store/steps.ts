import { call, select, type Effect } from 'redux-saga/effects';

/** A routine, or a part of one: its steps, and what it comes to. */
export type Steps<Result = void> = Generator<Effect, Result, unknown>;

/** An action that starts a routine. */
export type Request<Payload> = { type: string; payload: Payload };

/** Waits for an operation. A routine that is cancelled meanwhile drops the answer; the request still arrives. */
export function* answerOf<Answer>(operation: () => Promise<Answer>): Steps<Answer> {
  return (yield call(operation)) as Answer;
}

export function* read<State, Part>(selector: (state: State) => Part): Steps<Part> {
  return (yield select(selector)) as Part;
}
