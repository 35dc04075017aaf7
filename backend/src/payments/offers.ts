/*
 * Works out which offers apply to a payment and what each is worth. Eligibility and worth are each
 * defined once and shared by the discount taken from an order, the offers beside a method and the
 * general list, so the figures shown agree with the one applied. An offer gives either a discount
 * or cashback, and cashback does not lower the amount to pay.
 */
import { paymentOffers, type PaymentOfferRow } from '../../demo/paymentMethods.ts';
import type { Context } from '../core/context.ts';
import { round } from '../core/money.ts';
import { ownPaymentOrder } from './paymentOrders.ts';

/**
 * The share is capped: with a share of 0.1 and a most of 100, an amount of 500 gives 50 and 1500
 * gives 100.
 */
const worthOf = ({ share, most }: PaymentOfferRow, amount: number) => Math.min(round(amount * share), most);

/**
 * An empty list of methods means that the offer holds for every method of its type.
 */
const isFor = (offer: PaymentOfferRow, type: string, method: string) =>
  offer.type === type && (!offer.methods.length || offer.methods.includes(method));

/** What an offer takes off a payment; undefined when it does not apply. */
export function discountOf(id: string, type: string, method: string, amount: number) {
  const offer = paymentOffers.find((one) => one.id === id);
  if (!offer || amount < offer.from || !isFor(offer, type, method)) return undefined;
  // A cashback offer is returned too, with 0 to take off, so the caller can still tell which offer
  // was used.
  return { offer, amount: offer.cashback ? 0 : worthOf(offer, amount) };
}

const methodOffer = (offer: PaymentOfferRow, amount: number) => {
  const worth = worthOf(offer, amount);
  return {
    offer_id: offer.id,
    cashback_amount: offer.cashback ? worth : 0,
    discount_amount: offer.cashback ? 0 : worth,
    merchant_discount_amount: offer.cashback ? 0 : worth,
    total_offered_amount: worth,
    description: { offer_code: offer.code, description: offer.title },
  };
};

/** The best first. */
export const offersFor = (type: string, method: string, amount: number) =>
  paymentOffers
    .filter((offer) => amount >= offer.from && isFor(offer, type, method))
    .map((offer) => methodOffer(offer, amount))
    .toSorted((one, other) => other.total_offered_amount - one.total_offered_amount);

/**
 * Filters by amount alone, whatever the method, and keeps the order of the table. With a cashback
 * of 50 on 1000 the final amount stays 1000; with a discount of 50 it is 950.
 */
export const offerList = (amount: number) =>
  paymentOffers
    .filter(({ from }) => amount >= from)
    .map((offer) => {
      const { discount_amount, cashback_amount } = methodOffer(offer, amount);
      return {
        offer_id: offer.id,
        status: 'ELIGIBLE',
        offer_description: {
          offer_code: offer.code,
          title: offer.title,
          description: offer.description,
          tnc: offer.terms.map((term) => `- ${term}`).join('\n'),
          sponsored_by: offer.sponsor,
        },
        offer_rules: {
          amount: { min_quantity: offer.from, max_quantity: null },
          platform: 'ALL',
          payment_instrument: [
            { payment_method_type: offer.type, payment_method: offer.methods, type: null, variant: null },
          ],
        },
        order_breakup: {
          order_amount: amount,
          order_quantity: 1,
          final_order_amount: round(amount - discount_amount),
          discount_amount,
          cashback_amount,
        },
      };
    });

type MethodInput = {
  payment_method_type?: string | null;
  payment_method?: string | null;
  payment_method_reference?: string | null;
};
type OffersInput = {
  listOffersInput: {
    order?: { order_id?: string | null; amount?: string | null } | null;
    payment_method_info?: MethodInput[] | null;
  };
};

export function getOffersList(_: unknown, { listOffersInput: input }: OffersInput, context: Context) {
  ownPaymentOrder(context, input.order?.order_id);
  // A missing or unreadable amount counts as 0, which leaves just the offers that ask for no
  // minimum.
  const amount = Number(input.order?.amount) || 0;
  // offersFor sorts by worth, so the first entry is the best. The reference is handed back for the
  // caller to match; methods without an offer are filtered out below.
  const combinations = (input.payment_method_info ?? []).map((method) => ({
    payment_method_reference: method.payment_method_reference,
    offers: offersFor(method.payment_method_type ?? '', method.payment_method ?? '', amount).slice(0, 1),
  }));
  return {
    offers: offerList(amount),
    best_offer_combinations: combinations.filter(({ offers }) => offers.length),
  };
}
