import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useClient } from '@/graphql/client/context';
import { useAskAgain } from '@/helpers/useAskAgain';
import { askBankPayments, type BankPayment } from './bankPayments';

/** The undecided payments, asked for anew whenever the page comes into view, and while there are any. */
export function useBankPayments() {
  const client = useClient();
  const isFocused = useIsFocused();
  const [open, setOpen] = useState<readonly BankPayment[]>([]);
  const ask = () =>
    void askBankPayments(client).then((payments) => setOpen(payments.filter(({ isPaid }) => !isPaid)));
  const begin = useEffectEvent(ask);
  useEffect(() => {
    if (isFocused) begin();
  }, [isFocused]);
  useAskAgain(open.length > 0, ask);
  return open;
}
