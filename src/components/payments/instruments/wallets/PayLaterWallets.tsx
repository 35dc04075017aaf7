/*
 * Lists the pay-later methods that pass the version check, one row for each, and passes the shared
 * props on to them. It remembers a single code, that of the row asking for a mobile number, so a
 * question opened in one row closes the one in another.
 */
import { useState } from 'react';
import { payment } from '@/config/strings/payments';
import { paymentModeVersionCheck } from '@/helpers/payments/paymentOffers';
import type { PayLaterWalletsProps } from '../../sections';
import { sheetStyle } from '../creditsAndVouchers/sheetStyle';
import { PaymentSection } from '../PaymentSection';
import { PayLaterRow } from './PayLaterRow';

/** Accounts that pay now and are settled at the end of the month. */
export function PayLaterWallets({ wallets, popUp, ...row }: PayLaterWalletsProps) {
  const [asked, ask] = useState('');
  return (
    <PaymentSection title={popUp ? undefined : payment.payLater} style={popUp && sheetStyle}>
      {wallets
        .filter((wallet) => paymentModeVersionCheck(wallet.minimum_supported_version))
        .map((wallet, index) => {
          // Must differ between the wallets, since it is the key of the row as well as what tells
          // which row asks.
          const code = wallet.payment_method_code ?? '';
          return (
            <PayLaterRow
              key={code}
              {...row}
              wallet={wallet}
              isRuled={index > 0}
              asksNumber={asked === code}
              onAskNumber={() => ask(code)}
            />
          );
        })}
    </PaymentSection>
  );
}
