import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { withoutDoubles, type Line, type Transaction } from './model';
import { pagesFrom } from './pages';

const tags = { consult: 'fetchingConsultPayments', pharmacy: 'fetchingPharmacyPayments' };

type Listed = { rows: Transaction[]; next?: number };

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
export function useGetPayments({ line, patientId, soughtId, onFound, onFailure }: Wanted) {
  const client = useClient();
  const { run } = useNewestWins();
  const [listed, setListed] = useState<Listed>();
  const [nextPage, setNextPage] = useState<'idle' | 'loading' | 'failed'>('idle');
  const isAsking = useRef(false);

  function loadFrom(first: number) {
    const isSought = ({ id }: Transaction) => id === soughtId;
    const isEnough = (rows: Transaction[]) =>
      soughtId && first === 1 ? rows.some(isSought) : rows.length > 0;
    isAsking.current = true;
    run(() => pagesFrom(client, line, patientId ?? '', first, isEnough), {
      onAnswer({ rows, next }) {
        isAsking.current = false;
        const before = first === 1 ? [] : (listed?.rows ?? []);
        setListed({ rows: withoutDoubles([...before, ...rows]), next });
        setNextPage('idle');
        const found = first === 1 && rows.find(isSought);
        if (found) onFound(found);
      },
      onFailure(error) {
        isAsking.current = false;
        void CommonBugFender(tags[line], error);
        if (first === 1) onFailure();
        else setNextPage('failed');
      },
    });
  }

  const begin = useEffectEvent(() => loadFrom(1));
  useEffect(() => {
    if (patientId) begin();
  }, [patientId]);

  const loadMore = () => {
    if (isAsking.current || !listed?.next) return;
    setNextPage('loading');
    loadFrom(listed.next);
  };

  return { rows: listed?.rows, nextPage, loadMore };
}
