/*
 * Puts the question about substitutes to the user and sends the answer to the back end. The loaded
 * payment record decides whether there is a question; a successful answer hides it and shows
 * thanks for a short while. The same status query that loaded the record serves to find out
 * whether an answer got through.
 */
import { useEffect, useState } from 'react';
import { useClient } from '@/graphql/client/context';
import { UPDATE_MEDICINE_ORDER_SUBSTITUTION } from '@/graphql/documents/pharmacy/placement';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { settle } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import type { PaymentRecord } from './model';

const THANKS_MS = 3000;

type Answer = 'OK' | 'not-OK';

/** Asks whether the pharmacy may send other makes of medicines that run out: once for each payment. */
export function useSubstitution(
  paymentId: string | null | undefined,
  record: PaymentRecord | undefined,
  fetchStatus: () => Promise<PaymentRecord>,
) {
  const client = useClient();
  const { isBusy, run } = useSaving(handleGraphQlError);
  const [isAnswered, setIsAnswered] = useState(false);
  const [isThanked, setIsThanked] = useState(false);

  useEffect(() => {
    if (!isThanked) return undefined;
    // Takes the thanks away again; the cleanup stops the timer if the page closes first.
    const timer = setTimeout(() => setIsThanked(false), THANKS_MS);
    return () => clearTimeout(timer);
  }, [isThanked]);

  const answer = (substitution: Answer) =>
    void run('PaymentStatusPharma_updateMedicineOrderSubstitution', async () => {
      // The payment id from the route is a string or missing, while the mutation is given a
      // number: "4711" becomes 4711.
      const variables = { transactionId: Number(paymentId), orderId: null, substitution };
      await settle({
        send: async () => {
          await client.mutate({ mutation: UPDATE_MEDICINE_ORDER_SUBSTITUTION, variables });
          return true;
        },
        ask: fetchStatus,
        // While the back end still asks the question, the answer has not arrived.
        resultIn: (held) => (held.isSubstitution ? undefined : true),
      });
      // Reached only if `settle` did not throw, so after a failure the question stays and can be
      // answered again.
      setIsAnswered(true);
      setIsThanked(true);
    });

  // The record was loaded before the answer and may still say that the question is open, so
  // `isAnswered` overrules it.
  return { isAsked: Boolean(record?.isSubstitution) && !isAnswered, isThanked, isBusy, answer };
}

export type Substitution = ReturnType<typeof useSubstitution>;
