/*
 * Shows one pay later account among the preferred methods and picks what a press does: pay, ask
 * for a number or start linking. The facts about the method and account are worked out on each
 * render, and the press handler uses the same values. The selection is shared with the other rows
 * and tells which method is asking for a number.
 */
import { StyleSheet } from 'react-native';
import { payment } from '@/config/strings/payments';
import { PAYMENT_METHOD_CODE } from '@/config/tables/paymentMethods';
import { ifKnown } from '@/helpers/text';
import type { PreferredPaymentsProps } from '../../sections';
import { postPaymentMethodExpandEvent } from '../instrumentEvents';
import { isDown } from '../outages';
import { factsOf, offerOf } from '../wallets/accounts';
import { LinkingRow } from '../wallets/LinkingRow';
import { actionOf, isReadyToPay, linksFirst } from '../wallets/payLater';
import type { PreferredPayLater } from './model';
import type { OpenMethod } from './useOpenMethod';

type Callbacks = Pick<
  PreferredPaymentsProps,
  'walletLinking' | 'onPressDirectDebit' | 'onPressLinkandPay' | 'onPressSelfLink'
>;
type PreferredPayLaterRowProps = Callbacks & {
  entry: PreferredPayLater;
  selection: OpenMethod;
  isRuled: boolean;
};

export function PreferredPayLaterRow({ entry, selection, isRuled, ...props }: PreferredPayLaterRowProps) {
  const { method, eligible, account, state } = entry;
  const { pay_later_details: details, linking_mobile_number_editable: isNumberEditable } = method;
  const code = method.payment_method_code ?? '';
  const facts = factsOf(method);
  // A ready entry shows its limit and the pay button; others show the repayment date once linked,
  // and an action that fits their state.
  const isReady = state === 'ready';
  // What pays at once keeps its offer also while that is not shown.
  const offer = isReady ? method.offers?.[0] : offerOf(method);
  const isLinked = isReadyToPay(method, !!account);
  // The linked account's balance goes first, and a balance of 0 is kept because ?? passes over
  // just null and undefined.
  const balance = account?.current_balance ?? details?.balance;

  // The order of the cases matters. A linked account with a token is debited directly, and a
  // method that needn't be linked first goes to link and pay. Of the rest, an editable number is
  // asked for in the row, and otherwise linking starts at once.
  function use() {
    postPaymentMethodExpandEvent(method.payment_method_name, 'Pay Later');
    if (isReady) selection.clear();
    // Accounts linked at the provider itself are in no list of linked wallets.
    const token = account?.token ?? details?.wallet_token;
    // Being linked is not enough: without a token the press falls through to the cases below.
    if (isLinked && token) props.onPressDirectDebit(code, token, offer, true, balance);
    else if (!linksFirst(method)) props.onPressLinkandPay(code, method.upstream_mode, offer, true, balance);
    else if (isNumberEditable) selection.askNumber(code);
    else props.onPressSelfLink(code);
  }

  // When a number is asked for, onGetOTP later starts the same linking with that number. A method
  // that merely fluctuates stays usable here, since isDown is true for a full outage alone.
  return (
    <LinkingRow
      {...facts}
      logo={facts.logo?.replace(' ', '')}
      logoStyle={code === PAYMENT_METHOD_CODE.SIMPL && styles.wideLogo}
      balance={isReady ? ifKnown`Available Limit : ${eligible?.balance ?? balance}` : undefined}
      note={!isReady && isLinked && details?.due_date ? `Repayment by ${details.due_date}` : undefined}
      action={isReady ? payment.payNow : actionOf(method, !!account)}
      isLinking={props.walletLinking === code}
      isNumberEditable={isNumberEditable && !account}
      asksNumber={selection.asked === code}
      isUsable={!isDown(method)}
      isRuled={isRuled}
      onPress={use}
      onGetOTP={(number) => props.onPressSelfLink(code, number)}
    />
  );
}

/**
 * The two margins cancel out, so the logo shifts left without moving the name beside it.
 */
const styles = StyleSheet.create({ wideLogo: { marginLeft: -5, marginRight: 5 } });
