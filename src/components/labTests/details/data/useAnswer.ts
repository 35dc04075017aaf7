import { useEffect, useEffectEvent, useState } from 'react';
import { useNewestWins } from '@/helpers/newestWins';

export type Answer<Value> =
  | { kind: 'loading' }
  | { kind: 'found'; value: Value }
  /** There is no such thing. */
  | { kind: 'missing' }
  /** Nobody could tell. */
  | { kind: 'failed' };

export const valueOf = <Value>(answer: Answer<Value>) => (answer.kind === 'found' ? answer.value : undefined);

/** What a load brings for what is asked. It loads again when that changes; without a question it waits. */
export function useAnswer<Value>(question: string, load: () => Promise<Value | undefined>): Answer<Value> {
  const loads = useNewestWins();
  const [latest, setLatest] = useState<{ to: string; answer: Answer<Value> }>();

  const start = useEffectEvent((to: string) => {
    const take = (answer: Answer<Value>) => setLatest({ to, answer });
    loads.run(load, {
      onAnswer: (value) => take(value === undefined ? { kind: 'missing' } : { kind: 'found', value }),
      onFailure: () => take({ kind: 'failed' }),
    });
  });
  useEffect(() => {
    if (question) start(question);
  }, [question]);

  return question && latest?.to === question ? latest.answer : { kind: 'loading' };
}
