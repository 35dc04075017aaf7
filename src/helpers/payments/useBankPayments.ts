import { useClient } from '@/graphql/client/context';
import { useAskAgain } from '@/helpers/useAskAgain';
import { useLoad } from '@/helpers/useLoad';
import { askBankPayments } from './bankPayments';

/** The undecided payments, asked for anew whenever there may be others, and while there are any. */
export function useBankPayments() {
  const client = useClient();
  const { answer = [], load } = useLoad('bankPayments', () => askBankPayments(client), { isLive: true });
  const open = answer.filter(({ isPaid }) => !isPaid);
  useAskAgain(open.length > 0, load);
  return open;
}
