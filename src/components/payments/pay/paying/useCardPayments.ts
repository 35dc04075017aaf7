/*
 * Prepares payments by new and by saved card and hands them to `pay` of the online payment. Each
 * gives an announcement for analytics, a simulation that may replace the kit, and a `transact`
 * callback that calls the kit. That callback runs only after the order is updated, and may run
 * again without the offer.
 */
import { isNativeOTPSupportedOnCard } from '@/components/shared/payment/calls';
import { useClient } from '@/graphql/client/context';
import { InitiateCardTxn, InitiateSavedCardTxn } from '@/platform/payments';
import type { NewCardProps, PayByCard } from '../../sections';
import type { Payment } from '../page/usePayment';
import type { Online } from './useOnlinePayment';
import type { useSimulatedPayments } from './useSimulatedPayments';

const initiated = { instrument: 'Card', type: 'CARD', mode: 'Card' };

export function useCardPayments(
  { toPay }: Payment,
  { pay }: Online,
  simulated: ReturnType<typeof useSimulatedPayments>,
) {
  const client = useClient();

  /** The amount, for a card whose bank lets its code be typed inside the application. */
  const nativeOtpFor = async (cardBin: string) =>
    (await isNativeOTPSupportedOnCard(client, cardBin)) ? toPay : undefined;

  const payByNewCard: NewCardProps['onPressNewCardPayNow'] = (card, isSaved, offer) =>
    void pay({
      announcement: { initiated, type: 'CARD', method: card.cardType, isNewCardSaved: isSaved },
      simulate: simulated.byCard(isSaved),
      // Without the offer the options stay empty, so neither the offer id nor the amount for the
      // native code is sent, and the bank is not looked up. The lookup takes the first six digits:
      // 4111111111111111 gives 411111.
      transact: async (attempt, withOffer) =>
        InitiateCardTxn(
          attempt,
          card,
          isSaved,
          withOffer
            ? { nativeOtpFor: await nativeOtpFor(card.cardNumber.slice(0, 6)), offerId: offer?.offer_id }
            : {},
        ),
    });

  const payBySavedCard: PayByCard = (
    { card_brand, card_token, card_isin, card_type },
    cvv,
    offer,
    isPreferred,
  ) => {
    // Missing card details become empty strings, and the bank lookup below uses the same
    // `card_isin`.
    const card = { card_brand: card_brand ?? '', card_token: card_token ?? '', card_isin: card_isin ?? '' };
    void pay({
      announcement: { initiated, type: 'CARD', method: card_type, isSavedCard: true, isPreferred },
      simulate: simulated.byCard(false),
      transact: async (attempt, withOffer) =>
        InitiateSavedCardTxn(
          attempt,
          card,
          cvv,
          withOffer ? { nativeOtpFor: await nativeOtpFor(card.card_isin), offerId: offer?.offer_id } : {},
        ),
    });
  };

  return { payByNewCard, payBySavedCard };
}
