/*
 * Chooses what the bottom sheet holds and puts it in the sheet's frame. bodyOf turns the kind of
 * sheet into a component, fed with the instruments, kit facts and pay actions of the screen, and
 * Sheet mounts the frame only if there is such a body. Two bodies lead on to another sheet through
 * openSheet: the cards to NEWCARD and the UPI apps to UPICOLLECT.
 */
import type { ReactElement } from 'react';
import { NetBankingPopup } from '../../instruments/banks/NetBankingPopup';
import { NewCard } from '../../instruments/cards/NewCard';
import { PayByCashPopUp } from '../../instruments/cash/PayByCashPopUp';
import { PayWithRewards } from '../../instruments/creditsAndVouchers/PayWithRewards';
import { Vouchers } from '../../instruments/creditsAndVouchers/Vouchers';
import { UPIAppsPopup } from '../../instruments/upi/UPIAppsPopup';
import { UPICollectPopup } from '../../instruments/upi/UPICollectPopup';
import { PayLaterWallets } from '../../instruments/wallets/PayLaterWallets';
import { Wallets } from '../../instruments/wallets/Wallets';
import type { SheetKind } from '../../sections';
import { CardsPopUp } from '../sheet/CardsPopUp';
import { CredPayPopup } from '../sheet/CredPayPopup';
import { ShowBottomPopUp } from '../sheet/ShowBottomPopUp';
import { methodsOf, modeNamed } from './model';
import type { PaymentScreen } from './usePaymentMethods';
import { payLaterProps, voucherProps, walletProps } from './walletProps';

/** What the sheet holds: a kind of ways to pay that is not laid out on the screen, or the rest of one. */
function bodyOf(sheet: SheetKind, screen: PaymentScreen): ReactElement | undefined {
  const { payment, kit, instruments, cardOffers, pay, openSheet } = screen;
  const { order, toPay } = payment;
  const { modes, savedCards, cardTypes } = instruments;
  // The kind of sheet doubles as the name of a mode, so WALLET gives the methods of the WALLET
  // mode. Where no mode has that name the list is empty, which lets this run before the switch for
  // kinds that need no list.
  const methods = methodsOf(modeNamed(modes, sheet));
  // There is no default: a mode name without a case, which the cast in WaysToPay lets through,
  // gives undefined and no sheet appears.
  switch (sheet) {
    case 'COD':
      return <PayByCashPopUp {...screen.cash} onPressPayNow={pay.payByCash} />;
    case 'CARD':
      return (
        <CardsPopUp
          savedCards={savedCards}
          cardTypes={cardTypes}
          amount={toPay}
          onPressNewCard={() => openSheet('NEWCARD')}
          onPressSavedCardPayNow={pay.payBySavedCard}
        />
      );
    case 'NEWCARD':
      return (
        <NewCard
          cardTypes={cardTypes}
          isCardValid={kit.isCardValid}
          setisCardValid={kit.setCardValid}
          offers={cardOffers.offers}
          fetchOffers={cardOffers.fetchOffers}
          amount={toPay}
          customerInfo={{ clientAuthToken: kit.clientToken ?? '', customerId: order.customerId ?? '' }}
          onPressNewCardPayNow={pay.payByNewCard}
        />
      );
    // The list stands after the spread and so wins over one in the props. It is the whole mode,
    // with the wallets that instrumentsOf leaves out because they are among the preferred.
    case 'WALLET':
      return <Wallets {...walletProps(screen)} wallets={methods} popUp />;
    case 'PAY_LATER':
      return <PayLaterWallets {...payLaterProps(screen)} wallets={methods} popUp />;
    case 'CRED':
      return (
        kit.cred && (
          <CredPayPopup
            credInfo={kit.cred}
            paymentMethod={modeNamed(modes, 'CRED')}
            onPressPayNow={pay.payByCred}
          />
        )
      );
    case 'UPI':
      return (
        <UPIAppsPopup
          upiApps={screen.upiApps}
          onPressUPIApp={pay.payByUpiApp}
          onPressUpiCollect={() => openSheet('UPICOLLECT')}
        />
      );
    case 'UPICOLLECT':
      return <UPICollectPopup amount={toPay} doctorId={order.doctorId} onPressPay={pay.payByUpiId} />;
    case 'FEATURED_BANKS':
      return <NetBankingPopup allPaymentModes={modes} onPressBank={pay.payByBank} />;
    case 'REWARD':
      return <PayWithRewards methods={methods} onPressPayWithRewards={pay.payByRewards} popUp />;
    case 'VOUCHER':
      return <Vouchers {...voucherProps(screen)} popUp />;
  }
}

export function Sheet({ screen }: { screen: PaymentScreen }) {
  const { sheet } = screen;
  // Testing the body rather than the kind also covers CRED while the kit has no CRED entry: an
  // empty frame would open otherwise.
  const body = sheet && bodyOf(sheet, screen);
  if (!body) return null;
  return (
    <ShowBottomPopUp
      paymentMode={sheet}
      childComponent={body}
      onDismissPopUp={screen.closeSheet}
      UPIapps={screen.upiApps}
      savedCards={screen.instruments.savedCards}
    />
  );
}
