import { useLoad } from '@/helpers/useLoad';
import type { Product } from '../productCards/model';

export type PageOfProducts = { products: readonly Product[]; /** Of all pages. */ total: number };

type Pages<Answer> = PageOfProducts & {
  /** The number of the last one. */
  page: number;
  last?: Answer;
};

/** A product that moves to a later page while the user reads on is listed once. */
function joined(shown: readonly Product[], more: readonly Product[]) {
  const known = new Set(shown.map(({ sku }) => sku));
  return [...shown, ...more.filter(({ sku }) => !known.has(sku) && known.add(sku))];
}

type Question<Answer> = {
  /** Names failures. */
  tag: string;
  /** Another question begins with its first page. */
  key: string;
  ask: (page: number) => Promise<Answer>;
  /** Hears of each page that has become part of the list. */
  tell: (answer: Answer, page: number) => void;
};

/** The products that a question finds, page by page. */
export function usePagedProducts<Answer extends PageOfProducts>({ tag, key, ask, tell }: Question<Answer>) {
  const nothing: Pages<Answer> = { products: [], total: 0, page: 0 };
  const {
    state,
    answer: pages,
    retry,
  } = useLoad(
    tag,
    async (known = nothing): Promise<Pages<Answer>> => {
      const page = known.page + 1;
      const last = await ask(page);
      return { products: joined(known.products, last.products), total: last.total, page, last };
    },
    { key, onAnswer: ({ last, page }) => last && tell(last, page) },
  );

  const { products, total, last } = pages ?? nothing;
  // An empty page is the last one, whatever the total says.
  const isWhole = last?.products.length === 0 || products.length >= total;
  return {
    products,
    total,
    status: pages || state === 'loaded' ? 'shown' : state,
    nextPage: pages && state !== 'loaded' ? state : 'idle',
    /** The next page, or the same again after a failure. */
    more: retry,
    /** At the end of the list; after a failure only the user asks again. */
    reachEnd() {
      if (state === 'loaded' && !isWhole) retry();
    },
  } as const;
}
