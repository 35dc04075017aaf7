import { useEffect, useEffectEvent, useState } from 'react';
import { useNewestWins } from '@/helpers/newestWins';
import { getBestOffer } from '@/helpers/payments/paymentOffers';
import { CardFingetprintInfo, type CardBin } from '@/platform/payments';
import type { NewCardProps } from '../../sections';
import { isWhole } from './cardNumber';
import { instrumentOf, type CardOffer } from './newCard';

type Asker = Pick<NewCardProps, 'amount' | 'offers' | 'fetchOffers' | 'customerInfo'>;

/** The best offer for the card and the amount, once the whole number is typed. Without one the payment goes on all the same. */
export function useCardOffer(
  digits: string,
  bin: CardBin | undefined,
  { amount, offers, fetchOffers, customerInfo }: Asker,
): CardOffer | undefined {
  const { clientAuthToken, customerId } = customerInfo;
  const loads = useNewestWins();
  const [known, setKnown] = useState({ digits: '', amount: 0, fingerprint: '' });
  // Offers from an earlier visit to the page were for another amount, and do not count.
  const [earlier] = useState(offers);

  const ask = useEffectEvent((card: CardBin) =>
    loads.run(() => CardFingetprintInfo(digits, clientAuthToken, customerId), {
      onAnswer: ({ card_fingerprint: fingerprint }) => {
        if (!fingerprint) return;
        setKnown({ digits, amount, fingerprint });
        fetchOffers([instrumentOf(card, fingerprint)]);
      },
    }),
  );
  useEffect(() => {
    if (bin?.brand && isWhole(digits)) ask(bin);
    else loads.stop();
  }, [digits, amount, bin, clientAuthToken, loads]);

  if (known.digits !== digits || known.amount !== amount || offers === earlier) return undefined;
  return getBestOffer(offers, known.fingerprint);
}
