/*
 * Stores feedback in one list for each account and returns the entries for a transaction. Both
 * operations check the patient id against the caller first, though reading may leave it out.
 */
import { perAccount } from '../core/accounts.ts';
import { ownPerson, signedIn, type Context } from '../core/context.ts';

type Feedback = {
  patientId: string;
  transactionId?: string | null;
  rating?: string | null;
  reason?: string | null;
  thankyouNote?: string | null;
};

const given = perAccount((): Feedback[] => []);

export function getPatientFeedback(
  _: unknown,
  { patientId, transactionId }: { patientId?: string | null; transactionId?: string | null },
  context: Context,
) {
  if (patientId) ownPerson(context, patientId);
  const all = given(signedIn(context));
  // Entries without a transaction id never match, not even when the request has none either.
  return { feedback: all.filter((one) => one.transactionId && one.transactionId === transactionId) };
}

export function addPatientFeedback(
  _: unknown,
  { patientFeedbackInput: feedback }: { patientFeedbackInput?: Feedback },
  context: Context,
) {
  ownPerson(context, feedback?.patientId);
  given(signedIn(context)).push(feedback!);
  return { status: true };
}
