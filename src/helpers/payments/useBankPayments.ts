import { useClient } from '@/graphql/client/context';
import { useAskAgain } from '@/helpers/useAskAgain';
import { useLoad } from '@/helpers/useLoad';
import { askUndecided } from './bankPayments';

/** The undecided payments, asked for anew whenever there may be others, and while there are any. */
export function useBankPayments(onAnswer?: () => void) {
  const client = useClient();
  const options = { isLive: true, onAnswer };
  const { answer: open = [], load } = useLoad('bankPayments', () => askUndecided(client), options);
  useAskAgain(open.length > 0, load);
  return open;
}
