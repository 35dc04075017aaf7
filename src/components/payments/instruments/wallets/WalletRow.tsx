/*
 * Draws one wallet in either of two forms. A linked account gets a row that a tap selects and a
 * separate action debits; any other wallet gets a row whose tap starts linking or payment. Both
 * forms share the same facts and press handler, and the handler branches on the same account that
 * picks the form.
 */
import type { PaymentMethod } from '@/components/shared/payment/types';
import { payment } from '@/config/strings/payments';
import { PAYMENT_METHOD_CODE } from '@/config/tables/paymentMethods';
import type { WalletsProps } from '../../sections';
import { postPaymentMethodExpandEvent } from '../instrumentEvents';
import { isDown } from '../outages';
import { factsOf, linkedAccount, offerOf } from './accounts';
import { LinkedWalletRow } from './LinkedWalletRow';
import { LinkingRow } from './LinkingRow';

type WalletRowProps = Omit<WalletsProps, 'wallets' | 'popUp' | 'showPhonePeWallet'> & {
  wallet: PaymentMethod;
  isRuled: boolean;
  isSelected: boolean;
  onSelect: () => void;
  asksNumber: boolean;
  onAskNumber: () => void;
};

export function WalletRow({ wallet, isSelected, asksNumber, ...props }: WalletRowProps) {
  const { is_linkable_app: isLinkable, linking_mobile_number_editable: isNumberEditable } = wallet;
  const code = wallet.payment_method_code ?? '';
  const offer = offerOf(wallet);
  // A wallet that cannot be linked is never treated as linked, even if one of the lists holds its
  // code, so its tap leads to onPressPayNow.
  const account = isLinkable ? linkedAccount(code, props.createdWallet, props.linked) : undefined;

  // Reached only without a linked account. AMAZONPAY is tested before the editable number, so it
  // is never asked for one.
  function start() {
    if (!isLinkable) props.onPressPayNow(code, offer, false);
    else if (code === PAYMENT_METHOD_CODE.AMAZONPAY) props.onPressLinkWallet(code, offer, false);
    else if (isNumberEditable) props.onAskNumber();
    else props.onPressSelfLink(code);
  }

  const row = {
    ...factsOf(wallet),
    isRuled: props.isRuled,
    isUsable: !isDown(wallet),
    // For a linked wallet the tap moves no money: it selects the row, and the debit waits for
    // onPay.
    onPress: () => {
      postPaymentMethodExpandEvent(wallet.payment_method_name, 'Wallets');
      if (account) props.onSelect();
      else start();
    },
  };
  if (account) {
    const { token, current_balance: balance } = account;
    return (
      <LinkedWalletRow
        {...row}
        balance={balance}
        amount={props.amount}
        isSelected={isSelected}
        onPay={() => props.onPressDirectDebit(code, token ?? '', offer, false, balance)}
      />
    );
  }
  // Left out while the row asks for a number, as the number field has a button of its own.
  const action = isLinkable ? payment.linkAccount : payment.payNow;
  return (
    <LinkingRow
      {...row}
      action={asksNumber ? undefined : action}
      isLinking={props.walletLinking === code}
      isNumberEditable={isNumberEditable}
      asksNumber={asksNumber}
      onGetOTP={(number) => props.onPressSelfLink(code, number)}
    />
  );
}
