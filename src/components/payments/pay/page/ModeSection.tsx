/*
 * Turns one payment mode from the back end into the section that offers it. The mode's name picks
 * the component, and `screen` supplies what it shows and what its buttons do: `pay` starts a
 * payment, `openSheet` opens a sheet for more choice. A mode that doesn't apply to this order, or
 * whose name is unknown, renders nothing.
 */
import type { PaymentMode } from '@/components/shared/payment/types';
import { NetBanking } from '../../instruments/banks/NetBanking';
import { Cards } from '../../instruments/cards/Cards';
import { PayByCash } from '../../instruments/cash/PayByCash';
import { HealthCredits } from '../../instruments/creditsAndVouchers/HealthCredits';
import { PayWithRewards } from '../../instruments/creditsAndVouchers/PayWithRewards';
import { Vouchers } from '../../instruments/creditsAndVouchers/Vouchers';
import { postPaymentModeExpandEvent } from '../../instruments/instrumentEvents';
import { CredPay } from '../../instruments/upi/CredPay';
import { UPIPayments } from '../../instruments/upi/UPIPayments';
import { PayLaterWallets } from '../../instruments/wallets/PayLaterWallets';
import { Wallets } from '../../instruments/wallets/Wallets';
import { isShown, methodsOf } from './model';
import type { PaymentScreen } from './usePaymentMethods';
import { payLaterProps, voucherProps, walletProps } from './walletProps';

type ModeSectionProps = { mode: PaymentMode; screen: PaymentScreen };

/** One kind of ways to pay, laid out on the screen itself. */
export function ModeSection({ mode, screen }: ModeSectionProps) {
  const { payment, kit, instruments, pay, openSheet } = screen;
  const { order, toPay, isPrepaidAllowed, takesCredits } = payment;
  // Comes before the switch, so the order's own limits hold for each kind of mode; the cases add
  // only what is special to them.
  if (!isShown(mode, { businessLine: order.businessLine, toPay, isPrepaidAllowed })) return null;

  // Both UPI sheets are reported under the same name, `UPI`; only the sheet that opens differs.
  const expandUpi = (sheet: 'UPI' | 'UPICOLLECT') => {
    postPaymentModeExpandEvent('UPI');
    openSheet(sheet);
  };

  switch (mode.name) {
    case 'COD':
      // Without cash the expression is `false`, which React renders as nothing.
      return screen.takesCash && <PayByCash {...screen.cash} onPressPlaceOrder={pay.payByCash} />;
    case 'CARD':
      return (
        <Cards
          savedCards={instruments.savedCards}
          cardTypes={instruments.cardTypes}
          amount={toPay}
          onPressNewCard={() => openSheet('NEWCARD')}
          onPressSavedCardPayNow={pay.payBySavedCard}
        />
      );
    case 'WALLET':
      return <Wallets {...walletProps(screen)} wallets={instruments.wallets} />;
    case 'PAY_LATER':
      return <PayLaterWallets {...payLaterProps(screen)} wallets={instruments.payLater} />;
    case 'CRED':
      // Being listed by the back end isn't enough here: the kit must also have found this payer
      // eligible. Until `kit.cred` is there, the section stays away.
      if (!kit.cred?.isEligible) return null;
      // This section takes a single method, so only the first of the mode counts.
      return <CredPay paymentMethod={methodsOf(mode)[0]} credInfo={kit.cred} onPressPayNow={pay.payByCred} />;
    case 'UPI':
      return (
        <UPIPayments
          upiApps={screen.upiApps}
          isVPAvalid={kit.isUpiIdValid}
          onPressUPIApp={pay.payByUpiApp}
          onPressUpiCollect={() => expandUpi('UPICOLLECT')}
          onPressMoreApps={() => expandUpi('UPI')}
        />
      );
    // The banks named in the mode are offered directly; the others are reached through the sheet.
    case 'FEATURED_BANKS':
      return (
        <NetBanking
          topBanks={methodsOf(mode)}
          onPressBank={pay.payByBank}
          onPressOtherBanks={() => openSheet('FEATURED_BANKS')}
        />
      );
    case 'HEALTH_CREDITS':
      // `takesCredits` is a matter of the payment, not of the mode, so it is asked in addition to
      // `isShown`.
      if (!takesCredits) return null;
      return (
        <HealthCredits
          credits={payment.balance}
          HCSelected={payment.usesCredits}
          onPressHCoption={(isChosen) =>
            payment.change({ type: isChosen ? 'creditsChosen' : 'creditsDropped' })
          }
          amount={toPay}
          burnHc={payment.burnt}
          onPressPlaceOrder={pay.payWithCredits}
        />
      );
    // Vouchers take nothing from `mode`; their props are built from the screen alone.
    case 'VOUCHER':
      return <Vouchers {...voucherProps(screen)} />;
    case 'REWARD':
      return <PayWithRewards methods={methodsOf(mode)} onPressPayWithRewards={pay.payByRewards} />;
    // A mode that the back end adds later falls through to here and leaves the rest of the page as
    // it is.
    default:
      return null;
  }
}
