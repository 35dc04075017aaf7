import { onSignOut } from '@/common/session';

type Held = { at: number; answer: Promise<unknown> };

/**
 * Lets everybody who needs the same within a while share one load: whoever asks later gets the answer that is
 * there or on its way. A load that fails, or ends with undefined, is made again by the next.
 */
export function createFreshLoads(freshFor: number) {
  const loads = new Map<string, Held>();
  onSignOut(() => loads.clear());

  return function load<Answer>(key: string, start: () => Promise<Answer>, isOutdated = false) {
    const last = loads.get(key);
    if (last && !isOutdated && Date.now() - last.at < freshFor) return last.answer as Promise<Answer>;
    const answer = start();
    const held = { at: Date.now(), answer };
    loads.set(key, held);
    const forget = () => {
      if (loads.get(key) === held) loads.delete(key);
    };
    answer.then((result) => result === undefined && forget(), forget);
    return answer;
  };
}
