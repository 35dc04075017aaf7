/*
 * Draws one pay-later method as a row and decides what a tap on it does. The wallet's code finds
 * its linked account and its eligible app, and the helpers from payLater turn these facts into the
 * label, the usable state and the branch that a tap takes. The label and the tap both rest on the
 * same readiness check with the same arguments, so they agree. The row keeps no state: the parent
 * tells it whether to ask for a number.
 */
import { StyleSheet } from 'react-native';
import type { PaymentMethod } from '@/components/shared/payment/types';
import { PAYMENT_METHOD_CODE } from '@/config/tables/paymentMethods';
import type { PayLaterWalletsProps } from '../../sections';
import { postPaymentMethodExpandEvent } from '../instrumentEvents';
import { factsOf, linkedAccount, offerOf } from './accounts';
import { LinkingRow } from './LinkingRow';
import { actionOf, isReadyToPay, isUsable, linksFirst } from './payLater';

const ids = { balance: 'availableLimit', action: 'lazyPayload', offer: 'offers' };
const wideLogos: string[] = [PAYMENT_METHOD_CODE.LAZYPAY, PAYMENT_METHOD_CODE.SIMPL];

type PayLaterRowProps = Omit<PayLaterWalletsProps, 'wallets' | 'popUp'> & {
  wallet: PaymentMethod;
  isRuled: boolean;
  asksNumber: boolean;
  onAskNumber: () => void;
};

export function PayLaterRow({ wallet, asksNumber, ...props }: PayLaterRowProps) {
  const { pay_later_details: details, linking_mobile_number_editable: isNumberEditable } = wallet;
  const code = wallet.payment_method_code ?? '';
  const offer = offerOf(wallet);
  const account = linkedAccount(code, props.createdWallet, props.linked);
  // Serves the display only. A debit or a linking passes on the balance from the method's details
  // instead, so the two amounts may differ.
  const limit = props.eligibleApps.find((app) => app.paymentMethod === code)?.balance;
  const isReady = isReadyToPay(wallet, !!account);
  const facts = factsOf(wallet);

  // The order of the branches counts. A ready account is debited, even if its flow says to link
  // first. Next, a method without that flow goes to onPressLinkWallet, and only what remains is
  // linked by a mobile number, which is asked for first when it may be edited.
  function start() {
    postPaymentMethodExpandEvent(wallet.payment_method_name, 'Pay Later');
    const balance = details?.balance;
    if (isReady) {
      // Accounts linked at the provider itself are in no list of linked wallets.
      const token = account?.token ?? details?.wallet_token ?? '';
      props.onPressDirectDebit(code, token, offer, false, balance);
    } else if (!linksFirst(wallet))
      props.onPressLinkWallet(code, wallet.upstream_mode, offer, false, balance);
    else if (isNumberEditable) props.onAskNumber();
    else props.onPressSelfLink(code);
  }

  return (
    <LinkingRow
      {...facts}
      ids={ids}
      logo={facts.logo?.replace(' ', '')}
      logoStyle={wideLogos.includes(code) && styles.wideLogo}
      balance={account && limit ? `Available Limit : ${limit}` : undefined}
      note={isReady && details?.due_date ? `Repayment by ${details.due_date}` : undefined}
      action={actionOf(wallet, !!account)}
      isRuled={props.isRuled}
      isUsable={isUsable(wallet, props.amount)}
      onPress={start}
      isLinking={props.walletLinking === code}
      isNumberEditable={isNumberEditable && !account}
      asksNumber={asksNumber}
      onGetOTP={(number) => props.onPressSelfLink(code, number)}
    />
  );
}

const styles = StyleSheet.create({ wideLogo: { marginLeft: -5, marginRight: 5 } });
