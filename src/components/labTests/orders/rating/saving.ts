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

export async function saveOverallFeedback(
  client: VeloraClient,
  { orderId, patientId }: About,
  feedback: OverallFeedback & { rating: NonNullable<OverallFeedback['rating']> },
) {
  const { rating, reason, ownWords: thankyouNote } = feedback;
  const ask = () => loadOrderFeedback(client, patientId, orderId);
  const resultIn = (given: Awaited<ReturnType<typeof ask>>) => given.length > 0 || undefined;
  // An attempt whose answer was lost may have got through.
  if (resultIn(await ask())) return;
  await holdOnce(() => saveDiagnosticCSATRating(client, orderId, rating, reasonTextOf(feedback)));
  await settle({
    async send() {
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
      return true;
    },
    ask,
    resultIn,
  });
}

export const saveCollectorFeedback = (
  client: VeloraClient,
  orderId: string,
  { stars, reasons, comment }: CollectorFeedback,
) =>
  settle({
    async send() {
      const { data } = await savePhleboFeedback(client, stars, reasons.join(','), orderId, comment);
      if (data.savePhleboFeedback?.status === false)
        throw new SaveError('refused', 'The rating was not taken');
      return true;
    },
    ask: () => loadVisit(client, orderId),
    resultIn: ({ phleboRating }) => Boolean(Number(phleboRating)) || undefined,
  });
