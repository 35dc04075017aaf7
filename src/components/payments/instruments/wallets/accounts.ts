import type { PaymentMethod } from '@/components/shared/payment/types';
import { AppConfig } from '@/config/AppConfig';
import { PAYMENT_METHOD_CODE, PAYMENT_METHOD_NAME } from '@/config/tables/paymentMethods';
import { getOfferDescription } from '@/helpers/payments/paymentOffers';
import type { WalletBalances } from '@/platform/payments';
import type { LinkedWallet } from '../../sections';
import { outageOf } from '../outages';

/** The account that is linked for a provider, if any; what the payment kit told since counts first. */
export function linkedAccount(code: string, created: WalletBalances, linked: LinkedWallet[]) {
  const account = created[code] ?? linked.find(({ wallet }) => wallet === code);
  return account?.linked ? account : undefined;
}

/** A method that fails right now shows no offer. */
export const offerOf = (method: PaymentMethod) => (outageOf(method) ? undefined : method.offers?.[0]);

/** These two have a logo of the operator's; any other comes with its method. */
function logoOf({ payment_method_name: name, image_url }: PaymentMethod) {
  const { amazonPayLogo, phonePeLogo } = AppConfig.Configuration;
  if (name === PAYMENT_METHOD_CODE.PhonePe) return phonePeLogo;
  return name === PAYMENT_METHOD_NAME.AMAZON_PAY ? amazonPayLogo : image_url;
}

/** What the rows of linked and of other accounts both show of a method. */
export const factsOf = (method: PaymentMethod) => ({
  testID: 'button-wallet',
  name: method.payment_method_name,
  logo: logoOf(method),
  outage: outageOf(method),
  offer: getOfferDescription(offerOf(method), method),
});
