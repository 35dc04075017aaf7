/*
 * Lays out the scrolling page: offers, preferred payments, a section for each mode, and the closed
 * modes as other options. Everything shown and every payment action comes from the screen object,
 * so nothing is kept here. The sheet and the wallet linking are mounted beside the scroll view,
 * not in it, and openSheet decides what the sheet shows.
 */
import { StyleSheet } from 'react-native';
import { FormScrollView } from '@/components/ui/FormScrollView';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { SecureTags } from '../../instruments/cards/SecureTags';
import { PayByCash } from '../../instruments/cash/PayByCash';
import { OfferInfo } from '../../instruments/offers/OfferInfo';
import { Offers } from '../../instruments/offers/Offers';
import { OtherPaymentOptions } from '../../instruments/offers/OtherPaymentOptions';
import { PreferredPayments } from '../../instruments/preferred/PreferredPayments';
import type { SheetKind } from '../../sections';
import { WalletLinking } from './WalletLinking';
import { ModeSection } from './ModeSection';
import { offersFor } from './model';
import { Sheet } from './Sheet';
import type { PaymentScreen } from './usePaymentMethods';

type WaysToPayProps = { screen: PaymentScreen };

export function WaysToPay({ screen }: WaysToPayProps) {
  const { showVelAlert } = useUIElements();
  const { payment, kit, instruments, pay } = screen;
  const { toPay, methods } = payment;
  const { modes } = instruments;
  // When credits of 299 cover an amount of 299, toPay is 0, and the preferred payments, other
  // options and card tags disappear. The mode sections are mounted regardless, since health
  // credits must still be able to place the order.
  const isOwing = toPay !== 0;

  // Cash stands by itself only when there are no modes at all; otherwise it is left to them. A
  // mode in state CLOSE is listed among the other options, and pressing it opens the sheet under
  // the mode's name, so bodyOf needs a case for that name.
  return (
    <>
      <FormScrollView bottomOffset={150} contentContainerStyle={styles.page}>
        <Offers
          offers={offersFor(methods.answer, kit.cred)}
          onPressTnC={(offer) => showVelAlert({ removeTopIcon: true, children: <OfferInfo offer={offer} /> })}
        />
        {isOwing && (
          <PreferredPayments
            amount={toPay}
            preferredPayments={methods.answer?.preferred_payment_methods}
            allModes={modes}
            cardTypes={instruments.cardTypes}
            availableUPIApps={kit.upiApps ?? []}
            eligibleApps={kit.payLater}
            createdWallets={kit.createdWallets}
            walletLinking={kit.walletLinking}
            showPhonePeWallet={kit.isPhonePeReady}
            onPressSavedCardPayNow={pay.payBySavedCard}
            onPressWallet={pay.payByWallet}
            onPressDirectDebit={pay.payFromLinked}
            onPressLinkWallet={pay.linkWallet}
            onPressLinkandPay={pay.linkAndPay}
            onPressSelfLink={pay.selfLink}
            onPressUPIApp={pay.payByUpiApp}
            onPressPayWithRewards={pay.payByRewards}
          />
        )}
        {modes.map((mode) => (
          <ModeSection key={mode.name} mode={mode} screen={screen} />
        ))}
        {!modes.length && screen.takesCash && (
          <PayByCash {...screen.cash} onPressPlaceOrder={pay.payByCash} />
        )}
        {isOwing && (
          <OtherPaymentOptions
            paymentOptions={modes.filter(({ state }) => state === 'CLOSE')}
            cred={kit.cred}
            onPressOtherPaymentOption={({ name }) => screen.openSheet(name as SheetKind)}
          />
        )}
        {isOwing && modes.length > 0 && <SecureTags />}
      </FormScrollView>
      <Sheet screen={screen} />
      <WalletLinking screen={screen} />
    </>
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: 24 } });
