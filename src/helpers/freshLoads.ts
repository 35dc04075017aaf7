import { newsCount } from '@/common/news';
import { onSignOut } from '@/common/session';

type Held = { at: number; news: number; answer: Promise<unknown> };

/**
 * Lets everybody who needs the same within a while share one load: whoever asks later gets the answer that is
 * there or on its way. What was loaded before the last news, has failed or ended with undefined is loaded again.
 */
export function createFreshLoads(freshFor: number) {
  const loads = new Map<string, Held>();
  onSignOut(() => loads.clear());

  return function load<Answer>(key: string, start: () => Promise<Answer>, isOutdated = false) {
    const last = loads.get(key);
    if (last && !isOutdated && last.news === newsCount() && Date.now() - last.at < freshFor)
      return last.answer as Promise<Answer>;
    const held = { at: Date.now(), news: newsCount(), answer: start() };
    loads.set(key, held);
    const forget = () => {
      if (loads.get(key) === held) loads.delete(key);
    };
    held.answer.then((result) => result === undefined && forget(), forget);
    return held.answer;
  };
}
