/*
 * Picks one of three rows for a preferred wallet. A wallet with an account gets a row that opens
 * to pay from its balance, one that is not linkable gets a row that acts on a single tap, and a
 * linkable one without an account gets a row that links first. The checks run in that order, so an
 * account wins over the linkable flag. Which wallet is open or asks for a number is kept in the
 * shared selection, while payments and links leave through the callbacks.
 */
import { payment } from '@/config/strings/payments';
import { PAYMENT_METHOD_CODE } from '@/config/tables/paymentMethods';
import type { PreferredPaymentsProps } from '../../sections';
import { postPaymentMethodExpandEvent } from '../instrumentEvents';
import { isDown } from '../outages';
import { factsOf, offerOf } from '../wallets/accounts';
import { LinkedWalletRow } from '../wallets/LinkedWalletRow';
import { LinkingRow } from '../wallets/LinkingRow';
import type { PreferredWallet } from './model';
import { UsedMethodRow } from './UsedMethodRow';
import type { OpenMethod } from './useOpenMethod';

type Callbacks = Pick<
  PreferredPaymentsProps,
  | 'amount'
  | 'walletLinking'
  | 'onPressWallet'
  | 'onPressDirectDebit'
  | 'onPressLinkWallet'
  | 'onPressSelfLink'
>;
type PreferredWalletRowProps = Callbacks & {
  wallet: PreferredWallet;
  selection: OpenMethod;
  isRuled: boolean;
};

export function PreferredWalletRow({ wallet, selection, isRuled, ...props }: PreferredWalletRowProps) {
  const { method, account } = wallet;
  const { is_linkable_app: isLinkable, linking_mobile_number_editable: isNumberEditable } = method;
  const code = method.payment_method_code ?? '';
  const isAmazon = code === PAYMENT_METHOD_CODE.AMAZONPAY;
  const offer = offerOf(method);
  const tell = () => postPaymentMethodExpandEvent(method.payment_method_name, 'Wallets');

  if (account)
    return (
      <LinkedWalletRow
        {...factsOf(method)}
        balance={account.current_balance}
        amount={props.amount}
        isSelected={selection.wallet === code}
        isRuled={isRuled}
        onPress={() => {
          tell();
          // A second tap on the open wallet closes it, and either tap also closes an open card.
          selection.toggleWallet(code);
        }}
        onPay={() =>
          props.onPressDirectDebit(code, account.token ?? '', offer, true, account.current_balance)
        }
      />
    );

  if (!isLinkable)
    return (
      <UsedMethodRow
        method={method}
        action={isAmazon ? payment.linkAccount : undefined}
        isRuled={isRuled}
        onPress={() => {
          tell();
          // This row has nothing to open, so what stands open elsewhere is closed before the
          // method is used.
          selection.clear();
          const use = isAmazon ? props.onPressLinkWallet : props.onPressWallet;
          use(code, method.offers?.[0], true);
        }}
      />
    );

  // The selection holds a single asked code, so asking for one wallet's number ends the asking for
  // another's.
  const asksNumber = selection.asked === code;
  return (
    <LinkingRow
      {...factsOf(method)}
      action={asksNumber ? undefined : payment.linkAccount}
      isLinking={props.walletLinking === code}
      isNumberEditable={isNumberEditable}
      asksNumber={asksNumber}
      isUsable={!isDown(method)}
      isRuled={isRuled}
      onPress={() => {
        tell();
        // Amazon Pay comes first and links without a number even if its number is editable. An
        // editable number is only asked for here, and the link starts later from onGetOTP.
        if (isAmazon) props.onPressLinkWallet(code, offer, true);
        else if (isNumberEditable) selection.askNumber(code);
        else props.onPressSelfLink(code);
      }}
      onGetOTP={(number) => props.onPressSelfLink(code, number)}
    />
  );
}
