import { useClient } from '@/graphql/client/context';
import { useAskAgain } from '@/helpers/useAskAgain';
import { useLoad } from '@/helpers/useLoad';
import { askUndecided } from './bankPayments';

/** The undecided payments, asked for anew whenever there may be others, and while there are any. */
export function useBankPayments() {
  const client = useClient();
  const { answer: open = [], load } = useLoad('bankPayments', () => askUndecided(client), { isLive: true });
  useAskAgain(open.length > 0, load);
  return open;
}
