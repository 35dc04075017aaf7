import type { Maybe } from '@/common/maybe';
import { AppConfig } from '@/config/AppConfig';
import { ifKnown } from '@/helpers/text';
import { isOlderVersion } from '@/helpers/versions';
import { isIos } from '@/platform/logging';

type PaymentGroup = {
  name?: Maybe<string>;
  payment_methods?: Maybe<readonly Maybe<{ payment_method_code?: Maybe<string> }>[]>;
};

/** The methods of one group, as the offers request takes them. */
export const getPaymentMethodsInfo = (groups: Maybe<readonly Maybe<PaymentGroup>[]>, name: string) =>
  (groups?.find((group) => group?.name === name)?.payment_methods ?? []).map((method) => ({
    payment_method_type: name,
    payment_method: method?.payment_method_code,
    payment_method_reference: method?.payment_method_code,
  }));

type Offers<Offer> = {
  offers?: Maybe<readonly Maybe<Offer>[]>;
  best_offer_combinations?: Maybe<
    readonly Maybe<{
      payment_method_reference?: Maybe<string>;
      offers?: Maybe<readonly Maybe<{ offer_id?: Maybe<string> }>[]>;
    }>[]
  >;
};

/** `reference` is the code of a payment method, or the fingerprint of a saved card. */
export function getBestOffer<Offer extends { offer_id?: Maybe<string> }>(
  answer: Maybe<Offers<Offer>>,
  reference: Maybe<string>,
) {
  const best = answer?.best_offer_combinations?.find((one) => one?.payment_method_reference === reference);
  const id = best?.offers?.[0]?.offer_id;
  return id ? (answer?.offers?.find((offer) => offer?.offer_id === id) ?? undefined) : undefined;
}

type OfferSummary = {
  discount_amount?: Maybe<number | string>;
  cashback_amount?: Maybe<number | string>;
  description?: Maybe<{ description?: Maybe<string> }>;
};

/** Rupees above which an offer's amount is named; otherwise the operator's own words show. */
const WORTH_NAMING = 50;

export function getOfferDescription(
  offer: Maybe<OfferSummary>,
  method: Maybe<{ payment_method_name?: Maybe<string>; name?: Maybe<string> }>,
) {
  const name = method?.payment_method_name ?? method?.name ?? '';
  const { discount_amount: discount, cashback_amount: cashback, description } = offer ?? {};
  if (Number(discount) > WORTH_NAMING) return `Get ₹${discount} off${ifKnown` on ${name} wallet`}`;
  if (Number(cashback) > WORTH_NAMING) return `Get ₹${cashback} cashback${ifKnown` on ${name} wallet`}`;
  return description?.description ?? undefined;
}

const NOT_VALID = 'This offer is not valid for this transaction.';

const offerErrors: Record<string, string | undefined> = {
  JP701: NOT_VALID,
  JP702: 'Internal Error while applying the offer.',
  JP703: NOT_VALID,
  JP704: NOT_VALID,
  JP705: 'Internal Error while applying the offer. ',
  JP706: 'Internal Error while applying the offer. ',
  JP708: NOT_VALID,
};

/** What the user is told when the payment service refuses an offer. */
export const getErrorMsg = (code: Maybe<string>) => offerErrors[code ?? ''];

const cardImages: Record<string, string | undefined> = {
  MASTERCARD: 'master.png',
  VISA: 'visa.png',
  MAESTRO: 'maestro.png',
  AMEX: 'amex.png',
  RUPAY: 'rupay.png',
  DISCOVER: 'discover.png',
  DINERS: 'diners.png',
};

/** A file under /images/payments/ of the picture host. */
export const getCardImage = (brand: Maybe<string>) => cardImages[brand ?? ''];

/** Whether this version of the application can use a payment method. */
export function paymentModeVersionCheck(minimum: Maybe<string>) {
  const { iOS_Version, Android_Version } = AppConfig.Configuration;
  return !isOlderVersion(isIos() ? iOS_Version : Android_Version, minimum);
}
