import { useState } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { failures } from '@/config/strings/failures';
import { useLoad } from '@/helpers/useLoad';
import type { Product } from '../productCards/model';

export type PageOfProducts = { products: readonly Product[]; /** Of all pages. */ total: number };

type Pages<Answer> = PageOfProducts & {
  /** The number of the last page that was loaded. */
  page: number;
  last?: Answer;
};

/** Leaves out products that are shown already: one may have moved to a later page meanwhile. */
function joined(shown: readonly Product[], more: readonly Product[]) {
  const known = new Set(shown.map(({ sku }) => sku));
  return [...shown, ...more.filter(({ sku }) => !known.has(sku) && known.add(sku))];
}

type Question<Answer> = {
  /** The name under which a failure is reported. */
  tag: string;
  failsQuietly?: boolean;
  /** Identifies the question; a new key starts from the first page. */
  key: string;
  ask: (page: number) => Promise<Answer>;
  /** Called with each page that was added to the list. */
  tell: (answer: Answer, page: number) => void;
};

/** The products that a question finds, page by page. */
export function usePagedProducts<Answer extends PageOfProducts>(question: Question<Answer>) {
  const { tag, failsQuietly, key, ask, tell } = question;
  const { showVelAlert } = useUIElements();
  const nothing: Pages<Answer> = { products: [], total: 0, page: 0 };
  /** What was found last, also for another question: it comes back where the next one has failed. */
  const [found, setFound] = useState(nothing);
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
    {
      key,
      onAnswer(answer) {
        setFound(answer);
        if (answer.last) tell(answer.last, answer.page);
      },
      onFailure() {
        if (!failsQuietly) showVelAlert({ title: common.uhOh, description: failures.genericError });
      },
    },
  );

  const { products, last } = pages ?? (state === 'failed' ? found : nothing);
  // The title goes on telling the last number until the next one is known.
  const { total } = pages ?? found;
  // An empty page is the last one, whatever the total says.
  const isWhole = last?.products.length === 0 || products.length >= total;
  return {
    products,
    total,
    status: products.length > 0 || state === 'loaded' ? 'shown' : state,
    /** At the end of the list: the next page, or the same again after a failure. */
    reachEnd() {
      if (pages && state !== 'loading' && !isWhole) retry();
    },
    /** Before a question about something else, for which the last products must not stand in. */
    forget: () => setFound(nothing),
  } as const;
}
