/*
 * Saves the rating of an order or of its collector so that a repeated try does not give it twice.
 * Each of the two is described by how to ask for what is held, how to tell a rating in it and how
 * to send one; rateOnce puts these in order.
 */
import { loadOrderFeedback } from '@/components/shared/orders/labTests/loads';
import {
  addPatientFeedbackForDiagnostics,
  saveDiagnosticCSATRating,
  savePhleboFeedback,
} from '@/graphql/calls/labTestOrders';
import type { VeloraClient } from '@/graphql/client/client';
import { holdOnce, SaveError, settle } from '@/helpers/settle';
import { loadVisit } from './loads';
import { reasonTextOf, type CollectorFeedback, type OverallFeedback } from './model';

type About = { orderId: string; patientId: string };

type Rating<Held> = {
  ask: () => Promise<Held>;
  isGivenIn: (held: Held) => boolean;
  send: () => Promise<void>;
};

/** Gives a rating, unless an earlier try whose answer was lost has got through. */
async function rateOnce<Held>({ ask, isGivenIn, send }: Rating<Held>) {
  // A failed question rejects here, before anything is sent.
  if (isGivenIn(await ask())) return;
  await settle({
    send: () => send().then(() => true),
    ask,
    // A missing rating becomes undefined instead of false, while one that is found gives true,
    // just as a finished send does.
    resultIn: (held) => isGivenIn(held) || undefined,
  });
}

export const saveOverallFeedback = (
  client: VeloraClient,
  { orderId, patientId }: About,
  feedback: OverallFeedback & { rating: NonNullable<OverallFeedback['rating']> },
) =>
  rateOnce({
    ask: () => loadOrderFeedback(client, patientId, orderId),
    isGivenIn: (given) => given.length > 0,
    async send() {
      const { rating, reason, ownWords: thankyouNote } = feedback;
      // The first call takes a single text, the own words in case of "Others". The second, sent
      // only after it, takes the reason and the own words apart.
      await holdOnce(() => saveDiagnosticCSATRating(client, orderId, rating, reasonTextOf(feedback)));
      await addPatientFeedbackForDiagnostics(client, {
        patientFeedbackInput: {
          feedbackType: 'DIAGNOSTICS',
          patientId,
          rating,
          transactionId: orderId,
          reason,
          thankyouNote,
        },
      });
    },
  });

export const saveCollectorFeedback = (
  client: VeloraClient,
  orderId: string,
  { stars, reasons, comment }: CollectorFeedback,
) =>
  rateOnce({
    ask: () => loadVisit(client, orderId),
    // The rating may be a number or a string: "4" counts as given, while null, undefined, 0 and
    // "0" do not.
    isGivenIn: ({ phleboRating }) => Boolean(Number(phleboRating)),
    async send() {
      const { data } = await savePhleboFeedback(client, stars, reasons.join(','), orderId, comment);
      // Only an explicit false counts as a refusal; an answer without a status passes.
      if (data.savePhleboFeedback?.status === false)
        throw new SaveError('refused', 'The rating was not taken');
    },
  });
