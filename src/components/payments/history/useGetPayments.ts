/*
 * Keeps the payment list for one patient and line, and hands out its rows with a way to load more.
 * One loader serves three cases: the first load, a reload of what is known, and the next page.
 * They differ in the page they start from and in how many rows suffice.
 */
import { useClient } from '@/graphql/client/context';
import { useOrdersSeen } from '@/helpers/payments/useOrdersSeen';
import { useLoad } from '@/helpers/useLoad';
import { withoutDoubles, type Line, type Transaction } from './model';
import { pagesFrom } from './pages';

const tags = { consult: 'fetchingConsultPayments', pharmacy: 'fetchingPharmacyPayments' };

type Listed = { rows: Transaction[]; next?: number; /** On the first page. */ found?: Transaction };

type Wanted = {
  line: Line;
  patientId?: string;
  /** The order that the list is opened for; pages load until it is there. */
  soughtId?: string;
  onFound: (transaction: Transaction) => void;
  /** Not even the first page could be loaded. */
  onFailure: () => void;
};

/** The payments of one patient, page after page. */
export function useGetPayments({ line, patientId = '', soughtId, onFound, onFailure }: Wanted) {
  const client = useClient();
  const { state, answer, isMore, retry, more } = useLoad(
    tags[line],
    async (known?: Listed, isMore = false): Promise<Listed> => {
      const isSought = ({ id }: Transaction) => id === soughtId;
      // Loading more needs one new row. A reload needs as many as are shown, so with 12 known rows
      // it fetches from page 1 until 12 are there.
      const enough = isMore ? 1 : (known?.rows.length ?? 1);
      // The sought order steers only the first load; later loads go by count.
      const isEnough = (rows: Transaction[]) =>
        soughtId && !known ? rows.some(isSought) : rows.length >= enough;
      const first = (isMore && known?.next) || 1;
      const { rows, next } = await pagesFrom(client, line, patientId, first, isEnough);
      return {
        rows: withoutDoubles([...((isMore && known?.rows) || []), ...rows]),
        next,
        found: known ? undefined : rows.find(isSought),
      };
    },
    {
      key: patientId,
      isLive: true,
      isOnce: true,
      onAnswer: ({ found }) => found && onFound(found),
      // With rows already known, a failure stays silent here and loadMore can retry it.
      onFailure: (_error, known) => known ?? onFailure(),
    },
  );

  useOrdersSeen(...(answer?.rows ?? []).map(({ id }) => id));

  return {
    rows: answer?.rows,
    isLoadingMore: isMore && state === 'loading',
    loadMore() {
      if (state === 'failed') retry();
      else if (state === 'loaded' && answer.next) more();
    },
  };
}
