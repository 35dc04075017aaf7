/*
 * Asks for the offers on a card and keeps the answer to the newest request. The amount sent is
 * what is left to pay at that moment, and a failure is told and leaves no offers.
 */
import { useState } from 'react';
import { useClient } from '@/graphql/client/context';
import { getOffersList } from '@/graphql/calls/pharmacy';
import { useNewestWins } from '@/helpers/newestWins';
import type { CardOffers, OfferInstrument } from '../../sections';
import type { Payment } from './usePayment';

/** The offers for a card that is not saved, asked for while it is typed. */
export function useCardOffers({ order, toPay, tellFailure }: Payment) {
  const client = useClient();
  const loads = useNewestWins();
  const [offers, setOffers] = useState<CardOffers>();

  const fetchOffers = (instruments: OfferInstrument[] = []) => {
    const payment = { paymentId: order.paymentId, amount: String(toPay) };
    // Dropped before asking, so offers for an earlier card or amount are not shown meanwhile.
    setOffers(undefined);
    loads.run(() => getOffersList(client, payment, order.businessLine, instruments), {
      onAnswer: ({ data }) => setOffers(data.getOffersList ?? undefined),
      onFailure: (error) => tellFailure('getOffersList', error),
    });
  };

  return { offers, fetchOffers };
}
