/*
 * Puts the cards, wallets, apps, pay later accounts and rewards that preferredMethods picks into
 * one section. One selection is shared by the rows, so opening or paying with one can close what
 * another had open. The handlers here report the choice first, then change the selection or pass
 * the payment to the parent. Wallet and pay later rows get the props and the selection and handle
 * presses themselves.
 */
import type { PaymentMethod, StoredCard } from '@/components/shared/payment/types';
import { plainRupees } from '@/helpers/money';
import type { PreferredPaymentsProps } from '../../sections';
import { SavedCard } from '../cards/SavedCard';
import { postPaymentMethodExpandEvent, postSaveCardCheckedEvent } from '../instrumentEvents';
import { outageOf } from '../outages';
import { PaymentSection } from '../PaymentSection';
import { preferredMethods } from './model';
import { PreferredPayLaterRow } from './PreferredPayLaterRow';
import { PreferredWalletRow } from './PreferredWalletRow';
import { UsedMethodRow } from './UsedMethodRow';
import { useOpenMethod } from './useOpenMethod';

/** What the user pays with most likely, on top of all other ways. */
export function PreferredPayments(props: PreferredPaymentsProps) {
  // The hook must run before the early return, so that its order stays the same when there is
  // nothing to show.
  const selection = useOpenMethod();
  const preferred = preferredMethods(props);
  if (!preferred) return null;
  const { cards, wallets, apps, payLater, rewards } = preferred;
  // This order must match the order of the groups below, because the first entry decides which row
  // goes without a line.
  const others = [...wallets, ...apps, ...payLater, ...rewards];
  // Compares by identity, so rows must pass the same objects that are in the list. Without wallets
  // the first app is others[0] and has no line, while the apps after it do.
  const isRuled = (row: (typeof others)[number]) => row !== others[0];

  // A press on a card pays nothing yet; it toggles the card, and paying has a callback of its own.
  function openCard(card: StoredCard) {
    postSaveCardCheckedEvent();
    postPaymentMethodExpandEvent(card.card_brand, `${card.card_type} Card`);
    selection.toggleCard(card.card_token ?? '');
  }
  function payByApp(app: PaymentMethod) {
    postPaymentMethodExpandEvent(app.payment_method_name, 'UPI');
    // Cleared before the payment is passed on, so no card or number field stays open behind it.
    selection.clear();
    props.onPressUPIApp(app, true);
  }
  // The code falls back to an empty string for both the event and the callback, while a missing
  // balance is passed on as undefined.
  function payByRewards({ payment_method_code: code, reward_details }: PaymentMethod) {
    postPaymentMethodExpandEvent(code ?? '', 'REWARDS');
    selection.clear();
    props.onPressPayWithRewards(code ?? '', true, reward_details?.balance);
  }

  // skipBorder is true for the last card when no other rows follow: with two cards and nothing
  // else, that is index 1. Rewards are unusable during any outage, fluctuation included, because
  // outageOf returns a status for both kinds.
  return (
    <PaymentSection title="PREFERRED PAYMENT METHODS">
      {cards.map((card, index) => (
        <SavedCard
          key={card.card_token}
          cardInfo={card}
          cardTypes={props.cardTypes}
          bestOffer={card.offers?.[0]}
          amount={props.amount}
          selectedCardToken={selection.card}
          onPressSavedCard={openCard}
          onPressSavedCardPayNow={props.onPressSavedCardPayNow}
          skipBorder={index === cards.length - 1 && !others.length}
        />
      ))}
      {wallets.map((wallet, index) => (
        <PreferredWalletRow
          // One that is linked and was used lately has two rows.
          key={index}
          {...props}
          wallet={wallet}
          selection={selection}
          isRuled={isRuled(wallet)}
        />
      ))}
      {apps.map((app) => (
        <UsedMethodRow
          key={app.payment_method_code}
          method={app}
          isRuled={isRuled(app)}
          onPress={() => payByApp(app)}
        />
      ))}
      {payLater.map((entry, index) => (
        <PreferredPayLaterRow
          key={index}
          {...props}
          entry={entry}
          selection={selection}
          isRuled={isRuled(entry)}
        />
      ))}
      {rewards.map((reward) => (
        <UsedMethodRow
          key={reward.payment_method_code}
          method={reward}
          balance={`Redeemable Balance : ${plainRupees(reward.reward_details?.balance)}`}
          isUsable={!outageOf(reward)}
          isRuled={isRuled(reward)}
          onPress={() => payByRewards(reward)}
        />
      ))}
    </PaymentSection>
  );
}
