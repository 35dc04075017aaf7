import { useEffect, useEffectEvent, useState } from 'react';
import { useNewestWins } from '@/helpers/newestWins';
import { getBestOffer } from '@/helpers/payments/paymentOffers';
import { CardFingetprintInfo, type CardBin } from '@/platform/payments';
import type { NewCardProps } from '../../sections';
import { isWhole } from './cardNumber';
import { instrumentOf, type CardOffer } from './newCard';

type Asker = Pick<NewCardProps, 'offers' | 'fetchOffers' | 'customerInfo'>;

/** The best offer for the card, once its whole number is typed. Without one the payment goes on all the same. */
export function useCardOffer(
  digits: string,
  bin: CardBin | undefined,
  { offers, fetchOffers, customerInfo }: Asker,
): CardOffer | undefined {
  const { clientAuthToken, customerId } = customerInfo;
  const loads = useNewestWins();
  const [known, setKnown] = useState({ digits: '', fingerprint: '' });
  // Offers from an earlier visit to the page were for another amount, and do not count.
  const [earlier] = useState(offers);

  const ask = useEffectEvent((card: CardBin) =>
    loads.run(() => CardFingetprintInfo(digits, clientAuthToken, customerId), {
      onAnswer: ({ card_fingerprint: fingerprint }) => {
        if (!fingerprint) return;
        setKnown({ digits, fingerprint });
        fetchOffers([instrumentOf(card, fingerprint)]);
      },
    }),
  );
  useEffect(() => {
    if (bin?.brand && isWhole(digits)) ask(bin);
    else loads.stop();
  }, [digits, bin, clientAuthToken, loads]);

  if (known.digits !== digits || offers === earlier) return undefined;
  return getBestOffer(offers, known.fingerprint);
}
