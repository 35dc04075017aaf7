/*
 * Lists the wallets that can be offered, and draws no section at all if none is left. Two codes
 * are remembered apart from each other: the linked wallet that is selected and the wallet that
 * asks for a number. Each is a single value, so choosing one row releases the row before it.
 */
import { useState } from 'react';
import { PAYMENT_METHOD_CODE } from '@/config/tables/paymentMethods';
import { paymentModeVersionCheck } from '@/helpers/payments/paymentOffers';
import type { WalletsProps } from '../../sections';
import { sheetStyle } from '../creditsAndVouchers/sheetStyle';
import { PaymentSection } from '../PaymentSection';
import { WalletRow } from './WalletRow';

export function Wallets({ wallets, popUp, showPhonePeWallet, ...row }: WalletsProps) {
  const [selected, select] = useState('');
  const [asked, ask] = useState('');
  // Filtered before the rows are numbered: if the first wallet drops out, the next one gets index
  // 0 and so has isRuled false.
  const usable = wallets.filter(
    (wallet) =>
      paymentModeVersionCheck(wallet.minimum_supported_version) &&
      (showPhonePeWallet || wallet.payment_method_code !== PAYMENT_METHOD_CODE.PHONEPE),
  );
  if (!usable.length) return null;
  return (
    <PaymentSection title={popUp ? undefined : 'WALLETS'} style={popUp && sheetStyle}>
      {usable.map((wallet, index) => {
        const code = wallet.payment_method_code ?? '';
        return (
          <WalletRow
            key={code}
            {...row}
            wallet={wallet}
            isRuled={index > 0}
            isSelected={selected === code}
            onSelect={() => select(code)}
            asksNumber={asked === code}
            onAskNumber={() => ask(code)}
          />
        );
      })}
    </PaymentSection>
  );
}
