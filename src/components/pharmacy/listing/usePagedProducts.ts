import { useRef, useState } from 'react';
import { inTime } from '@/common/inTime';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import type { Product } from '../productCards/model';

export type PageOfProducts = { products: readonly Product[]; /** Of all pages. */ total: number };

type PagedProducts = PageOfProducts & {
  status: 'loading' | 'shown' | 'failed';
  page: number;
  nextPage: 'idle' | 'loading' | 'failed';
  /** No page follows, whatever the total says. */
  isWhole: boolean;
};

const nothingYet: PagedProducts = {
  status: 'loading',
  products: [],
  total: 0,
  page: 0,
  nextPage: 'idle',
  isWhole: false,
};

/** A product that moves to a later page while the user reads on is listed once. */
function joined(shown: readonly Product[], more: readonly Product[]) {
  const known = new Set(shown.map(({ sku }) => sku));
  return [...shown, ...more.filter(({ sku }) => !known.has(sku) && known.add(sku))];
}

type Question<Answer> = {
  ask: (page: number) => Promise<Answer>;
  tell: (answer: Answer, page: number) => void;
};

/** The products that the newest question finds, page by page. `tag` names failures. */
export function usePagedProducts<Answer extends PageOfProducts>(tag: string) {
  const { run } = useNewestWins();
  const [list, setList] = useState(nothingYet);
  const question = useRef<Question<Answer>>(undefined);

  function fetchPage(page: number, onFailure: () => void) {
    const { ask, tell } = question.current!;
    run(() => inTime(ask(page), 'Fetching products'), {
      onAnswer(answer) {
        const { products, total } = answer;
        setList((shown) => ({
          status: 'shown',
          products: joined(shown.products, products),
          total,
          page,
          nextPage: 'idle',
          isWhole: products.length === 0,
        }));
        tell(answer, page);
      },
      onFailure(error) {
        onFailure();
        void CommonBugFender(tag, error);
      },
    });
  }

  function restart() {
    setList(nothingYet);
    fetchPage(1, () => setList({ ...nothingYet, status: 'failed' }));
  }

  function more() {
    const { status, products, total, page, nextPage, isWhole } = list;
    if (status !== 'shown' || nextPage === 'loading' || isWhole || products.length >= total) return;
    setList({ ...list, nextPage: 'loading' });
    fetchPage(page + 1, () => setList((shown) => ({ ...shown, nextPage: 'failed' })));
  }

  return {
    ...list,
    /** `tell` hears of each page that has become part of the list. */
    load(ask: Question<Answer>['ask'], tell: Question<Answer>['tell']) {
      question.current = { ask, tell };
      restart();
    },
    restart,
    more,
    /** At the end of the list; after a failure only the user asks again. */
    reachEnd: () => {
      if (list.nextPage === 'idle') more();
    },
  };
}
