/*
 * Holds the rules for a card being typed, as plain functions without state. What the look-up of
 * the first digits gives is weighed against the accepted card types and turned into the instrument
 * that offers are asked for. An offer found that way then shapes the line under the card and the
 * title of the button.
 */
import type { PaymentMethod } from '@/components/shared/payment/types';
import { OUTAGE_STATUS } from '@/config/tables/paymentMethods';
import { plainRupees } from '@/helpers/money';
import { paymentModeVersionCheck } from '@/helpers/payments/paymentOffers';
import type { CardBin } from '@/platform/payments';
import type { CardOffers, OfferInstrument } from '../../sections';
import { classify, isWhole } from './cardNumber';
import { isPast } from './expiry';
import { offerText } from './offerText';

export type CardOffer = NonNullable<NonNullable<CardOffers['offers']>[number]>;

/**
 * Without a breakup the amounts are not numbers, no comparison holds, and the description is used.
 * Exactly 50 is not named either.
 */
export const newCardOffer = ({ order_breakup, offer_description }: CardOffer) =>
  offerText(order_breakup ?? {}, offer_description?.description, (amount) => amount > 50);

/** What the payment takes of a card with these first digits, and how its bank does right now. */
export function acceptance(bin: CardBin | undefined, cardTypes: PaymentMethod[]) {
  // While no brand is known the card counts as supported, so nothing is refused before the look-up
  // has answered.
  const type = cardTypes.find((one) => one.payment_method_code === bin?.brand);
  const bank = type?.outage_list?.find((one) => one?.bank_code === bin?.juspay_bank_code);
  return {
    isSupported: !bin?.brand || (!!type && paymentModeVersionCheck(type.minimum_supported_version)),
    outage: bank?.outage_status,
  };
}

export const instrumentOf = (bin: CardBin, fingerprint: string): OfferInstrument => ({
  payment_method_type: 'CARD',
  payment_method: bin.brand,
  payment_method_reference: fingerprint,
  card_alias: fingerprint,
  card_bin: bin.id,
  card_type: bin.type,
  bank_code: bin.juspay_bank_code,
});

/** What the payment will ask for. */
export function payTitle(amount: number, offer: CardOffer | undefined) {
  // With an offer that ends at 540, an amount of 600 is titled ₹540; without a final amount the
  // full 600 stands.
  const reduced = offer?.order_breakup?.final_order_amount;
  return reduced ? `SUBMIT AND PAY  ${plainRupees(reduced)}` : `SUBMIT AND PAY ${plainRupees(amount)}`;
}

type TypedCard = { digits: string; name: string; expiry: string; cvv: string };

/**
 * The length of the code follows the number, so three digits may do for one card and not for
 * another. A name of blanks counts as empty.
 */
export const isFilledIn = ({ digits, name, expiry, cvv }: TypedCard) =>
  isWhole(digits) &&
  /^\d\d\/\d\d$/.test(expiry) &&
  !isPast(expiry) &&
  cvv.length >= classify(digits).cvvLength &&
  !!name.trim();

export const isDown = (outage: string | null | undefined) => outage === OUTAGE_STATUS.DOWN;
