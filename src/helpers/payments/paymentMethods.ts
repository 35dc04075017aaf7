/*
 * Serves the payment page: it reports to analytics what the page offers and what the user has
 * saved, leaves out methods this version cannot use, and answers small questions about wallets and
 * card numbers. The functions share no state. Lists from the back end may be missing as a whole,
 * which counts as empty.
 */
import type { Maybe } from '@/common/maybe';
import { AppConfig } from '@/config/AppConfig';
import { PAYMENT_METHODS_JUSPAY_V2 } from '@/graphql/enums/payments';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { paymentModeVersionCheck } from './paymentOffers';
import { removeWhiteSpaces } from '@/helpers/text';

type List<Item> = Maybe<readonly Item[]>;

type Method = { payment_method_name?: Maybe<string> };
type Group = { name?: Maybe<string>; payment_methods?: List<Method> };
type Saved = {
  linked_wallets?: List<{ wallet?: Maybe<string> }>;
  recently_used_or_defined?: List<Group>;
  saved_cards?: Maybe<{ cards?: List<{ card_brand?: Maybe<string>; card_type?: Maybe<string> }> }>;
};

/**
 * Flattens three kinds of saved methods into one list of texts: wallets by name alone, the others
 * as two parts joined by an underscore. Duplicates stay: a linked `PAYTM` that was also used
 * lately as `Paytm` in group `WALLET` gives `PAYTM` and `WALLET_Paytm`, and counts as two.
 */
const preferredIn = (saved: Maybe<Saved>) => [
  ...(saved?.linked_wallets ?? []).map(({ wallet }) => String(wallet)),
  ...(saved?.recently_used_or_defined ?? []).flatMap(({ name, payment_methods }) =>
    (payment_methods ?? []).map((method) => `${name}_${method.payment_method_name}`),
  ),
  ...(saved?.saved_cards?.cards ?? []).map(({ card_brand, card_type }) => `${card_brand}_${card_type}`),
];

/** Tells what the payment page offers, and which of it the user has used before. */
export function paymentPageViewClevertapEvent(groups: List<Group>, saved: Maybe<Saved>) {
  const preferred = preferredIn(saved);
  // Pairs of a group's name and its methods' names, which become one object below. Groups without
  // methods are left out, and of two groups with the same name the later one would stand.
  const all = (groups ?? [])
    .filter(
      ({ name, payment_methods }) =>
        name !== PAYMENT_METHODS_JUSPAY_V2.OTHER_BANKS && payment_methods?.length,
    )
    .map(({ name, payment_methods }) => [
      name,
      payment_methods?.map(({ payment_method_name }) => payment_method_name),
    ]);
  postCleverTapEvent('Payment page view', {
    'Number of preferred payments': preferred.length,
    'Methods in preferred': preferred,
    'List of all payment methods': Object.fromEntries(all) as Record<string, string[]>,
  });
}

export const getWalletUrl = (wallet: Maybe<{ icon_image_url?: Maybe<string> }>) => wallet?.icon_image_url;

/** The methods that this version of the application can use. */
export const supportedPaymentModes = <Mode extends { minimum_supported_version?: Maybe<string> }>(
  modes: List<Mode>,
) =>
  (modes ?? []).filter(({ minimum_supported_version }) => paymentModeVersionCheck(minimum_supported_version));

/** The digits of a card number as it is typed. */
export const getUnFormattedCard = removeWhiteSpaces;

/** How many digits the code has that links a wallet. */
export function getDefaultLinkingWalletOTP(methodCode: string) {
  const { DEFAULT_OTP_LENGTH_PAYTM, DEFAULT_OTP_LENGTH_LAZYPAY } = AppConfig.Configuration;
  // Both Paytm codes share one length; any other code gets the LazyPay length, also one that is
  // not known here.
  return ['PAYTM', 'PAYTM_POSTPAID'].includes(methodCode)
    ? DEFAULT_OTP_LENGTH_PAYTM
    : DEFAULT_OTP_LENGTH_LAZYPAY;
}
